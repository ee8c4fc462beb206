import { chain, type ModelNode, node, type Triple, twoChains } from '../kit';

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
  const top = chain(['Head'], [head], chest).add(
    node('Eyes', { at: [0, 0.29, 0.25] }),
    node('Tail', { at: [0, 0.36, -0.24] }),
  );
  const trunk = chain(['Chest'], [chest], hips).add(
    top,
    ...twoChains(['Arm', 'Forearm', 'Hand'], [shoulder, elbow, wrist], chest),
  );
  return chain(['Hips'], [hips]).add(trunk, ...twoChains(['Leg', 'Shin', 'Foot'], [leg, knee, ankle], hips));
}
