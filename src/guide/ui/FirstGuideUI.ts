import { defineLayout } from '../../engine';

/** A card over the scene. */
export const FirstGuideUI = defineLayout('FirstGuideUI', {
  type: 'View',
  props: { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true },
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
