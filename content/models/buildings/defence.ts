/*
 * Builds guns, traps, a shield emitter and an aircraft out of simple solids. `gun` makes the
 * moving part of a turret and `turret` sets it over a still foot, so the two turrets here supply
 * just shapes and measures. The traps are single joined shapes without clips, while the shield and
 * the aircraft build their own node trees. Clips reach nodes by name, so renaming a node means
 * renaming it in its clips as well. Forward is -z, and a clip's `t` runs from 0 to 1 over its
 * seconds.
 */
import {
  ball,
  box,
  capsule,
  clip,
  cylinder,
  join,
  keyed,
  lathe,
  lights,
  type ModelNode,
  node,
  palette,
  plate,
  type Shape,
  torus,
  wave,
} from '../kit';
import { building, finished, hitBox } from './building';

const { steel, white, orange, navy, blue, red, yellow, purple, black } = palette;

/** A turret's gun: it looks along -z, idles and kicks back. */
function gun(
  name: string,
  shape: Shape,
  muzzles: readonly number[],
  muzzle: { y: number; z: number; flash?: number },
  kick: number,
) {
  // The muzzle points are children of the barrel, one for each x in `muzzles`, so they follow the
  // idle swing and the kick instead of staying behind in the air.
  const barrel = node(
    'Barrel',
    {},
    shape,
    ...muzzles.map((x) => node('Point', { at: [x, muzzle.y, muzzle.z], scale: muzzle.flash })),
  );
  const animator = node(name, {}, barrel);
  clip(animator, 'Stand1', 3, (t) => ({ Barrel: [wave(t) * 2.5, 0, 0] }), { loop: true });
  // The kick goes to +z, against the line of fire. With a kick of 0.07 the barrel is 0.07 back and
  // 3.15 degrees tipped after 0.04 seconds, slides 0.0105 past its rest at 0.3 seconds, and is
  // home at 0.5. The first and last keys are both the rest pose, so no offset is left when the
  // clip ends.
  clip(
    animator,
    'Stand2',
    0.5,
    keyed(
      [0, { Barrel: {} }],
      [0.08, { Barrel: { move: [0, 0, kick], turn: [kick * 45, 0, 0] } }, 'out'],
      [0.6, { Barrel: { move: [0, 0, -kick * 0.15] } }],
      [1, { Barrel: {} }],
    ),
  );
  return animator;
}

/**
 * The foot hangs under `Model` and the gun under `Rotate`, so turning `Rotate` leaves the foot
 * still. The gun's clips move `Barrel` alone, hence they don't overwrite an aim set on `Rotate`.
 */
function turret(name: string, foot: Shape, height: number, animator: ModelNode): ModelNode {
  const root = node(name, hitBox(1, 1, 1), node('Model', {}, foot), node('Rotate', { at: [0, height, 0] }, animator));
  return finished(root);
}

const machineGun = () => {
  // The leg is placed off the centre before `ring` repeats it round the middle; without that
  // offset the four would stand in one another.
  const leg = box(0.14, 0.1, 0.34, 0.025).fade(navy[1], navy[3]).turn(24, 0, 0).at(0, 0.09, 0.3).ring(4);
  const foot = join(
    leg,
    cylinder(0.2, 0.3, { top: 0.14, sides: 10 }).paint(steel[2]).at(0, 0.24, 0),
    torus(0.17, 0.03, 12, 5).paint(orange[2]).at(0, 0.38, 0),
  );
  // Three cylinders laid along z. The collar ends at z -0.61 and the black disc at -0.615, so the
  // disc shows as the bore instead of vanishing inside the collar.
  const barrel = (x: number) =>
    join(
      cylinder(0.045, 0.5, { sides: 8 }).turn(90, 0, 0).paint(steel[1]).at(x, 0.1, -0.34),
      cylinder(0.062, 0.1, { sides: 8 }).turn(90, 0, 0).paint(steel[3]).at(x, 0.1, -0.56),
      cylinder(0.03, 0.02, { sides: 8, bevel: 0 }).turn(90, 0, 0).paint(black[0]).at(x, 0.1, -0.605),
    );
  const body = join(
    box(0.4, 0.28, 0.44, 0.06).fade(orange[1], orange[2]).at(0, 0.12, 0.06),
    box(0.24, 0.12, 0.24, 0.03).paint(white[3]).at(0, 0.29, 0.06),
    box(0.16, 0.05, 0.02, 0).glow(lights.cyan).at(0, 0.29, -0.065),
    ...[-0.25, 0.25].map((x) => cylinder(0.13, 0.12, { sides: 10 }).turn(0, 0, 90).paint(steel[2]).at(x, 0.1, 0.1)),
    barrel(-0.11),
    barrel(0.11),
  );
  // The muzzle x values repeat those given to `barrel`, and z -0.62 lies just before the bore at
  // -0.615. Move the barrels and these numbers must follow.
  return turret('MachineGun', foot, 0.44, gun('Gun', body, [-0.11, 0.11], { y: 0.1, z: -0.62, flash: 1.5 }, 0.07));
};

