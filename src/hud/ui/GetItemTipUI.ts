import { defineLayout, keys } from '../../engine';
import { LIGHT, WHOLE } from '../../windows/ui/marks';

/** An item that was just received, rising and fading. */
export const GetItemTipUI = defineLayout('GetItemTipUI', {
  type: 'View',
  props: { width: 1136, height: 640, ...WHOLE, mouseEnabled: false },
  child: [
    {
      type: 'Box',
      props: { var: 'box', width: 306, height: 35, centerX: 0, y: 478 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/heiyiny.png', width: 306, height: 35 } },
        {
          type: 'Image',
          props: { var: 'icon', width: 30, height: 30, x: 74.5, y: 17.5, anchorX: 0.5, anchorY: 0.5 },
        },
        {
          type: 'Label',
          props: {
            var: 'lab_numName',
            fontSize: 20,
            ...LIGHT,
            x: 97,
            width: 211,
            height: 24,
            valign: 'middle',
            centerY: 0,
          },
        },
      ],
    },
  ],
  animations: [
    {
      name: 'aniGetItem',
      nodes: [
        {
          target: 'box',
          keyframes: { y: keys([0, 478], [45, 350]), alpha: keys([0, 0], [5, 1], [15, 1], [45, 0]) },
        },
      ],
    },
  ],
});
