/*
 * Lists the build steps for the font and for all pictures. Renders of models and views come as
 * lists of their own, each picture folder gets a step, and a last one joins the atlases. Steps are
 * tied together by the names in `needs`, so renaming one means changing those too.
 */
import { modelSteps } from '../models/steps';
import type { BuildStep } from '../pipeline/BuildStep';
import { firstLetters, gameLetters } from '../pipeline/font/gameLetters';
import { folders, packedFolders } from './folders';
import { renderSteps } from './renders';
import { viewSteps } from './views/viewSteps';
import { picturesOfWayIn } from './wayIn';

export const steps: BuildStep[] = [
  {
    name: 'font',
    inputs: ['content/pipeline/font/buildFont.ts'],
    text: () => `${gameLetters()} ${firstLetters()}`,
    run: async (outDir) => {
      const { buildFont } = await import('../pipeline/font/buildFont');
      await buildFont(outDir, gameLetters(), firstLetters());
    },
  },
  ...renderSteps(modelSteps),
  ...viewSteps,
  ...Object.entries(folders).map(
    ([folder, { module, shows }]): BuildStep => ({
      name: `pictures/${folder}`,
      inputs: [`content/pictures/${module}`, 'content/pictures/build.ts'],
      // Spread into an array, so that the JSON spells out the entries of any iterable.
      text: () => JSON.stringify([...picturesOfWayIn(folder)]),
      needs: shows,
      run: async (outDir, builtDir) => {
        const { buildFolder } = await import('./build');
        await buildFolder(folder, picturesOfWayIn(folder), outDir, builtDir);
      },
    }),
  ),
  {
    name: 'pictures/atlases',
    inputs: ['content/pictures/build.ts'],
    needs: packedFolders.map((folder) => `pictures/${folder}`),
    // Runs on what the packed folders left behind, hence the need for each of their steps.
    run: async (outDir, builtDir) => {
      const { joinAtlases } = await import('./build');
      joinAtlases(outDir, builtDir);
    },
  },
];
