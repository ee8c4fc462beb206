import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

/** Seconds to a launch. The rocket stays in sight below them. */
export const GameCountDownUI = defineLayout('GameCountDownUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [{ type: 'Image', props: { var: 'imgNumber', anchorX: 0.5, anchorY: 0.5, centerX: 0, top: 20 } }],
});
