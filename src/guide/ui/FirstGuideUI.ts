import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** A card over the scene. */
export const FirstGuideUI = defineLayout('FirstGuideUI', {
  type: 'View',
  props: { ...WHOLE, mouseEnabled: true },
  child: [
    {
      type: 'Image',
      props: {
        var: 'panel',
        skin: 'subpkg/GameUI/ui_xsyd_1.png',
        sizeGrid: '40,40,40,40',
        width: 728,
        height: 336,
        centerX: 0,
        centerY: -60,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      child: [{ type: 'Box', props: { var: 'labelBox0', width: 620, height: 256, centerX: 0, centerY: 0 } }],
    },
  ],
});
