import { BLUE_BUTTON, DARK_PANEL, HEADING, INK, NOTE, ON_BUTTON, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../../windows/ui/priceCell';
import { SIDE } from './side';

const card = <const Icon extends string, const Level extends string, const Rate extends string>(
  x: number,
  [icon, level, rate]: readonly [Icon, Level, Rate],
) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/backpack_ui_10.png', sizeGrid: '24,24,24,24', width: 236, height: 158, x, y: 48 },
    child: [
      { type: 'Image', props: { var: icon, width: 76, height: 76, x: 14, y: 14 } },
      { type: 'Label', props: { var: level, ...HEADING, x: 104, y: 36 } },
      { type: 'Label', props: { text: '生产速度提升：', fontSize: 22, ...INK, x: 14, y: 112 } },
      { type: 'Label', props: { var: rate, fontSize: 26, bold: true, color: '#3a9a22', right: 12, y: 109 } },
    ],
  }) as const;

const BUTTON = { width: 210, height: 70, y: 440, ...ON_BUTTON, labelSize: 32 } as const;

/** What the building's next level costs and brings. */
export const upgradePanel = {
  type: 'Box',
  props: { var: 'BuildUpgradeBox', ...SIDE, visible: false },
  child: [
    { type: 'Label', props: { var: 'lab_upBuildName', ...HEADING, x: 4, y: 0 } },
    { type: 'Label', props: { var: 'lab_curbuildLevel', fontSize: 26, bold: true, color: '#ff8a1c', right: 8, y: 3 } },
    card(0, ['uIcon1', 'lab_upCurLevel', 'ulab_curRate']),
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', width: 56, height: 56, x: 244, y: 98 } },
    card(308, ['uIcon2', 'lab_nextLevel', 'ulab_lastRate']),
    {
      type: 'List',
      props: { var: 'unlcokItemList', x: 4, y: 216, width: 536, height: 66, repeatX: 2, spaceX: 8, spaceY: 2 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 264, height: 32 },
          child: [{ type: 'Label', props: { name: 'lab_unlock', ...NOTE, y: 3 } }],
        },
      ],
    },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 544, height: 140, y: 290 },
      child: [{ type: 'List', props: { var: 'uListUpgrade', ...PRICE_LIST, centerX: 0, y: 9 }, child: [priceCell] }],
    },
    { type: 'Button', props: { var: 'btn_upgradeCancel', ...BLUE_BUTTON, ...BUTTON, x: 38, label: '取消' } },
    { type: 'Button', props: { var: 'btn_buildUpgrade', ...ORANGE_BUTTON, ...BUTTON, x: 296, label: '升级' } },
  ],
} as const;
