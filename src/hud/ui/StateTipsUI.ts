import { defineLayout, jumps, keys } from '../../engine';
import { LIGHT, WHOLE } from '../../windows/ui/marks';

/** A line that stays at the top of the screen. */
export const StateTipsUI = defineLayout('StateTipsUI', {
  type: 'View',
  props: { width: 1136, height: 640, ...WHOLE, mouseEnabled: false },
  child: [
    {
      type: 'Box',
      props: { var: 'box', width: 216, height: 36, centerX: 0, y: 496, pivotX: 108, pivotY: 18 },
      child: [
        {
          type: 'Image',
          props: { var: 'strip', skin: 'subpkg/GameUI/soltlbg.png', width: 221, height: 42, centerX: 0, y: -345 },
        },
        {
          type: 'Label',
          props: {
            var: 'lab_numName',
            fontSize: 20,
            ...LIGHT,
            align: 'center',
            width: 400,
            centerX: 0,
            height: 42,
            valign: 'middle',
            y: -345,
          },
        },
      ],
    },
  ],
  animations: [
    { name: 'aniGetItem', nodes: [{ target: 'box', keyframes: { alpha: keys([0, 0], [15, 1]) } }] },
    { name: 'aniHide', frameRate: 24, nodes: [{ target: 'box', keyframes: { alpha: keys([0, 1], [15, 0]) } }] },
    {
      name: 'aniMoveDown',
      frameRate: 24,
      nodes: [
        { target: 'box', keyframes: { y: keys([0, 496], [25, 550], [50, 496]) } },
        { target: 'lab_numName', keyframes: { color: jumps([0, '#ff0000'], [50, '#ff0000']) } },
      ],
    },
  ],
});
