import { defineLayout, keys } from '../../engine';
import { makingPanel } from './produce/makingPanel';
import { recipeGrid } from './produce/recipeGrid';
import { rocketPanel } from './produce/rocketPanel';
import { upgradePanel } from './produce/upgradePanel';

const WHOLE_STAGE = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** What a building can make, is making and could become. */
export const ProduceUI = defineLayout('ProduceUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE_STAGE, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE_STAGE } },
    {
      type: 'Image',
      props: {
        var: 'mainBox',
        skin: 'subpkg/GameUI/make_frame_1.png',
        sizeGrid: '120,60,60,60',
        width: 1200,
        height: 640,
        centerX: 0,
      },
      child: [
        { type: 'Image', props: { var: 'nameImg', centerX: 0, top: 20 } },
        { type: 'Button', props: { var: 'btnClose', skin: 'subpkg/map/map_bt_X.png', right: 14, top: 10 } },
        ...recipeGrid,
        makingPanel,
        upgradePanel,
        rocketPanel,
      ],
    },
    // Over the HUD's backpack.
    { type: 'Box', props: { var: 'toBackpack', width: 0, height: 0, centerX: 365, bottom: 52 } },
  ],
  animations: [
    {
      name: 'AniGetProduct',
      nodes: [{ target: 'aniBox', keyframes: { y: keys([0, 477], [10, 420.5]), alpha: keys([0, 1], [10, 0]) } }],
    },
  ],
});
