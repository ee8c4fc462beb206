import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** The strip on which a horn line passes. */
export const LampUI = defineLayout('LampUI', {
  type: 'View',
  props: { width: 750, height: 75, centerX: 0 },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/tip.png', ...WHOLE } },
    {
      type: 'Panel',
      // The words come out beside the horn.
      props: { left: 0, right: 70, top: 0, bottom: 0 },
      child: [
        {
          type: 'Label',
          props: {
            var: 'lab_event',
            x: 0,
            centerY: 2,
            fontSize: 32,
            color: '#f8e400',
            padding: '4,4,0,4',
            align: 'center',
          },
        },
      ],
    },
    { type: 'Image', props: { var: 'lampImg', skin: 'subpkg/GameUI/tip_laba.png', right: 10, centerY: 0 } },
  ],
});
