/*
 * Sets up the scene with a rocket on its pad, scenery and lanterns around it, a camera and the
 * points where figures stand. The helpers each return a finished node, and place() puts them
 * together anew at each call. Floor, rocket and lanterns are baked one by one before they are
 * joined to the scene, so their baked shading knows nothing of their neighbours.
 */
import { floors } from '../../models/buildings/blocks';
import { rocketBody } from '../../models/buildings/landmarks';
import { prefabs as machines } from '../../models/buildings/machines';
import { prefabs as benches } from '../../models/buildings/workbenches';
import { prefabs as floats } from '../../models/floats/floats';
import {
  bake,
  ball,
  box,
  clip,
  cylinder,
  join,
  lights,
  type ModelNode,
  node,
  palette,
  type Shape,
  type Triple,
  torus,
  wave,
} from '../../models/kit';
import { type Place, sunlight } from '../Place';

const { navy, orange, steel, white, red } = palette;

/** A building as mere scenery, that no ray stops at. */
function prop(name: string, make: () => ModelNode, at: Triple, yaw = 0): ModelNode {
  // Only the children are taken over: whatever is set on the model's own root is left behind, and
  // this node's name, place and turn stand in for it.
  return node(name, { at, turn: [0, yaw, 0] }, ...make().children);
}

function floor(): ModelNode {
  // Eleven by eleven cells around z = -2: i = 0 gives [-5, -7] and i = 120 gives [5, 3]. The
  // filter then takes three cells from each corner, so 109 remain.
  const cells = Array.from({ length: 121 }, (_, i) => [(i % 11) - 5, Math.floor(i / 11) - 7] as const)
    // The corners have crumbled away.
    .filter(([x, z]) => Math.abs(x) + Math.abs(z + 2) <= 8);
  const isWalk = (x: number, z: number) => Math.abs(x) <= 1 && z >= -3;
  // Moving a shape changes the shape itself, so without the copy each cell would start from where
  // the last one ended.
  const lay = (block: Shape, walk: boolean) =>
    join(...cells.filter(([x, z]) => isWalk(x, z) === walk).map(([x, z]) => block.copy().at(x, 0, z)));
  const laid = node(
    'Floor',
    {},
    node('Stone', {}, lay(floors.star(), false)),
    node('Walk', {}, lay(floors.plate(), true)),
  );
  return bake(laid, { reach: 0.3 });
}

function rocket(): ModelNode {
  const model = node(
    'Huojian',
    { at: [0.1, 0, -5], turn: [0, 8, 0], scale: 1.3 },
    node('Hull', {}, rocketBody()),
    node('Lamp', { at: [0, 2.78, 0] }, ball(0.06, 0.06, 0.06, 2).glow(lights.red)),
    node('Steam', {
      at: [0, 0.1, 0],
      particles: {
        rate: 9,
        loop: true,
        life: [1.4, 2.4],
        speed: [0.5, 1],
        spread: 88,
        drag: 0.7,
        radius: 0.4,
        size: [0.4, 1.6],
        sizeJitter: 0.3,
        spin: 25,
        colors: [
          [0.8, 0.82, 0.95, 0],
          [0.85, 0.87, 1, 0.36],
          [0.7, 0.75, 0.95, 0],
        ],
        shape: 'smoke',
        blend: 'normal',
        max: 24,
      },
    }),
  );
  // Hull and Lamp must match the names of the nodes above. Math.max cuts off the negative half of
  // the wave, so the lamp rests at 0.7 between its pulses and doesn't shrink further.
  clip(
    model,
    'Stand3',
    3,
    (t) => ({ Hull: { turn: [0, 0, wave(t) * 0.25] }, Lamp: { scale: 0.7 + 0.6 * Math.max(0, wave(t, 3)) } }),
    { loop: true },
  );
  return bake(model, { ground: 0, reach: 0.45, strength: 0.6 });
}

const lantern = (x: number, z: number) => {
  // Parts are centred on their height: the post, 1.5 long at 0.8, runs from 0.05 to 1.55 and so
  // ends inside the glowing box, which begins at 1.53.
  const lamp = join(
    cylinder(0.16, 0.1, { sides: 9 }).paint(navy[1]).at(0, 0.05, 0),
    cylinder(0.045, 1.5, { sides: 7 }).paint(steel[2]).at(0, 0.8, 0),
    box(0.24, 0.3, 0.24, 0.03).glow(lights.warm).at(0, 1.68, 0),
    box(0.32, 0.07, 0.32, 0.02).paint(orange[2]).at(0, 1.86, 0),
    box(0.3, 0.05, 0.3, 0.015).paint(orange[1]).at(0, 1.51, 0),
  );
  return bake(node('Lantern', { at: [x, 0, z] }, lamp), { ground: 0 });
};

/**
 * Shares x and z with the rocket, so the two must be moved together. The red stripe rises to
 * 0.045, above the disc's top at 0.03, and doesn't lie in one plane with it.
 */
const pad = () =>
  node(
    'Pad',
    { at: [0.1, 0.02, -5] },
    cylinder(2.1, 0.06, { sides: 24, bevel: 0.02 }).paint(navy[2]),
    torus(1.9, 0.03, 30, 4).paint(white[3]).at(0, 0.03, 0),
    box(0.5, 0.02, 0.16, 0).paint(red[2]).at(0, 0.035, 1.7),
  );

/** Two who might be the player stand before the rocket. */
export const place = (): Place => {
  const camera = node('MainCamera', { at: [0, 2, 6.1], turn: [-8.5, 0, 0] });
  camera.camera = { fov: 42, near: 0.1, far: 600 };
  return {
    roots: [
      sunlight([1, 0.94, 0.84]),
      camera,
      floor(),
      node(
        'Mesh',
        {},
        rocket(),
        pad(),
        prop('Chest', machines.Chest, [-3.1, 0, -1.6], 28),
        prop('Locker', machines.Box1, [3.4, 0, -2.2], -18),
        prop('Bench', benches.Tooltable, [-3.7, 0, -3.1], 35),
        prop('Probe', machines.Mechineworkshop, [3.3, 0, -3.6], -30),
        prop('Plant', machines.Potted1, [2.9, 0, -0.9], 20),
        prop('Drifting1', floats.Float12, [-5.2, 3.2, -8], 40),
        prop('Drifting2', floats.Float5, [5.6, 3.9, -9], 25),
        prop('Drifting3', floats.Float13, [-2.9, 4.6, -10], 70),
        lantern(-2.3, -2.9),
        lantern(2.4, -2.7),
      ),
      node(
        'Point',
        {},
        // Those who stand here look at the player.
        node('Point', { at: [0, 0, 1.2], turn: [0, 180, 0] }),
        node('Point_M', { at: [-1.5, 0, -0.9], turn: [0, 168, 0] }),
        node('Point_W', { at: [1.5, 0, -0.9], turn: [0, 192, 0] }),
      ),
    ],
    sky: 'Mian',
    ambient: [0.6, 0.62, 0.74],
  };
};
