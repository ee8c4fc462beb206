import type { BuildStep } from '../pipeline/BuildStep';
import { SIDE_NAMES } from './sky/paintSky';
import { skies } from './sky/skies';
import { writeSide } from './sky/writeSky';

export const steps: BuildStep[] = Object.entries(skies).flatMap(([name, recipe]) =>
  SIDE_NAMES.map((face, side) => ({
    name: `sky/${name}_${face}`,
    inputs: ['content/scenes/sky'],
    run: (outDir) => writeSide(outDir, name, recipe, side),
  })),
);