const artillery = () => {
  const foot = join(
    cylinder(0.48, 0.14, { sides: 12 }).paint(navy[1]).at(0, 0.07, 0),
    cylinder(0.38, 0.16, { sides: 12 }).fade(blue[1], blue[2]).at(0, 0.2, 0),
    box(0.1, 0.08, 0.12, 0.02).paint(yellow[2]).at(0, 0.13, 0.42).ring(8),
  );
  // The outline runs up the outside, over the lip at 0.58 and back down inside, which leaves the
  // mouth open. Turning by -62 degrees about x tips the tube forward to 28 degrees above level.
  const tube = lathe(
    [
      [0.12, -0.12],
      [0.19, 0],
      [0.18, 0.3],
      [0.15, 0.44],
      [0.2, 0.47],
      [0.2, 0.58],
      [0.13, 0.58],
      [0.11, 0.44],
    ],
    12,
    35,
  )
    .fade(steel[1], steel[3])
    .turn(-62, 0, 0);
  // Tube and red ring share the same tilt, and the ring's place lies about 0.21 along the tube
  // from its pivot. The mouth, 0.58 along, comes to y 0.43 and z -0.49, which is why the muzzle
  // point below is at 0.45 and -0.5.
  const body = join(
    ...[-0.24, 0.24].map((x) =>
      plate(
        [
          [-0.2, -0.14],
          [0.22, -0.14],
          [0.14, 0.16],
          [-0.06, 0.2],
        ],
        0.1,
        0.02,
      )
        .turn(0, 90, 0)
        .fade(blue[1], blue[3])
        .at(x, 0.12, 0),
    ),
    cylinder(0.1, 0.62, { sides: 10 }).turn(0, 0, 90).paint(yellow[2]).at(0, 0.16, 0),
    tube.at(0, 0.16, 0.02),
    torus(0.185, 0.025, 12, 5).turn(-62, 0, 0).paint(red[2]).at(0, 0.26, -0.17),
  );
  return turret('Artillery', foot, 0.28, gun('Mortar', body, [0], { y: 0.45, z: -0.5, flash: 2.4 }, 0.09));
};

const flameTrap = () => {
  // Modelled in the centre and later moved to 0.4, 0.4, so that `ring` carries it to the four
  // corners. The shift of -0.05 sinks its lower end to y 0.08, inside the base, whose top is at
  // 0.14.
  const nozzle = join(
    cylinder(0.07, 0.14, { top: 0.05, sides: 8 }).paint(steel[3]).at(0, 0.2, 0),
    lathe(
      [
        [0.03, 0.26],
        [0.055, 0.32],
        [0.005, 0.46],
      ],
      6,
    ).glow(lights.orange),
  );
  // The glowing disc rises 0.01 above the black one, and the bars cross just over it. The yellow
  // triangles are first set at the front edge and then turned about the centre; turned before
  // being placed, they would all end up on the same side.
  return join(
    box(0.98, 0.14, 0.98, 0.05).fade('#5a1f1c', red[1]).at(0, 0.07, 0),
    cylinder(0.4, 0.08, { sides: 12 }).paint(black[1]).at(0, 0.14, 0),
    cylinder(0.33, 0.02, { sides: 12, bevel: 0 }).glow('#ff5a24').at(0, 0.18, 0),
    ...[-0.2, -0.1, 0, 0.1, 0.2].map((x) => box(0.035, 0.035, 0.64, 0.008).paint(steel[1]).at(x, 0.195, 0)),
    nozzle.at(0.4, -0.05, 0.4).ring(4),
    ...[0, 90, 180, 270].map((yaw) =>
      plate(
        [
          [-0.07, -0.05],
          [0.07, -0.05],
          [0, 0.07],
        ],
        0.02,
        0.004,
      )
        .paint(yellow[2])
        .at(0, 0.08, 0.495)
        .turn(0, yaw, 0),
    ),
  );
};

