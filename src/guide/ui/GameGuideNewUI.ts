import { defineLayout, keys } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';
import { starTablet, tabletTimelines } from './starTablet';

const MIDDLE = { anchorX: 0.5, anchorY: 0.5 } as const;
const PORTRAIT = { skin: 'subpkg/GameUI/ui_xsyd_r.png', width: 278, height: 386, bottom: 0, visible: false } as const;
const both = (...points: [number, number][]) => ({ scaleX: keys(...points), scaleY: keys(...points) });

/** The opening's guide: who speaks, the words, and a hand that shows where to touch. */
export const GameGuideNewUI = defineLayout('GameGuideNewUI', {
  type: 'View',
  props: { ...WHOLE, mouseEnabled: true },
  child: [
    {
      // The soft edge of the light around a hole.
      type: 'Image',
      props: {
        var: 'spot',
        skin: 'subpkg/GameUI/guide_spot.png',
        sizeGrid: '56,56,56,56',
        alpha: 0.5,
        visible: false,
        mouseEnabled: false,
      },
    },
    starTablet,
    { type: 'Image', props: { var: 'Npc1', ...PORTRAIT, left: 100, mouseEnabled: false } },
    { type: 'Image', props: { var: 'Npc2', ...PORTRAIT, right: 100, scaleX: -1, anchorX: 0.5, mouseEnabled: false } },
    {
      type: 'Image',
      props: {
        var: 'guangImg',
        skin: 'subpkg/GameUI/53.png',
        ...MIDDLE,
        centerX: 0,
        centerY: -225,
        visible: false,
        mouseEnabled: false,
      },
    },
    {
      type: 'Image',
      props: {
        var: 'bubble',
        skin: 'subpkg/GameUI/ui_xsyd_1.png',
        sizeGrid: '40,40,40,40',
        width: 560,
        height: 140,
        ...MIDDLE,
        visible: false,
        mouseEnabled: false,
      },
    },
    {
      // Its tip is at its anchor.
      type: 'Image',
      props: {
        var: 'balloon',
        skin: 'subpkg/GameUI/ui_new_26.png',
        width: 360,
        height: 170,
        anchorX: 0.467,
        anchorY: 0.96,
        visible: false,
        mouseEnabled: false,
      },
    },
    {
      type: 'Box',
      props: { var: 'mouseBox', width: 64, height: 64, visible: false, mouseEnabled: false },
      child: [
        {
          type: 'Image',
          props: { var: 'ripple', skin: 'subpkg/GameUI/shou3.png', ...MIDDLE, alpha: 0 },
        },
        { type: 'Image', props: { var: 'hand', skin: 'subpkg/GameUI/shou.png', anchorX: 0.4, anchorY: 0.1 } },
      ],
    },
  ],
  animations: [
    {
      name: 'tapAni',
      nodes: [
        { target: 'hand', keyframes: { x: keys([0, 0]), ...both([0, 1], [20, 0.8], [40, 1]) } },
        {
          target: 'ripple',
          keyframes: {
            ...both([0, 1], [20, 1], [35, 1.2]),
            alpha: keys([0, 0], [19, 0], [20, 1], [35, 0], [40, 0]),
          },
        },
      ],
    },
    {
      name: 'swipeAni',
      nodes: [
        {
          target: 'hand',
          keyframes: {
            x: keys([0, -100], [20, -100], [60, 100], [80, 100]),
            ...both([0, 1], [20, 0.8], [60, 0.8], [80, 1]),
          },
        },
        { target: 'ripple', keyframes: { alpha: keys([0, 0]) } },
      ],
    },
    ...tabletTimelines,
    {
      name: 'guangAni',
      nodes: [
        {
          target: 'guangImg',
          keyframes: { alpha: keys([0, 0.4], [20, 1], [40, 0.4]), ...both([0, 0.4], [20, 0.6], [40, 0.4]) },
        },
      ],
    },
  ],
});
