import type { Shape } from './Shape';

let areMade = true;

/** Makes a shape for far away: without the cut edges that only show from nearby, which are most of its triangles. */
export function withoutBevels(make: () => Shape): Shape {
  areMade = false;
  try {
    return make();
  } finally {
    areMade = true;
  }
}

/** How wide a cut edge is that should be as wide as this. */
export const bevelled = (width: number) => (areMade ? width : 0);
