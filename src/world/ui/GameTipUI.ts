import { defineLayout } from '../../engine';
import { INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

/** A line to be read. */
export const GameTipUI = defineLayout(
  'GameTipUI',
  popup({ width: 660, height: 320, centerY: -66 }, [
    { type: 'Label', props: { var: 'txtLabel', fontSize: 32, ...INK, centerX: 0, top: 90 } },
    {
      type: 'Button',
      props: {
        var: 'bingoBtn',
        ...ORANGE_BUTTON,
        label: '确认',
        ...ON_BUTTON,
        centerX: 0,
        bottom: 50,
      },
    },
  ]),
);
