import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { payButtons } from '../../windows/ui/payButtons';
import { HEADLINE, popup } from '../../windows/ui/popup';

/** A bigger backpack. */
export const GameExtendUI = defineLayout(
  'GameExtendUI',
  popup({ width: 780, height: 440, centerY: -66 }, [
    { type: 'Label', props: { text: '扩展背包', fontSize: 78, ...HEADLINE, top: 70 } },
    {
      type: 'Label',
      props: {
        var: 'randomLabel',
        text: '随机解锁2-5个格子',
        fontSize: 36,
        bold: true,
        color: '#e5392b',
        centerX: 0,
        top: 196,
      },
    },
    ...payButtons('开启'),
    closeButton('backBtn'),
  ]),
);