const slowTrap = () => {
  // Leaning by -16 degrees at positive z brings the tip inward: it ends near y 0.42 and z 0.31,
  // where the glowing ball covers it. `ring` then makes the other prongs.
  const prong = join(
    cylinder(0.05, 0.34, { top: 0.03, sides: 7 }).paint(white[3]).turn(-16, 0, 0).at(0, 0.26, 0.36),
    ball(0.065, 0.065, 0.065, 2).glow(lights.cyan).at(0, 0.45, 0.3),
  );
  return join(
    box(0.98, 0.14, 0.98, 0.05).fade(navy[1], blue[1]).at(0, 0.07, 0),
    cylinder(0.42, 0.06, { sides: 14 }).paint(navy[3]).at(0, 0.15, 0),
    torus(0.3, 0.03, 16, 4).glow(lights.cyan).at(0, 0.185, 0),
    torus(0.18, 0.03, 12, 4).glow(lights.blue).at(0, 0.185, 0),
    cylinder(0.08, 0.14, { top: 0.05, sides: 8 }).paint(white[4]).at(0, 0.22, 0),
    prong.ring(4),
  );
};

const mine = () => {
  // Lifting the spike by half its height puts its foot at the origin, so the turn of 52 degrees
  // swings it about the foot. It tips outward, and the last `at` sets the foot on the dome.
  const spike = cylinder(0.06, 0.12, { top: 0.025, sides: 6 })
    .paint(steel[4])
    .at(0, 0.06, 0)
    .turn(52, 0, 0)
    .at(0, 0.26, 0.27);
  return join(
    cylinder(0.46, 0.1, { sides: 12 }).paint(black[2]).at(0, 0.05, 0),
    lathe(
      [
        [0.42, 0.08],
        [0.42, 0.16],
        [0.32, 0.28],
        [0.16, 0.35],
        [0.01, 0.36],
      ],
      12,
      30,
    ).fade(steel[0], steel[2]),
    torus(0.42, 0.035, 14, 5).paint(yellow[2]).at(0, 0.12, 0),
    spike.ring(6),
    cylinder(0.12, 0.06, { sides: 10 }).paint(red[1]).at(0, 0.37, 0),
    ball(0.085, 0.07, 0.085, 4).glow(lights.red).at(0, 0.41, 0),
  );
};

const shieldEmitter = () => {
  // The outline's inner edge is nowhere nearer to the axis than 0.24, which leaves room for the
  // core: its ring reaches 0.268, and the fins beside it begin at about 0.3.
  const fin = plate(
    [
      [0, 0],
      [0.14, 0],
      [0.2, 0.3],
      [0.1, 0.62],
      [0.04, 0.62],
      [0.08, 0.3],
    ],
    0.09,
    0.02,
  )
    .fade(white[2], white[4])
    .at(0.24, 0.18, 0);
  const root = node(
    'Shield',
    hitBox(1, 1, 1),
    node(
      'Model',
      {},
      join(
        cylinder(0.48, 0.14, { sides: 12 }).paint(navy[2]).at(0, 0.07, 0),
        cylinder(0.36, 0.12, { top: 0.26, sides: 12 }).paint(purple[2]).at(0, 0.19, 0),
        torus(0.41, 0.024, 14, 4).glow(lights.purple).at(0, 0.145, 0),
        fin.ring(4),
      ),
      node(
        'Core',
        { at: [0, 0.62, 0] },
        ball(0.17, 0.17, 0.17, 4).glow(lights.purple),
        torus(0.25, 0.018, 14, 4).turn(16, 0, 0).glow('#e8d2ff'),
      ),
    ),
  );
  // `Core` makes one full turn in four seconds. Both the turn and the bobbing end where they
  // began, so the loop closes without a jump.
  clip(root.find('Model'), 'Stand', 4, (t) => ({ Core: { turn: [0, t * 360, 0], move: [0, wave(t, 2) * 0.03, 0] } }), {
    loop: true,
  });
  return finished(root);
};

