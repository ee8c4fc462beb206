import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import { save } from '../pipeline/save';
import { encode } from '../pipeline/sound/render';
import { toSmallMp3 } from '../pipeline/sound/toSmallMp3';
import { catalogue } from './catalogue';

const FOLDER = 'subpkg/sounds';
const SMALL = 'content/pipeline/sound/toSmallMp3.ts';

const isMusic = ({ kind }: { kind: string }) => kind === 'music';

/**
 * Writes the sounds of a module, for the content check how loud each came out, and smaller music for hosts that take all
 * of the game in one package.
 */
async function build(module: string, outDir: string) {
  const heard: Record<string, number> = {};
  for (const one of catalogue.filter((listed) => listed.module === module)) {
    const { name } = one;
    const rendered = one.render();
    const files = await encode(rendered);
    for (const [ending, bytes] of Object.entries(files)) save(join(outDir, FOLDER, `${name}.${ending}`), bytes);
    if (isMusic(one)) save(join(outDir, '../cache/small', FOLDER, `${name}.mp3`), await toSmallMp3(rendered));
    heard[name] = rendered.loudness;
  }
  save(join(outDir, '../cache/levels', `${module}.json`), JSON.stringify(heard));
}

/** What the game reads ahead: all but the music, and first the quiet ones, which are heard every day. */
function effects(): string {
  const rows = catalogue.filter((one) => !isMusic(one)).sort((one, other) => one.level - other.level);
  return JSON.stringify(rows.map(({ name }) => name));
}

export const steps: BuildStep[] = [
  ...[...new Set(catalogue.map(({ module }) => module))].map((module) => ({
    name: `sounds/${module}`,
    inputs: [
      `content/sounds/${module}.ts`,
      'content/sounds/levels.ts',
      'content/pipeline/sound/render.ts',
      ...(catalogue.some((one) => one.module === module && isMusic(one)) ? [SMALL] : []),
    ],
    run: (outDir: string) => build(module, outDir),
  })),
  {
    name: 'sounds/list',
    inputs: [],
    text: effects,
    run: (outDir) => save(join(outDir, FOLDER, 'effects.json'), effects()),
  },
];
