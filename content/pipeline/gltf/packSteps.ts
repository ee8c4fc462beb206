import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Glb } from '../../../src/engine/space/Glb';
import type { BuildStep } from '../BuildStep';
import { save } from '../save';
import type { Exactness } from './packModels';

/** Where models lie by themselves, for those steps that take pictures of them or pack them. */
export const MODELS = '../cache/models';
const FOLDER = 'Resources/Conventional';

/** Packs the models of these names into one file, as players download it. */
export const packStep = (
  pack: string,
  needs: string[],
  names: () => Promise<string[]> | string[],
  exactness?: Exactness,
): BuildStep => ({
  name: `packs/${pack}`,
  inputs: ['content/pipeline/gltf/packModels.ts'],
  needs,
  async run(outDir, builtDir) {
    const { packModels } = await import('./packModels');
    const files = (await names()).map((name) => [name, join(builtDir, MODELS, `${name}.glb`)]);
    save(join(outDir, FOLDER, `${pack}.glb`), await packModels(Object.fromEntries(files), exactness));
  },
});

/** Writes down which models lie in each pack. */
export const contentsStep = (packs: string[]): BuildStep => ({
  name: 'packs/contents',
  inputs: ['content/pipeline/gltf/packSteps.ts'],
  needs: packs.map((pack) => `packs/${pack}`),
  run(outDir, builtDir) {
    const contents = packs.map((pack) => {
      const bytes = new Uint8Array(readFileSync(join(builtDir, FOLDER, `${pack}.glb`)));
      const { scenes = [] } = new Glb(bytes.buffer).json;
      return [pack, { size: bytes.length, models: scenes.map(({ name }) => name) }];
    });
    save(join(outDir, FOLDER, 'packs.json'), JSON.stringify(Object.fromEntries(contents)));
  },
});
