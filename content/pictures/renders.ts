import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import type { ModelNode } from '../pipeline/gltf/ModelNode';
import { RENDERS } from '../pipeline/pictures/fillImages';
import type { RenderOptions } from '../pipeline/render/renderGlb';
import { views } from './views';
import { tilt } from './views/Diorama';

interface Shot extends RenderOptions {
  /** After the model's name. */
  suffix?: string;
}

const SIZE = 256;
const fromCorner: Shot = { size: SIZE, view: { yaw: 35, pitch: 26 }, margin: 0.03 };
const face: Shot = {
  suffix: '_face',
  size: SIZE,
  camera: { from: [-0.75, 1.34, -2.9], to: [0, 1.17, 0], lens: 26 },
  light: { ambient: 1.25 },
};

/** Length of the clip in seconds, and in how many pictures it is told. */
const RUN = 0.56;
const STEPS = 9;

const running = Array.from(
  { length: STEPS },
  (_, step): Shot => ({
    suffix: `_run${step + 1}`,
    size: [110, 120],
    clip: 'Run',
    time: (step / STEPS) * RUN,
    camera: { from: [3.9, 0.95, -1.1], to: [0, 0.76, 0], lens: 26.5 },
  }),
);

/** Those who stand on the station like buildings, but have a face. */
const visitors: Shot = { ...fromCorner, view: { yaw: 205, pitch: 12 } };

/** More pictures of single models. */
const special: Record<string, Shot[]> = { Man: running };

/** How the families of models stand for their pictures. Families that are not named here have none. */
const shots: Record<string, Shot[]> = {
  buildings: [fromCorner],
  monsters: [{ size: SIZE, view: { yaw: 28, pitch: 12 }, margin: 0.03 }],
  characters: [face],
};

/** From where a weapon is known best; others are seen from their side. */
const bestSides: Record<string, number> = { Weapon03: 0, C4: 140, Baozha: 60 };
/** Long things lie across their picture. */
const long = ['Weapon01', 'Weapon02', 'Weapon03', 'Weapon09', 'Weapon10', 'Weapon11', 'Weapon12', 'Weapon15'];

const SOURCES = ['content/pictures/renders.ts', 'content/pipeline/render/renderGlb.ts'];

/** Pictures of models, taken as soon as their family is built, and of the views. */
export const renderSteps = (models: BuildStep[]): BuildStep[] => [
  ...models.flatMap(({ name, inputs }) => {
    const [, family, file] = name.split('/');
    if (!(family in shots)) return [];
    return [
      {
        name: `renders/${family}/${file}`,
        inputs: [inputs[0], ...SOURCES],
        run: async (outDir: string) => {
          const views = file === 'visitors' ? [visitors] : shots[family];
          const { prefabs } = (await import(`../models/${family}/${file}`)) as {
            prefabs: Record<string, () => ModelNode>;
          };
          await take(outDir, prefabs, views);
        },
      },
    ];
  }),
  {
    name: 'renders/weapons',
    inputs: ['content/models/weapons/index.ts', ...SOURCES],
    run: async (outDir) => {
      const { weapons } = await import('../models/weapons');
      const { ModelNode } = await import('../pipeline/gltf/ModelNode');
      for (const [name, make] of Object.entries(weapons)) {
        const yaw = bestSides[name] ?? 90;
        const laid = () => {
          const stand = new ModelNode('Stand').add(make());
          if (long.includes(name)) stand.rotation.copy(yaw === 0 ? tilt(0, 0, 42) : tilt(-42, 0, 0));
          return stand;
        };
        await take(outDir, { [name]: laid }, [{ size: SIZE, view: { yaw, pitch: 10 }, margin: 0.02 }]);
      }
    },
  },
  ...Object.entries(views).map(
    ([name, view]): BuildStep => ({
      name: `views/${name}`,
      inputs: [
        ...view.models.map((module) => `content/models/${module}.ts`),
        ...(view.place ? [`content/scenes/places/${view.place}.ts`] : []),
        'content/pictures/views',
      ],
      run: async (outDir) => {
        const { takeView } = await import('./views/takeView');
        mkdirSync(join(outDir, RENDERS), { recursive: true });
        writeFileSync(join(outDir, RENDERS, `${name}.png`), (await takeView(view)).toBuffer('image/png'));
      },
    }),
  ),
];

async function take(outDir: string, models: Record<string, () => ModelNode>, views: Shot[]) {
  const { renderPng } = await import('../pipeline/render/renderGlb');
  const { writeGlb } = await import('../pipeline/gltf/GlbWriter');
  mkdirSync(join(outDir, RENDERS), { recursive: true });
  for (const [name, make] of Object.entries(models)) {
    const file = writeGlb([make()]);
    for (const { suffix = '', ...options } of [...views, ...(special[name] ?? [])]) {
      writeFileSync(join(outDir, RENDERS, `${name}${suffix}.png`), await renderPng(file, options));
    }
  }
}
