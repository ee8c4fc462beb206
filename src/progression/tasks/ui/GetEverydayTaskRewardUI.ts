/*
 * Lays out the popup that shows the rewards of a daily task and offers them once, or three times
 * over by the button with the video icon. A third, disabled button stands for rewards already
 * taken.
 */
import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { BLUE_BUTTON, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { HEADLINE, popup } from '../../../windows/ui/popup';
import { thingsList } from '../../../windows/ui/thingsList';

/**
 * Shared by all three buttons, so they stay on one line.
 */
const BUTTON = { height: 76, bottom: 44 } as const;
/**
 * `labelSize` follows the spreads so that it wins over a size set by them.
 */
const PLAIN = { ...BLUE_BUTTON, ...ON_BUTTON, labelSize: 30 } as const;

/**
 * `geted` sits in the middle and reaches 110 to each side, over parts of both other buttons:
 * `btn_comGet` spans -260 to -40 from the centre and `btn_get` -2 to 262. Show either `geted` or
 * those two.
 */
export const GetEverydayTaskRewardUI = defineLayout(
  'GetEverydayTaskRewardUI',
  popup({ width: 775, height: 446, centerY: -66 }, [
    { type: 'Label', props: { var: 'lab_name', text: '获得奖励', fontSize: 48, ...HEADLINE, top: 40 } },
    thingsList('listItems', 140, { spaceX: 10, elasticEnabled: true, centerX: 0, top: 138 }),
    { type: 'Button', props: { var: 'btn_comGet', label: '领取', ...PLAIN, ...BUTTON, width: 220, centerX: -150 } },
    {
      type: 'Button',
      props: { var: 'btn_get', ...ORANGE_BUTTON, ...BUTTON, width: 264, centerX: 130 },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 42, height: 42, left: 53, centerY: -3 },
        },
        { type: 'Label', props: { text: '3倍领取', fontSize: 28, ...ON_FACE, left: 107 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'geted', label: '已领取', ...PLAIN, ...BUTTON, width: 220, centerX: 0, disabled: true },
    },
    closeButton('btn_close'),
  ]),
);
