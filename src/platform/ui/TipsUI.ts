import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** The strip that carries a short message. */
export const TipsUI = defineLayout('TipsUI', {
  type: 'View',
  props: { width: 750, height: 75, centerX: 0 },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/tip.png', ...WHOLE } },
    {
      type: 'Label',
      props: {
        var: 'TXT',
        centerX: 0,
        centerY: 0,
        font: 'Arial',
        fontSize: 32,
        color: '#f8e400',
        stroke: 0,
        strokeColor: '#5a5a5a',
        padding: '4,4,0,4',
        align: 'center',
        valign: 'middle',
      },
    },
    {
      type: 'Panel',
      props: { var: 'lampPanel', ...WHOLE, visible: false },
      child: [{ type: 'Label', props: { var: 'lampLabel', fontSize: 22, color: '#f8e400', centerY: 0 } }],
    },
    {
      type: 'Image',
      props: { var: 'lampImg', skin: 'subpkg/GameUI/tip_laba.png', right: 10, centerY: 0, visible: false },
    },
  ],
});
