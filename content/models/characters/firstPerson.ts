/*
 * Assembles the first-person player: a camera, two skinned arms and every weapon, all mounted at
 * once in the right hand. Bones come first, since their resting places are used to move glove,
 * cuff and sleeve shapes from hand space into the space of the skeleton. Clips, shadow flags and
 * shading follow once the tree is complete.
 */
import { Matrix4, Vector3 } from 'three';
import {
  bake,
  box,
  cylinder,
  join,
  lights,
  type ModelNode,
  node,
  palette,
  type Shape,
  skinned,
  type Triple,
} from '../kit';
import { weapons } from '../weapons';
import { cuff, glove, patch, sleeve } from './gloves';
import { addHandClips } from './handClips';

export const prefabs: Record<string, () => ModelNode> = { Character: firstPerson };

/**
 * One object shared by both cameras, so they agree on the view. The near plane is small because
 * the arms begin only about 0.1 in front of the eye.
 */
const CAMERA = { fov: 60, near: 0.05, far: 1500 };

/** The player as seen through their own eyes: a camera with two arms before it, and all that they can hold. */
export function firstPerson(): ModelNode {
  // Its scale multiplies with that of the mount, so what hangs here appears at 0.5 × 0.5 = 0.25.
  const held = node('Held', { at: [0, 0.16, -0.08], scale: 0.5 });
  const mount = node(
    'Wuqi_Point',
    { at: [0, 0.004, -0.078], scale: 0.5 },
    held,
    ...Object.values(weapons).map((make) => make()),
  );
  const right = node(
    'Arm_R',
    { at: [0.36, -0.415, -0.1] },
    node('Hand_R', { at: [-0.115, 0.2, -0.4], turn: [-12, 2, 4] }, mount),
  );
  const left = node(
    'Arm_L',
    { at: [-0.4, -0.43, -0.08] },
    node('Hand_L', { at: [0.1, 0.165, -0.42], turn: [8, -14, -68] }),
  );
  const bones = node('Sway', {}, right, left);
  const places = bones.places();
  // A name without an entry yields the identity matrix, which leaves its shapes at the origin
  // instead of stopping the build.
  const placeOf = (name: string) => places.get(bones.find(name)) ?? new Matrix4();
  const from = (name: string, x = 0, y = 0, z = 0): Triple => {
    const point = new Vector3(x, y, z).applyMatrix4(placeOf(name));
    return [point.x, point.y, point.z];
  };
  // The offset equals the position of the weapon mount, so the fist closes around the grip. Change
  // both together.
  const onRight = (shape: Shape) => shape.at(0, 0.004, -0.078).apply(placeOf('Hand_R')).bind('Hand_R');
  // The glove is modelled for the right hand, so x is flipped before it is moved into place.
  const onLeft = (shape: Shape) => shape.scale(-1, 1, 1).at(0, 0, -0.078).apply(placeOf('Hand_L')).bind('Hand_L');
  // Wrist first, then elbow: cuff and sleeve measure their distances from the wrist.
  const rightArm = [from('Hand_R', 0.026, -0.004, -0.016), from('Arm_R')] as const;
  const leftArm = [from('Hand_L', -0.026, 0, -0.016), from('Arm_L')] as const;
  const trims = skinned(
    'Trims',
    bones,
    onRight(patch()),
    onLeft(patch()),
    cuff(...rightArm).bind(['Arm_R', 'Hand_R'], 0.03),
    cuff(...leftArm).bind(['Arm_L', 'Hand_L'], 0.03),
  );
  const arms = skinned(
    'Arms',
    bones,
    onRight(glove(0)),
    onLeft(glove(0.72)),
    sleeve(...rightArm).bind(['Arm_R', 'Hand_R'], 0.03),
    sleeve(...leftArm).bind(['Arm_L', 'Hand_L'], 0.03),
    wristScreen().turn(22, 14, 8).at(-0.345, -0.27, -0.31).bind('Arm_L'),
  );
  const hands = node('Hands_Arms', { castShadow: false }, bones, arms, trims);
  addHandClips(hands);
  const aim = node('AimCamera');
  aim.camera = CAMERA;
  const eyes = node('MainCamera', { at: [0, 1.6, 0], turn: [0, 180, 0] }, node('Rotation', {}, aim, hands));
  eyes.camera = CAMERA;
  const player = node('Character', {}, eyes);
  // Runs after the tree is joined, so it also reaches the weapons below the hand.
  for (const part of hands.branch()) if (part.surfaces.length > 0) part.extras.castShadow = false;
  bakeEach(mount, arms);
  return player;
}

/** Weapons lie in one place but are never seen together, so each is shaded alone. */
function bakeEach(mount: ModelNode, arms: ModelNode) {
  for (const weapon of mount.children) bake(weapon, { reach: 0.25 });
  bake(arms, { reach: 0.05, strength: 0.95 });
}

function wristScreen(): Shape {
  return join(
    box(0.07, 0.022, 0.09, 0.008).paint(palette.navy[2]),
    box(0.052, 0.008, 0.064, 0.002).at(0, 0.011, 0).glow(lights.cyan),
    cylinder(0.008, 0.012, { sides: 6 }).at(0.026, 0.012, 0.036).paint(palette.orange[2]),
  );
}
