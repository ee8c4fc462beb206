import { defineLayout } from '../../engine';
import { legalButton, legalWindow, textPanel } from './legalWindow';

/** What ad partners are told of the player. */
export const ArpkPrivacyUI = defineLayout(
  'ArpkPrivacyUI',
  legalWindow({ width: 750, height: 480 }, { text: '隐私政策', fontSize: 40, top: 15 }, [
    textPanel,
    legalButton('Ent', { text: '同意' }, { centerX: -100 }),
    legalButton('Clo', { text: '拒绝', bgColor: '#12c9e1' }, { centerX: 100 }),
  ]),
);
