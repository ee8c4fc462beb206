import { defineLayout, keys } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { makingPanel } from './produce/makingPanel';
import { recipeGrid } from './produce/recipeGrid';
import { rocketPanel } from './produce/rocketPanel';
import { upgradePanel } from './produce/upgradePanel';

/** What a building can make, is making and could become. */
export const ProduceUI = defineLayout('ProduceUI', {
  ...buildingWindow(1200, 640, [
    { type: 'Image', props: { var: 'nameImg', ...IN_HEAD } },
    closeButton('btnClose'),
    ...recipeGrid,
    makingPanel,
    upgradePanel,
    rocketPanel,
  ]),
  animations: [
    {
      name: 'AniGetProduct',
      nodes: [{ target: 'aniBox', keyframes: { y: keys([0, 477], [10, 420.5]), alpha: keys([0, 1], [10, 0]) } }],
    },
  ],
});
