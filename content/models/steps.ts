import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { BuildStep } from '../pipeline/BuildStep';
import type { ModelNode } from '../pipeline/gltf/ModelNode';
import { MODELS, packStep } from '../pipeline/gltf/packSteps';
import { save } from '../pipeline/save';

const here = dirname(fileURLToPath(import.meta.url));

/** Every file in a family's folder that exports `prefabs`. */
const files = readdirSync(here, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .flatMap(({ name: family }) => readdirSync(join(here, family)).map((file) => `${family}/${file}`))
  .filter((file) => file.endsWith('.ts') && readFileSync(join(here, file), 'utf8').includes('export const prefabs'))
  .map((file) => file.replace('.ts', ''))
  .sort();

/** Makes each model a file of its own, from which pictures are taken and packs are made. */
export const modelSteps = files.map(
  (file): BuildStep => ({
    name: `models/${file}`,
    inputs: [`content/models/${file}.ts`, 'content/pipeline/gltf/GlbWriter.ts'],
    text: () => MODELS,
    async run(outDir) {
      const { writeGlb } = await import('../pipeline/gltf/GlbWriter');
      for (const [name, make] of Object.entries(await prefabsOf(file))) {
        save(join(outDir, MODELS, `${name}.glb`), writeGlb([make()]));
      }
    },
  }),
);

async function prefabsOf(file: string): Promise<Record<string, () => ModelNode>> {
  const { prefabs } = (await import(`./${file}.ts`)) as { prefabs: Record<string, () => ModelNode> };
  return prefabs;
}

/** A family's models come to the player together. Of people, not all are met on the way in. */
const packOf = (file: string) => file.replace('characters/', '').replace(/\/.*/, '');

export const packs = [...new Set(files.map(packOf))];
const packSteps = packs.map((pack) => {
  const own = files.filter((file) => packOf(file) === pack);
  return packStep(
    pack,
    own.map((file) => `models/${file}`),
    async () => (await Promise.all(own.map(prefabsOf))).flatMap((prefabs) => Object.keys(prefabs)),
  );
});

export const steps: BuildStep[] = [...modelSteps, ...packSteps];
