import { bake, type ModelNode, node, type Shape, skinned } from '../kit';
import { bodyShapes, type SuitLook } from './body';
import { figureBones } from './bones';
import { addFigureClips, type FigureClip } from './figureClips';
import { type HeadLook, headShapes, loose } from './head';

export interface FigureLook extends HeadLook, SuitLook {
  clips?: readonly FigureClip[];
  /** Hats, ears, tools: shapes bound to the bones "Head", "Chest", "Hand_L" ... */
  more?: readonly Shape[];
}

/**
 * A person, 1.7 high with the feet at the origin, looking to -z. Its first child carries the animator, with the bones
 * and the jointed mesh below it.
 */
export function figure(name: string, look: FigureLook): ModelNode {
  const { clips = ['Stand', 'Run', 'Operation', 'Sit'], more = [], hair = 'short', hairPaint = '#5a3a28', trim } = look;
  const bones = figureBones();
  const shapes = [...headShapes(look), ...loose(hair, hairPaint, trim?.[2] ?? '#ff8a2b'), ...bodyShapes(look), ...more];
  const body = node(`${name}_Body`, { turn: [0, 180, 0], scale: 1.1 }, bones, skinned('body01', bones, ...shapes));
  addFigureClips(body, clips);
  return bake(node(name, {}, body), { reach: 0.3, strength: 0.65, ground: 0 });
}
