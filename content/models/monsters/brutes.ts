/*
 * Builds four brutes of different size and dress, each on demand from a function in prefabs. A
 * builder settles on one frame, passes it to bruteBones, bruteBody and bruteHead, and adds armour,
 * crystals or moss bound to bones by name. It hands bones, shapes and a collider to monster, which
 * calls the animate callback once the body stands. Most added parts have literal coordinates, so
 * changing a frame means moving them by hand.
 */
import {
  ball,
  box,
  cylinder,
  join,
  lights,
  type ModelNode,
  type Paint,
  palette,
  pillow,
  type Shape,
  torus,
} from '../kit';
import { type BruteFrame, bruteBody, bruteBones, SMALL_BRUTE } from './brute';
import { animateBrute } from './bruteClips';
import { crystal, eye, horn, tooth } from './features';
import { monster } from './monster';

/**
 * Runs from dark to light and is read by index: fur fades from entry 1 to 2, while 0 serves dark
 * details and 3 light ones.
 */
const STONE = ['#2f4650', '#41626c', '#5a838a', '#7ba5a8', '#a5c9c6'] as const;
const FURY = ['#93270f', '#c8421c', '#f5683a', '#ff9a6b', '#ffc7a5'] as const;

/** A broad mouth with tusks from below, under two angry eyes. */
function bruteHead(frame: BruteFrame, fur: readonly Paint[], size: number, iris: Paint): Shape[] {
  // Parts are modelled around the origin, scaled and only then moved to the head's place. In the
  // other order size would scale that place too and pull the head off the neck. At 0.78 an eye
  // 0.125 from the middle ends up at 0.0975. The dark slab belongs to the head, not the jaw, so it
  // shows as the inside of the mouth when the jaw drops.
  const [x, y, z] = frame.head;
  return [
    join(
      pillow(0.56, 0.36, 0.44, 0.17, 2).fade(fur[1], fur[2]).at(0, 0.1, 0.05),
      pillow(0.44, 0.1, 0.3, 0.05, 1).at(0, -0.06, 0.08).paint('#4a1420'),
      eye(0.088, { lid: fur[1], iris }).at(0.125, 0.15, 0.235).mirrored(),
      ball(0.05, 0.035, 0.04, 2).at(0, 0.05, 0.28).paint(fur[0]),
    )
      .scale(size)
      .at(x, y, z)
      .bind('Head'),
    join(
      pillow(0.52, 0.14, 0.42, 0.065, 1).at(0, -0.12, 0.08).fade(fur[1], fur[2]),
      tooth(0.13).turn(0, 0, -8).at(0.16, -0.07, 0.25).mirrored(),
      tooth(0.06).at(0.055, -0.06, 0.27).mirrored(),
    )
      .scale(size)
      .at(x, y, z)
      .bind('Jaw'),
  ];
}

const tin = (shape: Shape) => shape.fade(palette.steel[2], palette.steel[4]);

/**
 * Functions rather than finished nodes, so a model is built only when asked for, and anew on each
 * call.
 */
