import { defineLayout } from '../../engine';
import { BLUE_BUTTON, INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

const BUTTON = { width: 236, height: 84, ...ON_BUTTON, labelSize: 32, bottom: 48 } as const;

/** Asks whether to raid the raider. */
export const RevengePVPUI = defineLayout(
  'RevengePVPUI',
  popup({ width: 680, height: 330, centerY: 0 }, [
    {
      type: 'Label',
      props: {
        var: 'titleLabel',
        fontSize: 32,
        ...INK,
        wordWrap: true,
        align: 'center',
        valign: 'middle',
        leading: 8,
        width: 580,
        height: 110,
        centerX: 0,
        top: 50,
      },
    },
    {
      type: 'Button',
      props: { var: 'bingoBtn', ...ORANGE_BUTTON, label: '复仇', ...BUTTON, centerX: 132 },
      child: [
        {
          type: 'Image',
          props: {
            var: 'adImg',
            skin: 'subpkg/GameUI/mode_icon_01.png',
            width: 42,
            height: 42,
            left: 40,
            centerY: -3,
          },
        },
      ],
    },
    { type: 'Button', props: { var: 'backBtn', ...BLUE_BUTTON, label: '算了', ...BUTTON, centerX: -132 } },
  ]),
);
