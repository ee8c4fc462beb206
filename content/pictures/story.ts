import { type Pictures, picture } from './kit/Picture';
import { path } from './kit/shapes';

/** The player's eyelids. Their rims, 150 high, keep their shape. */
export const pictures: Pictures = {
  eyes: picture(
    1334,
    300,
    path('M-60 -60H1394V176Q667 336 -60 176Z', 'fill="#000000" filter="blur(12)"'),
    140,
    0,
    150,
    0,
  ),
  eyes1: picture(
    1334,
    300,
    path('M-60 360H1394V124Q667 -36 -60 124Z', 'fill="#000000" filter="blur(12)"'),
    150,
    0,
    140,
    0,
  ),
};
