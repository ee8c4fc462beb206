/*
 * Turns each view into a build step that paints it and saves a PNG. Its models and its place
 * become needs: `ruins1` waits for `models/monsters/brutes` and `scenes/Ruins1`.
 */
import type { BuildStep } from '../../pipeline/BuildStep';
import { saveRender } from '../saveRender';
import { views } from '.';

/** Each view leans on its own module, not on the others. */
export const viewSteps = Object.entries(views).flatMap(([module, ofModule]) =>
  Object.entries(ofModule).map(
    ([name, view]): BuildStep => ({
      name: `views/${name}`,
      inputs: [`content/pictures/views/${module}.ts`, 'content/pictures/views/takeView.ts'],
      needs: [...view.models.map((family) => `models/${family}`), ...(view.place ? [`scenes/${view.place}`] : [])],
      // Loaded only when a step runs; hence takeView.ts is named among the inputs.
      run: async (outDir, builtDir) => {
        const { takeView } = await import('./takeView');
        saveRender(outDir, name, (await takeView(view, builtDir)).toBuffer('image/png'));
      },
    }),
  ),
);
