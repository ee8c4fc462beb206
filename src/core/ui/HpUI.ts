import { defineLayout } from '../../engine';

/** The bar above a monster's head. */
export const HpUI = defineLayout('HpUI', {
  type: 'View',
  props: { width: 129, height: 21, x: 64, y: 10, anchorX: 0.5, anchorY: 0.5 },
  child: [
    {
      type: 'ProgressBar',
      props: {
        var: 'hpPro',
        skin: 'subpkg/GameUI/battle_ui_rogress_2.png',
        sizeGrid: '0,7,0,7',
        value: 0.1,
        centerX: 0,
        centerY: 0,
      },
    },
  ],
});
