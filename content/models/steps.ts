import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { BuildStep } from '../pipeline/BuildStep';
import type { ModelNode } from '../pipeline/gltf/ModelNode';

const here = dirname(fileURLToPath(import.meta.url));
const FOLDER = 'Resources/Conventional';

/** Every file in a family's folder that exports `prefabs` is a step of its own. */
export const steps: BuildStep[] = readdirSync(here, { withFileTypes: true })
  .filter((entry) => entry.isDirectory())
  .flatMap(({ name: family }) => readdirSync(join(here, family)).map((file) => `${family}/${file}`))
  .filter((file) => file.endsWith('.ts') && readFileSync(join(here, file), 'utf8').includes('export const prefabs'))
  .sort()
  .map((file) => ({
    name: `models/${file.replace('.ts', '')}`,
    inputs: [`content/models/${file}`, 'content/pipeline/gltf/GlbWriter.ts'],
    run: (outDir) => writePrefabs(outDir, file),
  }));

async function writePrefabs(outDir: string, file: string) {
  const { writeGlb } = await import('../pipeline/gltf/GlbWriter');
  const { prefabs } = (await import(`./${file}`)) as { prefabs: Record<string, () => ModelNode> };
  for (const [name, make] of Object.entries(prefabs)) {
    const path = join(outDir, FOLDER, `${name}.glb`);
    await mkdir(dirname(path), { recursive: true });
    writeFileSync(path, writeGlb([make()]));
  }
}
