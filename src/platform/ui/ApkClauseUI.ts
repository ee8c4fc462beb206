import { defineLayout } from '../../engine';
import { legalButton, legalWindow, textPanel } from './legalWindow';

export const ApkClauseUI = defineLayout(
  'ApkClauseUI',
  legalWindow({ width: 750, height: 480 }, { text: '用户协议', fontSize: 40, top: 15 }, [
    textPanel,
    legalButton('Clo', { text: '确定' }, { centerX: 0 }),
  ]),
);
