import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, HEADING, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';
import { ON_EDGE } from '../../windows/ui/titlePlace';

const BUTTON = { width: 230, height: 84, bottom: 50, ...ON_BUTTON } as const;

/** Opens a slot, or finishes what it makes, for gold or a video. */
export const SlotPopupUI = defineLayout(
  'SlotPopupUI',
  popup({ width: 720, height: 300, centerY: -20 }, [
    { type: 'Image', props: { var: 'imgTitle', ...ON_EDGE } },
    {
      type: 'Label',
      props: {
        var: 'lab_des1',
        ...HEADING,
        fontSize: 26,
        align: 'center',
        centerX: 0,
        top: 74,
      },
    },
    {
      type: 'Button',
      props: { var: 'btn_lookVideo', ...ORANGE_BUTTON, ...BUTTON, centerX: -135 },
      child: [
        {
          type: 'Image',
          props: { var: 'img_video', skin: 'subpkg/GameUI/mode_icon_01.png', width: 40, height: 40, centerY: -3 },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'btn_glod', ...BLUE_BUTTON, ...BUTTON, labelPadding: '0,0,0,36', centerX: 135 },
      child: [
        {
          type: 'Image',
          props: { var: 'gold_icon', skin: 'subpkg/GameUI/dajinbi.png', width: 44, height: 44, left: 34, centerY: -3 },
        },
      ],
    },
    closeButton('btn_close'),
  ]),
);
