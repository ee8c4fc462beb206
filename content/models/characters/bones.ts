import { type ModelNode, node, type Triple } from '../kit';

/** Where the joints of a figure are. It stands on the ground and looks towards +z, its left is +x. */
export const JOINTS = {
  hips: [0, 0.4, 0],
  chest: [0, 0.56, 0],
  head: [0, 0.86, 0],
  shoulder: [0.185, 0.775, 0],
  elbow: [0.285, 0.62, 0.005],
  wrist: [0.345, 0.475, 0.03],
  leg: [0.105, 0.4, 0],
  knee: [0.115, 0.23, 0.01],
  ankle: [0.12, 0.09, 0],
} as const satisfies Record<string, Triple>;

const { hips, chest, head, shoulder, elbow, wrist, leg, knee, ankle } = JOINTS;

export function figureBones(): ModelNode {
  const limb = (names: readonly string[], places: readonly Triple[], from: Triple, side: 1 | -1): ModelNode => {
    const [x, y, z] = places[0];
    const bone = node(`${names[0]}_${side > 0 ? 'L' : 'R'}`, { at: [(x - from[0]) * side, y - from[1], z - from[2]] });
    return names.length > 1 ? bone.add(limb(names.slice(1), places.slice(1), places[0], side)) : bone;
  };
  const arm = (side: 1 | -1) => limb(['Arm', 'Forearm', 'Hand'], [shoulder, elbow, wrist], chest, side);
  const foot = (side: 1 | -1) => limb(['Leg', 'Shin', 'Foot'], [leg, knee, ankle], hips, side);
  const top = node(
    'Head',
    { at: [0, head[1] - chest[1], 0] },
    node('Eyes', { at: [0, 0.29, 0.25] }),
    node('Tail', { at: [0, 0.36, -0.24] }),
  );
  return node(
    'Hips',
    { at: hips },
    node('Chest', { at: [0, chest[1] - hips[1], 0] }, top, arm(1), arm(-1)),
    foot(1),
    foot(-1),
  );
}
