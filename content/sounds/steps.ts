import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import { save } from '../pipeline/save';
import { encode } from '../pipeline/sound/render';
import { catalogue } from './catalogue';

const FOLDER = 'subpkg/sounds';

/** Writes the sounds of a module, and for the content check how loud each came out. */
async function build(module: string, outDir: string) {
  const heard: Record<string, number> = {};
  for (const { name, render } of catalogue.filter((one) => one.module === module)) {
    const rendered = render();
    const files = await encode(rendered);
    for (const [ending, bytes] of Object.entries(files)) save(join(outDir, FOLDER, `${name}.${ending}`), bytes);
    heard[name] = rendered.loudness;
  }
  save(join(outDir, '../cache/levels', `${module}.json`), JSON.stringify(heard));
}

/** What the game reads ahead: all but the music, and first the quiet ones, which are heard every day. */
function effects(): string {
  const rows = catalogue.filter(({ kind }) => kind !== 'music').sort((one, other) => one.level - other.level);
  return JSON.stringify(rows.map(({ name }) => name));
}

export const steps: BuildStep[] = [
  ...[...new Set(catalogue.map(({ module }) => module))].map((module) => ({
    name: `sounds/${module}`,
    inputs: [`content/sounds/${module}.ts`, 'content/sounds/levels.ts', 'content/pipeline/sound/render.ts'],
    run: (outDir: string) => build(module, outDir),
  })),
  {
    name: 'sounds/list',
    inputs: [],
    text: effects,
    run: (outDir) => save(join(outDir, FOLDER, 'effects.json'), effects()),
  },
];
