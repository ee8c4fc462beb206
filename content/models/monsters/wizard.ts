/*
 * Builds a floating squid with robe, hat and glowing orb, and gives it its clips. wizard lays out
 * the bones, shapes the parts in model space, binds them to bones by name and passes animate on to
 * monster. animate mixes small looping motions for idling and gliding, and uses key tables for
 * attack and death. The names in the skeleton, the bindings and the clips must agree.
 */
import {
  ball,
  chain,
  clip,
  join,
  keyed,
  lathe,
  lights,
  type ModelNode,
  node,
  palette,
  pillow,
  sides,
  type Triple,
  together,
  torus,
  trailing,
  tube,
  twoChains,
  wave,
} from '../kit';
import { crystal, eye } from './features';
import { animateHit, monster } from './monster';

/**
 * wizard is a function declaration, so it can be named here ahead of its body. It reads the
 * constants below and may only be called once they are set.
 */
export const prefabs: Record<string, () => ModelNode> = { Monster4: wizard };

/**
 * The Body joint, and the point handed to each chain that hangs from it. The robe is centred here
 * as well.
 */
const BODY: Triple = [0, 0.86, 0];
/**
 * One point for three uses: the Orb joint, the centre of the light with its rings, and the muzzle.
 * The light spins in place only while shape and joint agree.
 */
const ORB: Triple = [0, 0.98, 0.56];
const SKIN = ['#4b1d6e', '#7434a0', '#a458cf', '#c88ae8', '#e6c2f7'] as const;
const ROBE = ['#161c47', '#222c6b', '#33429a', '#4d60c4', '#8695e6'] as const;

