import { defineLayout, jumps } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';
import { WALK } from './walk';

/** The health advice, with somebody who walks below it. */
export const AdviceUI = defineLayout('AdviceUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE },
  child: [
    { type: 'Image', props: { skin: 'GameLoading/advice.png', left: -5, right: -5, top: -5, bottom: -5 } },
    { type: 'Image', compId: 1, props: { skin: 'GameLoading/1.png', centerX: 0, bottom: 60 } },
  ],
  animations: [{ name: 'ani1', nodes: [{ target: 1, keyframes: { skin: jumps(...WALK) } }] }],
});
