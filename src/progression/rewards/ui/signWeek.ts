import { declineLink } from '../../../windows/ui/declineLink';
import { BLUE_BUTTON, INK, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { HEADLINE } from '../../../windows/ui/popup';

const CELL = { width: 180, height: 186 } as const;
const GAP = 14;
const CLAIM = { ...ON_BUTTON, width: 240, height: 76, bottom: 70 } as const;

/** What a day lies on, and what covers it once it is claimed. */
const PANELS = { face: 'subpkg/GameUI/panel_light.png', cover: 'subpkg/GameUI/panel_dark.png' };

const day = ({ face, cover }: typeof PANELS) =>
  ({
    type: 'Box',
    props: { name: 'render', ...CELL },
    child: [
      {
        type: 'Image',
        props: { name: 'face', skin: face, sizeGrid: '26,26,26,26', ...CELL },
      },
      {
        type: 'Image',
        props: { name: 'Frame', skin: 'subpkg/GameUI/kuang1.png', sizeGrid: '24,24,24,24', ...CELL, visible: false },
      },
      { type: 'Label', props: { name: 'Day', fontSize: 24, ...INK, centerX: 0, top: 10 } },
      { type: 'Image', props: { name: 'Img', width: 92, height: 92, centerX: 0, top: 44 } },
      { type: 'Label', props: { name: 'Num', fontSize: 26, bold: true, color: '#e07810', centerX: 0, bottom: 10 } },
      {
        type: 'Image',
        props: { name: 'Black', skin: cover, sizeGrid: '26,26,26,26', alpha: 0.6, ...CELL },
      },
      { type: 'Image', props: { name: 'Bingo', skin: 'subpkg/GameUI/bingo.png', centerX: 0, centerY: 0 } },
    ],
  }) as const;

const days = <const Name extends string>(name: Name, count: number, top: number, panels: typeof PANELS) =>
  ({
    type: 'List',
    props: {
      var: name,
      width: CELL.width * count + GAP * (count - 1),
      height: CELL.height,
      spaceX: GAP,
      repeatY: 1,
      centerX: 0,
      top,
    },
    child: [day(panels)],
  }) as const;

/** Seven days of signing in, `above` of them in the upper row, and the ways to claim one. */
export const signWeek = <const Text extends string>(above: number, top: number, double: Text, panels = PANELS) =>
  [
    days('firstDays', above, top, panels),
    days('lastDays', 7 - above, top + CELL.height + 16, panels),
    { type: 'Button', props: { var: 'receiveBtn', ...BLUE_BUTTON, label: '普通签到', ...CLAIM, centerX: -136 } },
    {
      type: 'Button',
      props: { var: 'doubleBtn', ...ORANGE_BUTTON, ...CLAIM },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 40, height: 40, left: 24, centerY: -3 },
        },
        { type: 'Label', props: { text: double, fontSize: 28, ...ON_FACE, left: 74 } },
      ],
    },
    declineLink('thanksBtn', '普通签到'),
    { type: 'Label', props: { var: 'nextDay', text: '请明日再来', fontSize: 44, ...HEADLINE, bottom: 64 } },
  ] as const;
