import type { SkyRecipe } from '../SkyRecipe';
import { SUN } from '../sun';

/** A swarm of comets flies past under a silver haze. */
export const sky: SkyRecipe = {
  size: 768,
  seed: 102,
  ground: [
    [0.03, 0.05, 0.1],
    [0.09, 0.13, 0.2],
    [0.03, 0.05, 0.09],
  ],
  gas: [
    [0.12, 0.18, 0.26],
    [0.22, 0.31, 0.4],
    [0.44, 0.5, 0.55],
    [0.84, 0.78, 0.66],
  ],
  cover: 0.46,
  axis: [0.5, 1, 0.3],
  stars: 1,
  sun: SUN,
  sunTone: [1, 0.95, 0.85],
  planets: [],
  comets: [
    { at: [0.2, 0.2, 0.95], length: 75, width: 2.6, tone: [0.95, 0.97, 1] },
    { at: [0.75, 0.26, 0.58], length: 48, width: 1.3, tone: [1, 0.93, 0.78] },
    { at: [-0.55, 0.12, 0.83], length: 34, width: 0.8, tone: [0.85, 0.95, 1] },
    { at: [0.95, 0.17, -0.2], length: 55, width: 1.8, tone: [0.85, 0.96, 1] },
    { at: [0.35, 0.24, -0.88], length: 40, width: 1.5, tone: [1, 0.95, 0.85] },
    { at: [-0.2, 0.34, -0.9], length: 60, width: 1, tone: [0.9, 0.96, 1] },
    { at: [-0.78, 0.2, -0.55], length: 58, width: 2, tone: [0.92, 0.97, 1] },
    { at: [-0.98, 0.16, 0.1], length: 44, width: 1.2, tone: [1, 0.92, 0.8] },
    { at: [0.5, 0.06, 0.86], length: 26, width: 0.6, tone: [1, 1, 1] },
  ],
};
