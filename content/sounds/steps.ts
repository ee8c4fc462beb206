import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import { type Rendered, renderEffect, renderMusic, toMp3 } from '../pipeline/sound/render';
import { effectFamilies } from './effects';
import { music } from './music';

async function write(outDir: string, name: string, rendered: Rendered): Promise<void> {
  const folder = join(outDir, 'subpkg/sounds');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, `${name}.mp3`), await toMp3(rendered));
}

const inputs = (module: string) => [`content/sounds/${module}.ts`, 'content/pipeline/sound/render.ts'];

export const steps: BuildStep[] = [
  ...Object.entries(music).map(([name, { module, compose }]) => ({
    name: `sounds/${name}`,
    inputs: inputs(module),
    run: (outDir: string) => write(outDir, name, renderMusic(name, compose)),
  })),
  ...Object.entries(effectFamilies).map(([family, recipes]) => ({
    name: `sounds/${family}`,
    inputs: inputs(family),
    async run(outDir: string) {
      for (const [name, recipe] of Object.entries(recipes)) await write(outDir, name, renderEffect(name, recipe));
    },
  })),
];
