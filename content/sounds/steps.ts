import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import { toMp3 } from '../pipeline/sound/render';
import { catalogue } from './catalogue';

/** Writes the sounds of a module, and for the content check how loud each came out. */
async function build(module: string, outDir: string) {
  const folder = join(outDir, 'subpkg/sounds');
  const levels = join(outDir, '../cache/levels');
  for (const path of [folder, levels]) mkdirSync(path, { recursive: true });
  const heard: Record<string, number> = {};
  for (const { name, render } of catalogue.filter((one) => one.module === module)) {
    const rendered = render();
    writeFileSync(join(folder, `${name}.mp3`), await toMp3(rendered));
    heard[name] = rendered.loudness;
  }
  writeFileSync(join(levels, `${module}.json`), JSON.stringify(heard));
}

export const steps: BuildStep[] = [...new Set(catalogue.map(({ module }) => module))].map((module) => ({
  name: `sounds/${module}`,
  inputs: [`content/sounds/${module}.ts`, 'content/sounds/levels.ts', 'content/pipeline/sound/render.ts'],
  run: (outDir) => build(module, outDir),
}));