/** A squid that taught itself magic. It floats, and so does the light between its hands. */
function wizard(): ModelNode {
  // The points are absolute positions in the rest pose. Orb hangs from Body and not from a hand,
  // so the body carries it but the arms don't; a clip that lifts it has to move Orb and Arm in
  // step.
  const bones = node(
    'Root',
    {},
    chain(['Body'], [BODY]).add(
      chain(
        ['Head', 'Hat', 'HatTip'],
        [
          [0, 1.14, 0.02],
          [0, 1.5, -0.02],
          [0, 1.86, -0.1],
        ],
        BODY,
      ),
      chain(['Orb'], [ORB], BODY),
      ...twoChains(
        ['Arm', 'Hand'],
        [
          [0.26, 1.0, 0.06],
          [0.44, 0.84, 0.3],
        ],
        BODY,
      ),
      ...twoChains(
        ['Front', 'FrontTip'],
        [
          [0.13, 0.62, 0.1],
          [0.19, 0.34, 0.16],
        ],
        BODY,
      ),
      ...twoChains(
        ['Back', 'BackTip'],
        [
          [0.13, 0.62, -0.1],
          [0.2, 0.34, -0.16],
        ],
        BODY,
      ),
    ),
  );
  // The sign of z chooses a front or back limb, and the growing factors splay its tip: 0.1 becomes
  // 0.22 at the end. Replacing the underscore gives the second bone, Front_L to FrontTip_L, so
  // name needs its side suffix and a matching chain in the skeleton.
  const tentacle = (z: number, name: string) =>
    join(
      tube(
        [
          [0.13, 0.7, z],
          [0.16, 0.5, z * 1.3],
          [0.2, 0.3, z * 1.7],
          [0.31, 0.14, z * 2.2],
        ],
        [0.1, 0.085, 0.06, 0.02],
        { sides: 7, steps: 8 },
      )
        .fade(SKIN[1], SKIN[2])
        .bind([name, name.replace('_', 'Tip_')], 0.08),
    );
  // Copied before each scaling, so one shape serves for both stars on the hat.
  const star = crystal(0.05, 0.035, lights.warm);
  // Arm, hand and tentacles are built for the left side and mirrored as one group after binding.
  // Under the head, x spreads the short tubes outwards and i raises the end of the second by 0.05:
  // for x 0.17 it lies at x 0.255 and y 1.01.
  return monster('Monster4', {
    bones,
    shapes: [
      join(
        lathe(
          [
            [0.34, -0.3],
            [0.36, -0.27],
            [0.27, 0],
            [0.2, 0.22],
            [0, 0.26],
          ],
          12,
          50,
        )
          .fade(ROBE[1], ROBE[3])
          .at(...BODY),
        torus(0.345, 0.03, 16, 5).at(0, 0.57, 0).paint(palette.yellow[2]),
        torus(0.2, 0.07, 14, 5).at(0, 1.06, 0).fade(ROBE[2], ROBE[4]),
        ball(0.05, 0.06, 0.03, 3).at(0, 0.98, 0.25).glow(lights.purple),
      ).bind('Body'),
      join(
        pillow(0.62, 0.52, 0.56, 0.25, 3).fade(SKIN[1], SKIN[2]).at(0, 1.34, 0.02),
        eye(0.12, { lid: SKIN[1], iris: '#7dff8e', anger: 18 }).at(0.145, 1.38, 0.24).mirrored(),
        ...[0.07, 0.17].map((x, i) =>
          tube(
            [
              [x, 1.2, 0.24],
              [x * 1.2, 1.08, 0.33],
              [x * 1.5, 0.96 + i * 0.05, 0.28],
            ],
            [0.05, 0.042, 0.014],
            { sides: 6, steps: 5 },
          )
            .fade(SKIN[3], SKIN[2])
            .mirrored(),
        ),
      ).bind('Head'),
      join(
        torus(0.35, 0.055, 18, 5).scale(1.12, 0.8, 1.12).at(0, 1.54, -0.01).fade(ROBE[1], ROBE[3]),
        lathe(
          [
            [0.33, 0],
            [0.27, 0.12],
            [0.19, 0.3],
            [0.12, 0.42],
          ],
          12,
          70,
        )
          .at(0, 1.54, -0.02)
          .fade(ROBE[1], ROBE[2]),
        torus(0.305, 0.03, 16, 4).at(0, 1.6, -0.02).paint(palette.yellow[2]),
        star.copy().scale(1.6).at(0.06, 1.68, 0.24),
        star.copy().scale(1.2).at(-0.14, 1.74, 0.16),
      ).bind('Hat'),
      join(
        tube(
          [
            [0, 1.88, -0.03],
            [0, 2.04, -0.1],
            [0.02, 2.12, -0.26],
            [0.03, 2.04, -0.38],
          ],
          [0.135, 0.1, 0.065, 0.03],
          { sides: 8, steps: 7 },
        ).fade(ROBE[3], ROBE[2]),
        ball(0.055, 0.055, 0.055, 3).at(0.03, 2.0, -0.41).glow(lights.warm),
      ).bind('HatTip'),
      join(
        tube(
          [
            [0.2, 1.02, 0.04],
            [0.36, 0.92, 0.12],
            [0.44, 0.84, 0.28],
          ],
          [0.08, 0.1, 0.135],
          { sides: 8, steps: 6 },
        )
          .fade(ROBE[2], ROBE[3])
          .bind(['Arm_L', 'Hand_L'], 0.06),
        torus(0.125, 0.022, 10, 4).along([0.45, 0.83, 0.3], [0.5, 0.78, 0.4]).paint(palette.yellow[2]).bind('Hand_L'),
        join(
          ball(0.075, 0.075, 0.075, 3).at(0.45, 0.84, 0.36).paint(SKIN[2]),
          ...[-0.05, 0, 0.05].map((x) =>
            tube(
              [
                [0.45 + x, 0.85, 0.4],
                [0.44 + x * 1.3, 0.9, 0.49],
                [0.4 + x, 0.97, 0.5],
              ],
              [0.03, 0.026, 0.012],
              { sides: 5, steps: 4 },
            ).fade(SKIN[2], SKIN[3]),
          ),
        ).bind('Hand_L'),
        tentacle(0.1, 'Front_L'),
        tentacle(-0.1, 'Back_L'),
      ).mirrored(),
      join(
        ball(0.115, 0.115, 0.115, 4)
          .at(...ORB)
          .glow('#c99bff'),
        torus(0.175, 0.012, 16, 4)
          .turn(64, 0, 16)
          .at(...ORB)
          .glow('#ffffff'),
        torus(0.19, 0.01, 16, 4)
          .turn(-50, 0, -24)
          .at(...ORB)
          .glow(lights.purple),
      ).bind('Orb'),
    ],
    animate,
    muzzle: { bone: 'Orb', at: ORB },
    collider: { shape: 'capsule', radius: 0.5, height: 1.9, center: [0, 0.95, 0] },
    size: 1.1,
  });
}

