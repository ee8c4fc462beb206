import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Box3 } from 'three';
import { expect, test } from 'vitest';
import { Glb } from '../../../src/engine/space/Glb';
import { readModel } from '../../../src/engine/space/readModel';
import { ball, clip, keyed, node } from '../../models/kit';
import { writeGlb } from './GlbWriter';
import { packModels } from './packModels';

/** Jumps to this height within a second. */
function jumper(name: string, height: number) {
  const head = node('Head', { at: [0, 1, 0], colliders: [{ shape: 'sphere', radius: height }] }, ball(0.4, 0.4, 0.4));
  const body = node('Body', {}, head);
  clip(body, 'Jump', 1, keyed([0, { Head: { move: [0, 0, 0] } }], [1, { Head: { move: [0, height, 0] } }]));
  return node(name, {}, body);
}

test('packed models come out as they went in, each with a clip of its own', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pack-'));
  const heights = { Low: 2, High: 5 };
  const files = Object.entries(heights).map(([name, height]) => {
    const file = join(folder, `${name}.glb`);
    writeFileSync(file, writeGlb([jumper(name, height)]));
    return [name, file];
  });
  const pack = new Glb(new Uint8Array(await packModels(Object.fromEntries(files))).buffer);
  for (const [name, height] of Object.entries(heights)) {
    const [model] = (await readModel(pack, name)).roots;
    const body = model.child('Body');
    body?.animator?.play('Jump', 1);
    const { min, max } = new Box3().setFromObject(model);
    expect([model.name, body?.child('Head')?.collider?.shape]).toEqual([name, { shape: 'sphere', radius: height }]);
    expect([min.y, max.y]).toEqual([expect.closeTo(height + 0.6, 2), expect.closeTo(height + 1.4, 2)]);
  }
});
