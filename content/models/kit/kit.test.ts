/*
 * Checks the kit from single shapes up to a finished model. The volume of a shape shows whether
 * its faces close and look outwards, and triangle counts show what `hollow` leaves out. A small
 * jointed arm then goes through the writer and the game's own reader, where a point on its skin
 * must land where the posed bone carries it. Building that arm twice must also give equal files.
 */
import { Vector3 } from 'three';
import { expect, test } from 'vitest';
import { Glb } from '../../../src/engine/space/Glb';
import { readModel } from '../../../src/engine/space/readModel';
import { writeGlb } from '../../pipeline/gltf/GlbWriter';
import {
  bake,
  ball,
  box,
  capsule,
  clip,
  cylinder,
  hollow,
  keyed,
  lathe,
  node,
  pillow,
  plate,
  type Shape,
  skinned,
  torus,
  tube,
} from '.';

/** Positive when all faces look outwards; equal to the space inside when there is no hole. */
function volume({ patches }: Shape): number {
  const [a, b, c] = [new Vector3(), new Vector3(), new Vector3()];
  return patches.reduce((sum, { positions, indices }) => {
    for (let i = 0; i < indices.length; i += 3) {
      a.fromArray(positions, indices[i] * 3);
      b.fromArray(positions, indices[i + 1] * 3);
      c.fromArray(positions, indices[i + 2] * 3);
      // Each triangle spans a tetrahedron with the origin, with a negative volume if it faces the
      // origin. Over a closed shape the parts outside cancel out. `cross` overwrites `b`, which is
      // read afresh for the next triangle.
      sum += a.dot(b.cross(c)) / 6;
    }
    return sum;
  }, 0);
}

// The expected values are exact volumes, and round shapes come out slightly smaller for their flat
// sides. The notched plate is a 2 by 2 square less a triangle of area 1, so 3. The mirrored box
// gives 1 + 1; if mirroring left the corner order alone, its copy would count as -1.
test.each<[string, Shape, number]>([
  ['box', box(1, 2, 3, 0), 6],
  ['bevelled box', box(1, 2, 3, 0.01), 6],
  ['pillow', pillow(1, 2, 3, 0.01), 6],
  ['ball', ball(1, 1, 1, 12), (4 / 3) * Math.PI],
  ['cylinder', cylinder(1, 2, { sides: 64, bevel: 0 }), 2 * Math.PI],
  ['capsule', capsule(1, 4, 64), (2 + 4 / 3) * Math.PI],
  ['torus', torus(2, 0.5, 64, 32), 2 * Math.PI ** 2 * 2 * 0.25],
  [
    'tube',
    tube(
      [
        [0, -20, 0],
        [0, 20, 0],
      ],
      0.5,
      { sides: 64 },
    ),
    10 * Math.PI,
  ],
  [
    'plate with a notch',
    plate(
      [
        [0, 0],
        [2, 0],
        [2, 2],
        [1, 1],
        [0, 2],
      ],
      1,
      0,
    ),
    3,
  ],
  [
    'lathe',
    lathe(
      [
        [0, 0],
        [1, 0],
        [0, 3],
      ],
      64,
    ),
    Math.PI,
  ],
  ['mirrored box', box(1, 1, 1, 0).at(3, 0, 0).mirrored(), 2],
])('a %s is closed and faces outwards', (_, shape, expected) => {
  // A ratio, so that one tolerance of 0.05 suits large and small shapes.
  expect(volume(shape) / expected).toBeCloseTo(1, 1);
  // Moving a closed shape leaves its volume as it is, while a gap would make the sum depend on the
  // distance from the origin. `at` moves the shape itself, so this check comes last.
  expect(volume(shape.at(5, 7, 9)) / expected).toBeCloseTo(1, 1);
});

test('what lies inside another shape is left out, unless it can come out', () => {
  // Built anew for each use, because `bind` changes the shape it is called on.
  const shell = () => box(2, 2, 2, 0);
  expect(hollow(shell(), box(1, 1, 1, 0)).triangles).toBe(12);
  // All 12 triangles of both boxes stay, since the hand may leave the arm.
  expect(hollow(shell().bind('Arm'), box(1, 1, 1, 0).bind('Hand')).triangles).toBe(24);
});

function arm() {
  const bones = node('Arm', { at: [0, 1, 0] }, node('Hand', { at: [0, 1, 0] }));
  const mesh = skinned('Skin', bones, box(0.2, 2, 0.2, 0).at(0, 2, 0).bind(['Arm', 'Hand'], 0.1));
  const body = node('Body', {}, bones, mesh);
  // The clip looks up its targets by name below `body`, so the bones must already hang there.
  clip(body, 'Wave', 1, keyed([0, { Hand: [0, 0, 0] }], [1, { Hand: [0, 0, 90] }]));
  return bake(node('Model', { colliders: [{ shape: 'sphere', radius: 1 }] }, body));
}

test('the game moves a jointed model as it was made', async () => {
  const { roots } = await readModel(new Glb(new Uint8Array(writeGlb([arm()])).buffer));
  const [model] = roots;
  const body = model.find('Body');
  body?.animator?.play('Wave', 1);
  const [renderer] = model.find('Skin')?.renderers ?? [];
  const hand = renderer.skin?.joints.findIndex(({ name }) => name === 'Hand') ?? -1;
  // The hand's joint stands at height 2, so this point is 1 above it. A turn of 90 degrees around
  // z takes that offset from (0, 1, 0) to (-1, 0, 0), which gives (-1, 2, 0).
  const tip = new Vector3(0, 3, 0);
  const { joints = [], inverses = [] } = renderer.skin ?? {};
  tip.applyMatrix4(inverses[hand]).applyMatrix4(joints[hand].worldMatrix());
  expect(tip.toArray().map((value) => Math.round(value * 100) / 100)).toEqual([-1, 2, 0]);
  expect(model.colliders).toHaveLength(1);
});

// `arm` runs twice, so anything random or dependent on earlier calls in building or writing would
// show.
test('the same model gives the same bytes', () => {
  expect(Buffer.from(writeGlb([arm()])).equals(Buffer.from(writeGlb([arm()])))).toBe(true);
});