/**
 * `seconds` is the length of the strike clip and also sets the pace of the flicker; `size`
 * enlarges the hull, and the tracers with it, during the strike.
 */
const STRIKE = { seconds: 2, size: 2.4 };
/** Too small to be seen, but for a clip that makes it grow. */
const HIDDEN = 0.001;

/** Tracers from both guns, ahead and down. */
const volley = () => {
  // Each tracer is a thin bright core inside a wider haze at the same distance. Only one gun's
  // stream is built here; `mirrored` adds the other.
  const stream = join(
    ...[0.9, 2.1, 3.4].map((z) => capsule(0.022, 0.5, 6).turn(90, 0, 0).glow('#ffe9a0').at(0, 0, -z)),
    ...[0.9, 2.1, 3.4].map((z) => capsule(0.05, 0.8, 6).turn(90, 0, 0).haze([1, 0.55, 0.1, 0.4]).at(0, 0, -z)),
    ball(0.09, 0.09, 0.16, 2).glow(lights.warm).at(0, 0, -0.1),
  );
  return node('Volley', { scale: HIDDEN, turn: [-26, 0, 0] }, join(stream.at(0.62, -0.03, -0.24)).mirrored());
};

/** A little fighter that hovers over its pad; its pilot is smaller than on foot. */
const aircraft = () => {
  // The outline is drawn flat in x and y; the turn lays it down so that its y becomes z. Its root
  // at x 0.1 lies inside the hull, so no gap shows there.
  const wing = plate(
    [
      [0.1, 0.16],
      [0.62, 0.02],
      [0.66, -0.1],
      [0.6, -0.16],
      [0.1, -0.14],
    ],
    0.05,
    0.012,
  )
    .turn(90, 0, 0)
    .fade(orange[1], orange[2], 'x');
  const engine = join(
    cylinder(0.075, 0.3, { sides: 9 }).turn(90, 0, 0).paint(steel[2]).at(0.4, -0.03, 0.04),
    cylinder(0.05, 0.02, { sides: 9, bevel: 0 }).turn(90, 0, 0).glow(lights.cyan).at(0.4, -0.03, 0.2),
    cylinder(0.02, 0.26, { sides: 6, bevel: 0 }).turn(90, 0, 0).paint(steel[4]).at(0.62, -0.03, -0.1),
  );
  // The turn makes the outline's height run along z, which puts the -0.62 end at the nose. The red
  // cap follows the same curve slightly larger: at -0.36 it has radius 0.15 where the hull has
  // 0.145, so the two surfaces don't coincide.
  const hull = join(
    lathe(
      [
        [0.01, -0.62],
        [0.1, -0.52],
        [0.19, -0.2],
        [0.21, 0.12],
        [0.13, 0.46],
        [0.07, 0.5],
      ],
      10,
      60,
    )
      .turn(90, 0, 0)
      .scale(1, 0.82, 1)
      .fade(white[2], white[4]),
    lathe(
      [
        [0.012, -0.625],
        [0.102, -0.525],
        [0.15, -0.36],
      ],
      10,
      60,
    )
      .turn(90, 0, 0)
      .scale(1.03, 0.85, 1.01)
      .paint(red[2]),
    cylinder(0.15, 0.06, { sides: 10 }).scale(1, 1, 1.4).paint(navy[1]).at(0, 0.165, 0.02),
    torus(0.15, 0.016, 12, 5).scale(1, 1, 1.4).paint(orange[2]).at(0, 0.2, 0.02),
    plate(
      [
        [-0.11, 0],
        [0.11, 0],
        [0.08, 0.13],
        [-0.08, 0.13],
      ],
      0.012,
      0.003,
    )
      .turn(24, 0, 0)
      .paint('#a8ecff')
      .glass(0.45)
      .at(0, 0.19, -0.19),
    plate(
      [
        [-0.1, 0],
        [0.12, 0],
        [0.14, 0.26],
        [0.04, 0.26],
      ],
      0.05,
      0.012,
    )
      .turn(0, -90, 0)
      .paint(orange[2])
      .at(0, 0.08, 0.36),
    join(wing, engine).mirrored(),
  );
  const root = node(
    'Aircraft',
    hitBox(1, 1, 1),
    node(
      'Pad',
      {},
      join(
        cylinder(0.48, 0.12, { sides: 12 }).paint(navy[2]).at(0, 0.06, 0),
        torus(0.4, 0.025, 16, 4).glow(lights.warm).at(0, 0.12, 0),
        box(0.12, 0.02, 0.4, 0).paint(yellow[2]).at(-0.12, 0.125, 0),
        box(0.12, 0.02, 0.4, 0).paint(yellow[2]).at(0.12, 0.125, 0),
        box(0.2, 0.02, 0.1, 0).paint(yellow[2]).at(0, 0.125, 0),
      ),
    ),
    node(
      'Aircraft',
      { at: [0, 0.55, 0] },
      node('Hull', {}, hull, node('Point', { at: [0, -0.01, 0.08], scale: 0.42 }), volley()),
    ),
  );
  // The root and the plane are both called `Aircraft`, so the plane is taken by position. `Pad`
  // has to stay the first child.
  const plane = root.children[1];
  clip(
    plane,
    'Stand1',
    4,
    (t) => ({ Hull: { move: [0, wave(t) * 0.045, 0], turn: [wave(t, 1, 0.25) * 2, 0, wave(t, 1, 0.1) * 4] } }),
    { loop: true },
  );
  // A strike on who stands at the plane's own place: it comes from behind, is over the head after half a second, and
  // climbs away in front.
  const pass = keyed(
    [0, { Hull: { move: [3, 15, 36], turn: [-22, 0, -14], scale: STRIKE.size } }],
    [0.25, { Hull: { move: [0, 4.4, 2], turn: [-10, 0, 0], scale: STRIKE.size } }, 'linear'],
    [0.42, { Hull: { move: [-1.5, 4.6, -15], turn: [6, 8, 20], scale: STRIKE.size } }, 'linear'],
    [1, { Hull: { move: [-22, 17, -64], turn: [16, 22, 62], scale: STRIKE.size } }, 'linear'],
  );
  clip(plane, 'Stand2', STRIKE.seconds, (t) => {
    // Fires from 0.2 to 0.68 seconds. The rounding counts thirtieths of a second, and every third
    // one is dark: at t 0.2 the count is 12 and nothing shows, at 0.21 it is 13 and the tracers
    // do. The clip's scale multiplies the node's own, so 1 / HIDDEN brings 0.001 up to full size
    // and 1 leaves it unseen.
    const isFiring = t > 0.1 && t < 0.34 && Math.round(t * STRIKE.seconds * 30) % 3 !== 0;
    return { ...pass(t), Volley: { scale: isFiring ? 1 / HIDDEN : 1 } };
  });
  return finished(root);
};

/** What guards the station against raiders. */
export const prefabs: Record<string, () => ModelNode> = {
  MachineGun: machineGun,
  Artillery: artillery,
  // No part of a trap moves on its own, so a joined shape and its size are enough, without a node
  // tree of its own.
  Trap1: () => building('Trap1', flameTrap(), [1, 0.4, 1]),
  Trap2: () => building('Trap2', slowTrap(), [1, 0.4, 1]),
  Trap3: () => building('Trap3', mine(), [1, 0.4, 1]),
  Shield: shieldEmitter,
  Aircraft: aircraft,
};
