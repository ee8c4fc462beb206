import { letters } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { circle, line, rect } from './kit/shapes';

/** The frame around outside pictures. */
export const pictures: Pictures = {
  Board: picture(64, 64, rect(0, 0, 64, 64, 0, 'fill="#0e1530"'), 16),
  'ad-close': picture(
    40,
    40,
    circle(20, 20, 18, 'fill="#10172e" fill-opacity=".8" stroke="#ffffff" stroke-width="2.5"') +
      line('M13 13L27 27M27 13L13 27', '#ffffff', 4),
  ),
  'ad-text': picture(
    66,
    40,
    rect(1, 1, 64, 38, 8, 'fill="#10172e" fill-opacity=".72" stroke="#ffffff" stroke-opacity=".5" stroke-width="2"') +
      letters('广告', 33, 20, 22, '#ffffff'),
  ),
};