export const prefabs: Record<string, () => ModelNode> = {
  // A hothead with a pot on his head and tins on his fists.
  Monster9: () => {
    const frame = SMALL_BRUTE;
    // The pot is tilted before it is moved here, so it leans around the head joint and not around
    // the point between the feet.
    const [x, y, z] = frame.head;
    return monster('Monster9', {
      bones: bruteBones(frame),
      shapes: [
        ...bruteBody(frame, { fur: FURY, belly: '#ffd9a8', hands: palette.steel, feet: FURY }),
        ...bruteHead(frame, FURY, 1, '#ffc02e'),
        join(
          tin(cylinder(0.25, 0.2, { top: 0.22, sides: 12 })).at(0, 0.35, 0.02),
          tin(torus(0.26, 0.03, 14, 5)).at(0, 0.26, 0.02),
          box(0.24, 0.035, 0.06).at(0.34, 0.33, 0.02).paint(palette.black[3]),
        )
          .turn(-6, 0, 8)
          .at(x, y, z)
          .bind('Head'),
      ],
      // The collider's centre is half its height, 0.7 of 1.4, which rests its lower end on the
      // ground; the other brutes keep to this as well.
      animate: (body) => animateBrute(body, { blow: 0.95, stride: 0.6, style: 'punch', tall: 0.5 }),
      collider: { shape: 'capsule', radius: 0.5, height: 1.4, center: [0, 0.7, 0] },
    });
  },
  // His big brother in plates and spikes.
  Monster1: () => {
    // The overrides must follow the spread to win. Hips, chest, head and legs stay those of
    // SMALL_BRUTE; the arms move outward to clear the wider trunk.
    const frame: BruteFrame = {
      ...SMALL_BRUTE,
      trunk: [0.84, 0.78, 0.62],
      arm: 0.12,
      hand: 0.2,
      shoulder: [0.4, 0.9, 0.02],
      elbow: [0.6, 0.62, 0.04],
      fist: [0.62, 0.31, 0.12],
    };
    const [x, y, z] = frame.head;
    // One upright horn at the origin, copied before each turn and move so that all three uses
    // start from the same shape. On the fist the two copies sit at x 0.54 and 0.7, evenly beside
    // its centre at 0.62.
    const spike = horn([0, 0, 0], [0, 0.08, 0], [0, 0.2, 0], 0.065, palette.yellow[1], palette.yellow[3]);
    return monster('Monster1', {
      bones: bruteBones(frame),
      shapes: [
        ...bruteBody(frame, { fur: palette.purple, belly: '#e7c9ff', hands: palette.black, feet: palette.purple }),
        ...bruteHead(frame, palette.purple, 1, '#7dff8e'),
        join(
          pillow(0.62, 0.26, 0.5, 0.12, 2).at(0, 0.28, 0).fade(palette.black[2], palette.black[4]),
          box(0.1, 0.2, 0.06, 0.02).at(0, 0.2, 0.26).paint(palette.yellow[2]),
          horn(
            [0.26, 0.26, 0],
            [0.46, 0.32, 0.03],
            [0.5, 0.56, 0.1],
            0.075,
            palette.yellow[1],
            palette.yellow[4],
          ).mirrored(),
        )
          .at(x, y, z)
          .bind('Head'),
        join(
          join(
            ball(0.22, 0.16, 0.22).at(0.43, 0.98, 0.02).fade(palette.black[2], palette.black[4]),
            spike.copy().turn(0, 0, -34).at(0.5, 1.08, 0.02),
          ).bind('Arm_L'),
          join(spike.copy().turn(90, 0, 0).at(0.54, 0.33, 0.28), spike.copy().turn(90, 0, 0).at(0.7, 0.33, 0.28)).bind(
            'Hand_L',
          ),
        ).mirrored(),
      ],
      // size scales the body but not the collider, which monster puts on the outer node. The head
      // joint at 0.92 rises to about 1.09, while the capsule stays 1.6 high as written.
      animate: (body) => animateBrute(body, { blow: 1, stride: 0.64, style: 'smash', tall: 0.5 }),
      collider: { shape: 'capsule', radius: 0.55, height: 1.6, center: [0, 0.8, 0] },
      size: 1.18,
    });
  },
  // A forefather of old stone, crystals growing from its back.
  Monster5: () => {
    // Lowering the head from 0.92 to 0.82 and pushing it from 0.14 to 0.24 gives the stoop. The
    // jaw follows by itself, since bruteBones derives it from the head.
    const frame: BruteFrame = {
      ...SMALL_BRUTE,
      trunk: [0.9, 0.66, 0.7],
      head: [0, 0.82, 0.24],
      arm: 0.13,
      hand: 0.19,
      shoulder: [0.42, 0.82, 0.06],
    };
    const [x, y, z] = frame.head;
    // Each row holds x, y, z, length, pitch and roll. Negative z is behind the body, and a
    // negative pitch tips the upward crystal that way. The side rows come in pairs with x and roll
    // negated, so both lean outward; a change to one needs the same in its partner.
    const back = [
      [0, 1.02, -0.2, 0.44, -26, 0],
      [0.2, 0.98, -0.14, 0.34, -22, -24],
      [-0.2, 0.98, -0.14, 0.34, -22, 24],
      [0.12, 0.8, -0.32, 0.26, -62, -16],
      [-0.12, 0.8, -0.32, 0.26, -62, 16],
    ] as const;
    return monster('Monster5', {
      bones: bruteBones(frame),
      shapes: [
        ...bruteBody(frame, { fur: STONE, belly: STONE[3], hands: STONE, feet: STONE }),
        ...bruteHead(frame, STONE, 0.95, lights.orange),
        join(
          ...back.map(([px, py, pz, length, pitch, roll]) =>
            crystal(length, 0.085, lights.orange).turn(pitch, 0, roll).at(px, py, pz),
          ),
        ).bind('Chest'),
        horn([0.2, 0.2, 0.02], [0.36, 0.2, 0.2], [0.3, 0.24, 0.44], 0.08, STONE[0], STONE[3])
          .mirrored()
          .at(x, y, z)
          .bind('Head'),
        crystal(0.18, 0.06, lights.orange).turn(0, 0, -70).at(0.62, 0.5, 0.05).bind('Forearm_L').mirrored(),
      ],
      animate: (body) => animateBrute(body, { blow: 1.05, stride: 0.7, style: 'smash', tall: 0.5 }),
      collider: { shape: 'capsule', radius: 0.6, height: 1.6, center: [0, 0.8, 0] },
      size: 1.22,
    });
  },
  // The giant: a mountain with moss on its shoulders and a light in its chest.
  Monster8: () => {
    // Written out in full, as no place of the small frame fits this height.
    const frame: BruteFrame = {
      hips: [0, 0.66, 0],
      chest: [0, 0.98, 0.02],
      head: [0, 1.62, 0.22],
      shoulder: [0.62, 1.5, 0.02],
      elbow: [0.84, 1.02, 0.04],
      fist: [0.84, 0.46, 0.14],
      leg: [0.26, 0.6, 0],
      knee: [0.28, 0.36, 0.05],
      foot: [0.3, 0.1, 0.02],
      trunk: [1.1, 1.12, 0.8],
      arm: 0.18,
      hand: 0.3,
    };
    const [x, y, z] = frame.head;
    const rock = palette.rock;
    // The glowing disc reaches z = 0.46 + 0.05 = 0.51 and its dark surround 0.43 + 0.06 = 0.49, so
    // the light stands 0.02 proud and isn't buried. The shoulder slabs and arm bands are bound to
    // left bones first and mirrored afterwards.
    return monster('Monster8', {
      bones: bruteBones(frame),
      shapes: [
        ...bruteBody(frame, { fur: rock, belly: rock[1], hands: rock, feet: rock }),
        ...bruteHead(frame, rock, 0.78, lights.cyan),
        join(
          cylinder(0.2, 0.12, { sides: 8 }).turn(90, 0, 0).at(0, 1.2, 0.43).paint(rock[0]),
          cylinder(0.14, 0.1, { sides: 8 }).turn(90, 0, 0).at(0, 1.2, 0.46).glow(lights.cyan),
          ball(0.42, 0.16, 0.3).at(0, 1.68, -0.1).fade(palette.green[0], palette.green[3]),
          ball(0.16, 0.1, 0.15, 3).at(0.24, 1.74, 0.06).paint(palette.green[2]),
        ).bind('Chest'),
        join(
          join(
            box(0.5, 0.34, 0.48, 0.09).turn(0, 0, -16).at(0.68, 1.62, 0.02).fade(rock[1], rock[3]),
            ball(0.24, 0.1, 0.22).at(0.7, 1.78, 0.02).fade(palette.green[1], palette.green[3]),
          ).bind('Arm_L'),
          box(0.4, 0.36, 0.4, 0.08).turn(8, 10, 0).at(0.86, 0.82, 0.08).fade(rock[1], rock[2]).bind('Forearm_L'),
          torus(0.235, 0.03, 10, 4).turn(8, 0, 0).at(0.86, 0.66, 0.1).glow(lights.cyan).bind('Forearm_L'),
        ).mirrored(),
        ball(0.2, 0.08, 0.18, 3)
          .at(x, y + 0.24, z)
          .paint(palette.green[2])
          .bind('Head'),
      ],
      // tall isn't read from the frame and must be kept in step with it by hand: 0.8 goes with
      // hips at 0.66, as 0.5 does with 0.42 for the others.
      animate: (body) => animateBrute(body, { blow: 1.3, stride: 0.95, style: 'smash', tall: 0.8 }),
      collider: { shape: 'capsule', radius: 0.8, height: 2.3, center: [0, 1.15, 0] },
      size: 1.15,
    });
  },
};
