import { defineLayout, keys } from '../../engine';
import { itemCell } from '../../windows/ui/itemCell';
import { DARK_PANEL, ON_BUTTON, OVER_WORLD, WHITE_BUTTON, WHOLE } from '../../windows/ui/marks';
import { tabbedWindow } from '../../windows/ui/tabbedWindow';
import { atHand, BAR } from './level/itemBar';
import { moveHint, moveHintTimeline } from './moveHint';
import { attributeView, roleView } from './roleViews';

/** Small enough for the item panel to open beside the cells without covering the window's tabs. */
const [CELL, GAP] = [78, 6];
/** Buttons in the window's dark head, over the cells that they are about. */
const HEAD_BUTTON = { ...WHITE_BUTTON, width: 130, height: 52, top: 18, ...ON_BUTTON, labelSize: 24 } as const;

const bag = [
  {
    type: 'Image',
    props: { ...DARK_PANEL, left: 28, width: 488, top: 100, bottom: 26 },
    child: [roleView, attributeView],
  },
  { type: 'Button', props: { var: 'arrangeBtn', ...HEAD_BUTTON, right: 222, label: '整理' } },
  { type: 'Button', props: { var: 'extendBtn', ...HEAD_BUTTON, right: 78, label: '扩展' } },
  {
    type: 'List',
    props: { var: 'packageList', repeatX: 6, spaceX: GAP, spaceY: GAP, right: 30, top: 102, bottom: 26 },
    child: [
      itemCell(CELL, [
        {
          type: 'Image',
          props: { name: 'lockImg', skin: 'subpkg/GameUI/cell_locked.png', sizeGrid: '24,24,24,24', ...WHOLE },
        },
      ]),
    ],
  },
  { type: 'Box', props: { var: 'pointPos', right: 30 + 6 * CELL + 5 * GAP + 36, centerY: 0 } },
] as const;

/** The hot bar, in the same place as in the HUD. */
const hotBar = {
  type: 'Image',
  props: BAR,
  child: [atHand([{ type: 'Label', props: { name: 'indexLabel', fontSize: 20, ...OVER_WORLD, x: 7, y: 3 } }], 22)],
} as const;

const notice = {
  type: 'Label',
  props: {
    text: '温馨提示:需要将物品放入道具栏中，才可以建造',
    fontSize: 20,
    ...OVER_WORLD,
    color: '#ff7a68',
    centerX: 0,
    bottom: 103,
  },
} as const;

/** All that the player carries and wears. */
export const GamePackageUI = defineLayout('GamePackageUI', {
  ...tabbedWindow('背包', bag, [moveHint, notice, hotBar]),
  animations: [
    moveHintTimeline,
    {
      name: 'extendAni',
      nodes: [{ target: 'extendBtn', keyframes: { alpha: keys([0, 1], [20, 0.3], [40, 1]) } }],
    },
  ],
});
