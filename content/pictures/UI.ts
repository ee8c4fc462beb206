import { type Pictures, picture } from './kit/Picture';
import { at, circle, path, star } from './kit/shapes';

const point = (colour: string) => picture(32, 32, circle(16, 16, 15, `fill="r(#ffffff,${colour}@.4/.8,${colour}/0)"`));

/** Sparks of the burst that greets a victory. */
export const pictures: Pictures = {
  p_peach1: point('#ff9a7a'),
  p_point1: point('#ffd34a'),
  p_point2: point('#6fd8ff'),
  p_star1: picture(48, 48, at(24, 25, path(star(5, 21, 9, 3), 'fill="v(#fffbd8,#ffc23c)"'))),
};
