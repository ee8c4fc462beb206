import { type Pictures, picture } from './kit/Picture';
import { path } from './kit/shapes';

const STEPS = 24;
/** How far the dark of a lid fades, in pixels. */
const SOFT = 44;

/** A soft rim in thin layers: a blur would let light in at the picture's outer edges too. */
function lid(outline: (shift: number) => string): string {
  const cover = (step: number) => {
    const share = step / STEPS;
    return share * share * (3 - 2 * share);
  };
  return Array.from({ length: STEPS }, (_, step) => {
    const opacity = (cover(step + 1) - cover(step)) / (1 - cover(step));
    return path(outline(SOFT * (0.5 - (step + 0.5) / STEPS)), `fill="#000000" fill-opacity="${opacity}"`);
  }).join('');
}

/** The player's eyelids, which part in the middle first. Their rims, 150 high, keep their shape. */
export const pictures: Pictures = {
  eyes: picture(
    1334,
    300,
    lid((shift) => `M-60 -60H1394V${256 + shift}Q667 ${96 + shift} -60 ${256 + shift}Z`),
    140,
    0,
    150,
    0,
  ),
  eyes1: picture(
    1334,
    300,
    lid((shift) => `M-60 360H1394V${44 - shift}Q667 ${204 - shift} -60 ${44 - shift}Z`),
    150,
    0,
    140,
    0,
  ),
};
