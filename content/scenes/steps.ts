import { readdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { packs as modelPacks } from '../models/steps';
import type { BuildStep } from '../pipeline/BuildStep';
import { contentsStep, MODELS, packStep } from '../pipeline/gltf/packSteps';
import { save } from '../pipeline/save';
import type { Place } from './Place';
import type { SkyRecipe } from './sky/SkyRecipe';

const here = dirname(fileURLToPath(import.meta.url));
const FOLDER = 'Resources/Conventional';
const SIDES = 6;

const namesIn = (folder: string) => readdirSync(join(here, folder)).map((file) => file.replace('.ts', ''));

/** Each side of a sky is painted by itself, so that all threads have something to do. */
const skies = namesIn('sky/recipes').flatMap((name) =>
  Array.from(
    { length: SIDES },
    (_, side): BuildStep => ({
      name: `sky/${name}${side}`,
      inputs: [`content/scenes/sky/recipes/${name}.ts`, 'content/scenes/sky/writeSky.ts'],
      async run(outDir) {
        const { writeSide } = await import('./sky/writeSky');
        const { sky } = (await import(`./sky/recipes/${name}.ts`)) as { sky: SkyRecipe };
        writeSide(outDir, name, sky, side);
      },
    }),
  ),
);

const placeNames = namesIn('places');
const places = placeNames.map(
  (name): BuildStep => ({
    name: `scenes/${name}`,
    inputs: [`content/scenes/places/${name}.ts`, 'content/pipeline/gltf/GlbWriter.ts'],
    text: () => MODELS,
    async run(outDir) {
      const { writeGlb } = await import('../pipeline/gltf/GlbWriter');
      const { place } = (await import(`./places/${name}.ts`)) as { place: () => Place };
      const { roots, sky, ambient, fog } = place();
      const extras = { ...(sky && { sky: `${FOLDER}/Sky/${sky}.sky` }), ambient, ...(fog && { fog }) };
      save(join(outDir, MODELS, `${name}.glb`), writeGlb(roots, extras));
    },
  }),
);

const shield: BuildStep = {
  name: 'scenes/shield',
  inputs: ['content/scenes/shieldPicture.ts'],
  async run(outDir) {
    const { shieldPicture } = await import('./shieldPicture');
    save(join(outDir, FOLDER, 'shield.png'), shieldPicture());
  },
};

/** Nobody holds a rock in the hand. */
const exactness = { places: 256, colors: 1024 };
const packs = placeNames.map((name) => packStep(name, [`scenes/${name}`], () => [name], exactness));

export const steps: BuildStep[] = [...skies, ...places, ...packs, contentsStep([...modelPacks, ...placeNames]), shield];
