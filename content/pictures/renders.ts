/*
 * Turns built models into PNG pictures, as a list of build steps. A model step whose file or
 * family has shots gets a render step, which reads the GLB of each prefab and saves one picture
 * per shot. Two more steps do the like for weapons and planets through their own view modules. The
 * renderer and the prefabs are imported inside `run`, so that listing the steps does not load
 * them.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildStep } from '../pipeline/BuildStep';
import { MODELS } from '../pipeline/gltf/packSteps';
import type { RenderOptions } from '../pipeline/render/renderGlb';
import { RESOLUTION } from './resolution';
import { saveRender } from './saveRender';

interface Shot extends RenderOptions {
  /** After the model's name. */
  suffix?: string;
}

const SIZE = 256;
const fromCorner: Shot = { size: SIZE, view: { yaw: 35, pitch: 26 }, margin: 0.03 };
/** Those who stand on the station like buildings, but have a face. */
const visitor: Shot = { ...fromCorner, view: { yaw: 205, pitch: 12 } };
/**
 * Other pictures ask for these by name, such as `Man_face`, so the suffix has to stay as it is.
 */
const face: Shot = {
  suffix: '_face',
  size: SIZE,
  camera: { from: [-0.75, 1.34, -2.9], to: [0, 1.17, 0], lens: 26 },
  ambient: 1.25,
};

/** Length of the clip in seconds, and in how many pictures it is told. */
const RUN = 0.56;
const STEPS = 9;
/**
 * Step 0 shows the clip at 0 seconds and step 8 at about 0.5; the end at 0.56 gets no picture. The
 * size comes to 165 by 180 pixels.
 */
const running = Array.from(
  { length: STEPS },
  (_, step): Shot => ({
    suffix: `_run${step + 1}`,
    size: [110 * RESOLUTION, 120 * RESOLUTION],
    clip: 'Run',
    time: (step / STEPS) * RUN,
    camera: { from: [3.9, 0.95, -1.1], to: [0, 0.76, 0], lens: 26.5 },
  }),
);

/** How families of models, or single models, stand for their pictures. Others have none. */
const shots: Record<string, Shot[]> = {
  buildings: [fromCorner],
  visitors: [visitor],
  monsters: [{ size: SIZE, view: { yaw: 28, pitch: 12 }, margin: 0.03 }],
  people: [face],
  skins: [face],
  Man: [face, ...running],
};

const SOURCES = ['content/pictures/renders.ts', 'content/pipeline/render/renderGlb.ts'];

/** Pictures of the built models. */
export const renderSteps = (models: BuildStep[]): BuildStep[] => [
  ...models.flatMap(({ name }): BuildStep[] => {
    const [, family, file] = name.split('/');
    // The file wins over the family: `models/buildings/visitors` gets the shot for visitors, not
    // the one for buildings.
    const taken = shots[file] ?? shots[family];
    if (!taken) return [];
    return [
      {
        name: `renders/${family}/${file}`,
        inputs: SOURCES,
        needs: [name],
        run: async (outDir, builtDir) => {
          const { renderPng } = await import('../pipeline/render/renderGlb');
          const { prefabs } = (await import(`../models/${family}/${file}`)) as { prefabs: object };
          for (const prefab of Object.keys(prefabs)) {
            const glb = readFileSync(join(builtDir, MODELS, `${prefab}.glb`));
            // A prefab's own entry replaces the shots of its family, which is why `Man` lists
            // `face` again. The suffix is split off because it belongs to the file name, not to
            // the renderer's options.
            for (const { suffix = '', ...options } of shots[prefab] ?? taken) {
              saveRender(outDir, prefab + suffix, await renderPng(glb, options));
            }
          }
        },
      },
    ];
  }),
  {
    name: 'renders/weapons',
    inputs: ['content/pictures/views/takeWeapon.ts'],
    needs: ['models/characters/firstPerson'],
    run: async (outDir, builtDir) => {
      const { weapons } = await import('../models/weapons');
      const { takeWeapon } = await import('./views/takeWeapon');
      for (const name of Object.keys(weapons)) saveRender(outDir, name, await takeWeapon(name, SIZE, builtDir));
    },
  },
  {
    name: 'renders/planets',
    inputs: ['content/pictures/views/planets.ts'],
    // Planets are painted without a built model, so this step names no needs.
    run: async (outDir) => {
      const { paintPlanet, planets } = await import('./views/planets');
      for (const [name, planet] of Object.entries(planets))
        saveRender(outDir, name, paintPlanet(planet).toBuffer('image/png'));
    },
  },
];