/**
 * In Die a body move of -0.55 takes its joint from 0.86 to 0.31. Hat hangs from Head and would
 * fall along, so its own move of 0.5 nearly cancels the drop of 0.56 and leaves it in the air
 * until it lands at 0.74. The last key repeats that key's Body and Hat, so the body lies still
 * while arms and tentacles settle.
 */
function animate(body: ModelNode) {
  // The offsets 0.1, 0.3, 0.5 and 0.7 send one ripple through the limbs, with each tip 0.2 of a
  // cycle away from its root. About x the tips swing 1.6 times as far: wide 9 gives 14.4 degrees.
  const limbs = (t: number, wide: number, turns: number) => ({
    ...sides('Front', [wave(t, turns, 0.1) * wide, 0, wave(t, turns) * wide * 0.6]),
    ...sides('FrontTip', [wave(t, turns, 0.3) * wide * 1.6, 0, wave(t, turns, 0.2) * wide]),
    ...sides('Back', [wave(t, turns, 0.5) * wide, 0, wave(t, turns, 0.4) * wide * 0.6]),
    ...sides('BackTip', [wave(t, turns, 0.7) * wide * 1.6, 0, wave(t, turns, 0.6) * wide]),
  });
  // The height runs from 0.01 to 0.15, since 0.08 outweighs the swing of 0.07, so the body stays
  // above its rest. The offsets grow from Head over Hat to HatTip, which makes the hat trail the
  // head. Without as const, TypeScript would widen each triple to number[].
  const float = (t: number) => ({
    Body: { turn: [wave(t, 1, 0.2) * 3, wave(t) * 6, wave(t) * 3], move: [0, 0.08 + wave(t) * 0.07, 0] } as const,
    Head: [wave(t, 1, 0.1) * 4, wave(t, 1, 0.2) * 8, wave(t, 1, 0.3) * 4] as const,
    Hat: [wave(t, 1, 0.3) * -4, 0, wave(t, 1, 0.35) * 4] as const,
    HatTip: [wave(t, 1, 0.42) * -16, 0, wave(t, 1, 0.45) * 14] as const,
    Arm_L: [wave(t, 1, 0.15) * 9, 0, 4] as const,
    Arm_R: [wave(t, 1, 0.4) * 9, 0, -4] as const,
  });
  // One full turn per clip, so the loop closes without a jump.
  const orb = (t: number) => ({ Orb: { turn: [0, t * 360, 0], move: [0, wave(t, 1, 0.3) * 0.05, 0] } as const });
  clip(
    body,
    'Stand1',
    2.4,
    together(float, orb, (t) => limbs(t, 9, 1)),
    { loop: true },
  );
  // Attack starts from this and ends on it with Orb replaced: Orb follows the spread so that its
  // turn of 720 wins, two whole turns and thus the same pose as 0. Before that the orb shrinks to
  // 0.1 at 0.54, slides home while tiny and grows back after 0.72. Front and Back are absent
  // because limbs moves them during Attack; Die adds them to its own first key.
  const rest = {
    Body: {},
    Head: {},
    Hat: {},
    HatTip: {},
    Orb: {},
    ...sides('Arm', [0, 0, 0]),
    ...sides('Hand', [0, 0, 0]),
  };
  // Lifts the light over its head, where it grows, and hurls it.
  clip(
    body,
    'Attack',
    1,
    trailing(
      together(
        keyed(
          [0, rest],
          [
            0.34,
            {
              Body: { turn: [-14, 0, 0], move: [0, 0.22, -0.12] },
              Head: [-10, 0, 0],
              HatTip: [26, 0, 0],
              Orb: { turn: [0, 300, 0], move: [0, 0.62, -0.26], scale: 1.5 },
              ...sides('Arm', [-92, 0, 16]),
              ...sides('Hand', [-20, 0, 0]),
            },
            'out',
          ],
          [
            0.43,
            {
              Body: { turn: [-17, 0, 0], move: [0, 0.25, -0.15] },
              Orb: { turn: [0, 420, 0], move: [0, 0.66, -0.3], scale: 1.75 },
            },
          ],
          [
            0.5,
            {
              Body: { turn: [24, 0, 0], move: [0, 0.02, 0.24] },
              Head: [-14, 0, 0],
              HatTip: [-44, 0, 0],
              Orb: { turn: [0, 480, 0], move: [0, 0.16, 0.42], scale: 1.2 },
              ...sides('Arm', [-38, 0, -6]),
              ...sides('Hand', [30, 0, 0]),
            },
            'in',
          ],
          [0.54, { Orb: { turn: [0, 480, 0], move: [0, 0.1, 0.3], scale: 0.1 } }],
          [
            0.72,
            {
              Body: { turn: [12, 0, 0], move: [0, 0.02, 0.14] },
              ...sides('Arm', [-30, 0, 0]),
              Orb: { turn: [0, 480, 0], move: [0, 0, 0], scale: 0.1 },
            },
          ],
          [1, { ...rest, Orb: { turn: [0, 720, 0], move: [0, 0, 0], scale: 1 } }, 'smooth'],
        ),
        (t) => limbs(t, 12, 2),
      ),
      { Hat: 0.02, HatTip: 0.06 },
    ),
  );
  // The hat gets a lift of its own, 0.14, so that it jumps off the head, while the orb shrinks to
  // 0.6.
  animateHit(body, rest, {
    Body: { turn: [-26, 24, 10], move: [0, 0.1, -0.24], scale: [1.05, 0.93, 1.05] },
    Head: [-20, -10, 10],
    Hat: { turn: [-14, 0, 12], move: [0, 0.14, 0] },
    HatTip: [40, 0, 0],
    Orb: { move: [0.1, 0.1, 0.1], scale: 0.6 },
    ...sides('Arm', [30, 0, 50]),
  });
  // The light goes out, then the squid flops on the ground and its hat comes down on it.
  clip(
    body,
    'Die',
    1.3,
    trailing(
      keyed(
        [0, { ...rest, ...sides('Front', [0, 0, 0]), ...sides('Back', [0, 0, 0]) }],
        [
          0.2,
          {
            Body: { turn: [-16, 30, 8], move: [0, 0.26, 0] },
            Head: [-22, 0, 0],
            Hat: { turn: [0, 0, 0], move: [0, 0.1, 0] },
            Orb: { move: [0, 0.12, 0], scale: 1.6 },
            ...sides('Arm', [-60, 0, 60]),
          },
          'out',
        ],
        [0.28, { Orb: { move: [0, 0.12, 0], scale: 0.02 } }, 'in'],
        [
          0.52,
          {
            Body: { turn: [20, 60, 0], move: [0, -0.56, 0.04], scale: [1.16, 0.8, 1.16] },
            Head: [16, 0, 0],
            Hat: { turn: [0, 0, 0], move: [0, 0.5, 0] },
            ...sides('Arm', [-20, 0, 74]),
            ...sides('Front', [-70, 0, 30]),
            ...sides('Back', [70, 0, 30]),
          },
          'in',
        ],
        [0.64, { Body: { turn: [14, 60, 4], move: [0, -0.5, 0.04], scale: [0.97, 1.03, 0.97] } }, 'out'],
        [
          0.74,
          {
            Body: { turn: [18, 60, 6], move: [0, -0.55, 0.04], scale: [1.08, 0.9, 1.08] },
            Head: [24, 0, 10],
            Hat: { turn: [10, 0, 14], move: [0, -0.14, 0.05] },
          },
          'in',
        ],
        [
          1,
          {
            Body: { turn: [18, 60, 6], move: [0, -0.55, 0.04], scale: [1.08, 0.9, 1.08] },
            Head: [26, 0, 12],
            Hat: { turn: [10, 0, 14], move: [0, -0.14, 0.05] },
            HatTip: [-30, 0, 30],
            Orb: { move: [0, 0.12, 0], scale: 0.02 },
            ...sides('Arm', [-10, 0, 66]),
            ...sides('Front', [-76, 0, 34]),
            ...sides('Back', [76, 0, 34]),
          },
        ],
      ),
      { HatTip: 0.06 },
    ),
  );
  // The steady lean of the tentacles needs a motion of its own: limbs already returns Front and
  // Back, and spreading those keys a second time in one object would overwrite the swing.
  const glide = together(
    float,
    orb,
    (t) => ({ Body: [24, 0, 0], Head: [-18, 0, 0], HatTip: [-34, 0, 0], ...limbs(t, 12, 2) }),
    () => ({ ...sides('Front', [44, 0, 0]), ...sides('Back', [40, 0, 0]) }),
  );
  clip(body, 'Run', 0.9, glide, { loop: true });
  // The same glide in 0.6 instead of 0.9, so one and a half times as fast, with the arms raised.
  clip(
    body,
    'Escape',
    0.6,
    together(glide, () => sides('Arm', [-110, 0, 30])),
    { loop: true },
  );
}
