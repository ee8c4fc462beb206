import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import type { ModelNode } from '../pipeline/gltf/ModelNode';
import { RENDERS } from '../pipeline/pictures/fillImages';
import type { RenderOptions } from '../pipeline/render/renderGlb';

interface Shot extends RenderOptions {
  /** After the model's name. */
  suffix?: string;
}

const SIZE = 256;
const fromCorner: Shot = { size: SIZE, view: { yaw: 35, pitch: 26 }, margin: 0.03 };

/** How the families of models stand for their pictures. Families that are not named here have none. */
const shots: Record<string, Shot[]> = {
  buildings: [fromCorner],
};

/** Pictures of models, taken as soon as their family is built. */
export const renderSteps = (models: BuildStep[]): BuildStep[] => [
  ...models.flatMap(({ name, inputs }) => {
    const [, family, file] = name.split('/');
    if (!(family in shots)) return [];
    return [
      {
        name: `renders/${family}/${file}`,
        inputs: [inputs[0], 'content/pictures/renders.ts', 'content/pipeline/render/renderGlb.ts'],
        run: async (outDir: string) => {
          const { prefabs } = (await import(`../models/${family}/${file}`)) as {
            prefabs: Record<string, () => ModelNode>;
          };
          await take(outDir, prefabs, shots[family]);
        },
      },
    ];
  }),
  {
    name: 'renders/weapons',
    inputs: ['content/models/weapons/index.ts', 'content/pictures/renders.ts', 'content/pipeline/render/renderGlb.ts'],
    run: async (outDir) => {
      const { weapons } = await import('../models/weapons');
      await take(outDir, weapons, [{ size: SIZE, view: { yaw: 90, pitch: 12 }, margin: 0.03 }]);
    },
  },
];

async function take(outDir: string, models: Record<string, () => ModelNode>, views: Shot[]) {
  const { renderPng } = await import('../pipeline/render/renderGlb');
  const { writeGlb } = await import('../pipeline/gltf/GlbWriter');
  mkdirSync(join(outDir, RENDERS), { recursive: true });
  for (const [name, make] of Object.entries(models)) {
    const file = writeGlb([make()]);
    for (const { suffix = '', ...options } of views) {
      writeFileSync(join(outDir, RENDERS, `${name}${suffix}.png`), await renderPng(file, options));
    }
  }
}
