import { defineLayout, keys } from '../../engine';

const PORTRAIT = 'subpkg/GameUI/ui_xsyd_r.png';

/** The opening's guide: who speaks, the words, and a hand that shows where to touch. */
export const GameGuideNewUI = defineLayout('GameGuideNewUI', {
  type: 'View',
  props: { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true },
  child: [
    {
      type: 'Image',
      props: { var: 'Npc1', skin: PORTRAIT, width: 278, height: 386, left: 100, bottom: 0, mouseEnabled: false },
    },
    {
      type: 'Image',
      props: {
        var: 'bubble',
        skin: 'subpkg/GameUI/ui_xsyd_1.png',
        sizeGrid: '40,40,40,40',
        width: 560,
        height: 140,
        mouseEnabled: false,
      },
    },
    {
      type: 'Box',
      props: { var: 'mouseBox', width: 64, height: 64, mouseEnabled: false },
      child: [
        {
          type: 'Image',
          props: { var: 'ripple', skin: 'subpkg/GameUI/shou3.png', anchorX: 0.5, anchorY: 0.5, alpha: 0 },
        },
        { type: 'Image', props: { var: 'hand', skin: 'subpkg/GameUI/shou.png', anchorX: 0.4, anchorY: 0.1 } },
      ],
    },
  ],
  animations: [
    {
      name: 'tapAni',
      nodes: [
        {
          target: 'hand',
          keyframes: {
            x: keys([0, 0]),
            scaleX: keys([0, 1], [20, 0.8], [40, 1]),
            scaleY: keys([0, 1], [20, 0.8], [40, 1]),
          },
        },
        {
          target: 'ripple',
          keyframes: {
            scaleX: keys([0, 1], [20, 1], [35, 1.2]),
            scaleY: keys([0, 1], [20, 1], [35, 1.2]),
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
            scaleX: keys([0, 1], [20, 0.8], [60, 0.8], [80, 1]),
            scaleY: keys([0, 1], [20, 0.8], [60, 0.8], [80, 1]),
          },
        },
        { target: 'ripple', keyframes: { alpha: keys([0, 0]) } },
      ],
    },
  ],
});
