import { defineLayout } from '../../engine';
import { INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

/** After a fall into space. */
export const CarefulUI = defineLayout(
  'CarefulUI',
  popup({ width: 640, height: 330, centerY: -10 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_xsyd_r.png', left: -190, bottom: -8 } },
    {
      type: 'Label',
      props: {
        text: '太空是很危险的!\n千万注意脚下哦!',
        fontSize: 36,
        leading: 14,
        ...INK,
        align: 'center',
        centerX: 60,
        top: 70,
      },
    },
    {
      type: 'Button',
      props: {
        var: 'bingoBtn',
        ...ORANGE_BUTTON,
        label: '确认',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 60,
        bottom: 44,
      },
    },
  ]),
);
