import { type Pictures, picture } from './kit/Picture';
import { path, rect } from './kit/shapes';

/** The player's eyelids. Their rims, 150 high, keep their shape. */
export const pictures: Pictures = {
  eyes: picture(
    1334,
    300,
    rect(0, 0, 1334, 152, 0, 'fill="#000000"') +
      path('M0 150H1334V200Q667 330 0 200Z', 'fill="v(#000000,#000000@.72,#000000/0)"'),
    140,
    0,
    150,
    0,
  ),
  eyes1: picture(
    1334,
    300,
    rect(0, 148, 1334, 152, 0, 'fill="#000000"') +
      path('M0 150H1334V100Q667 -30 0 100Z', 'fill="v(#000000/0,#000000@.28,#000000)"'),
    150,
    0,
    140,
    0,
  ),
};
