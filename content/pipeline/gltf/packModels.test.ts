/*
 * Sends small models through writeGlb and packModels and reads them back with the engine's Glb and
 * readModel, so writing, packing and reading are checked together. Each model is a file of its own
 * in a fresh temporary folder, and its name becomes the scene by which it is found again. One test
 * looks at pose and collider after a clip, the other at the far and shadow triangles of a block.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Box3, Vector3 } from 'three';
import { expect, test } from 'vitest';
import { Glb } from '../../../src/engine/space/Glb';
import { readModel } from '../../../src/engine/space/readModel';
import { ball, box, clip, keyed, node } from '../../models/kit';
import { writeGlb } from './GlbWriter';
import type { ModelNode } from './ModelNode';
import { packModels } from './packModels';

/** Jumps to this height within a second. */
function jumper(name: string, height: number) {
  const head = node('Head', { at: [0, 1, 0], colliders: [{ shape: 'sphere', radius: height }] }, ball(0.4, 0.4, 0.4));
  const body = node('Body', {}, head);
  clip(body, 'Jump', 1, keyed([0, { Head: { move: [0, 0, 0] } }], [1, { Head: { move: [0, height, 0] } }]));
  return node(name, {}, body);
}

async function pack(models: ModelNode[]): Promise<Glb> {
  const folder = mkdtempSync(join(tmpdir(), 'pack-'));
  const files = models.map((model) => {
    const file = join(folder, `${model.name}.glb`);
    writeFileSync(file, writeGlb([model]));
    return [model.name, file];
  });
  return new Glb(new Uint8Array(await packModels(Object.fromEntries(files))).buffer);
}

test('packed models come out as they went in, each with a clip of its own', async () => {
  // Both models use the same node and clip names and differ in height, so a mix-up between them
  // would show.
  const heights = { Low: 2, High: 5 };
  const glb = await pack(Object.entries(heights).map(([name, height]) => jumper(name, height)));
  for (const [name, height] of Object.entries(heights)) {
    const [model] = (await readModel(glb, name)).roots;
    const body = model.child('Body');
    body?.animator?.play('Jump', 1);
    const { min, max } = new Box3().setFromObject(model);
    expect([model.name, body?.child('Head')?.collider?.shape]).toEqual([name, { shape: 'sphere', radius: height }]);
    // The move adds to the head's rest at 1: Low ends with its centre at 3, and the ball reaches
    // from 2.6 to 3.4.
    expect([min.y, max.y]).toEqual([expect.closeTo(height + 0.6, 2), expect.closeTo(height + 1.4, 2)]);
  }
});

test('a block is a plain box from afar, and throws the shadow of one, whose faces look outwards', async () => {
  const model = node('Block', {}, box(1, 1, 1, 0.02));
  model.surfaces[0].far = node('Simple', {}, box(1, 1, 1, 0)).surfaces[0];
  const [block] = (await readModel(await pack([model]), 'Block')).roots;
  expect(block.renderers).toHaveLength(1);
  const { geometry } = block.renderers[0];
  expect(geometry.userData.farShape.index.count).toBe(36);
  const corners = geometry.getAttribute('position');
  const shadow = [...(geometry.index?.array ?? [])].slice(geometry.userData.shadowFrom);
  const [a, b, c] = [new Vector3(), new Vector3(), new Vector3()];
  let volume = 0;
  for (let i = 0; i < shadow.length; i += 3) {
    [a, b, c].forEach((corner, j) => {
      corner.fromBufferAttribute(corners, shadow[i + j]);
    });
    // Each triangle spans a signed tetrahedron with the origin. Outward faces add up to the cube's
    // volume of 1, inward ones would give -1. The cross product overwrites b, which the next round
    // fills anew.
    volume += a.dot(b.cross(c)) / 6;
  }
  expect(shadow).toHaveLength(36);
  expect(volume).toBeCloseTo(1, 0);
});
