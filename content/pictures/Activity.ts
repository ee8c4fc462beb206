import { emoji, lifted } from './kit/icons';
import { letters, title } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { ORANGE } from './kit/palette';
import { circle, path, rect } from './kit/shapes';

/** The new year's festival. */
export const pictures: Pictures = {
  libao: picture(
    128,
    128,
    lifted(emoji('red-envelope', 46, 54, 82, { turn: -10 }), 3) + lifted(emoji('wrapped-gift', 78, 76, 88), 3),
  ),
  ui_xc_4: picture(
    84,
    40,
    path(
      'M2 4H82L70 20L82 36H2Z',
      'fill="v(#ff8a68,#e0302a)" stroke="#ffe0a0" stroke-width="3" stroke-linejoin="round"',
    ) + letters('每日', 36, 20, 22, '#ffffff'),
  ),
  title: title('新春活动', ORANGE, 52),
  banner: picture(
    900,
    160,
    rect(2, 2, 896, 156, 28, 'fill="h(#b5161f,#ee3f2c@.5,#b5161f)" stroke="#ffd27a" stroke-width="4"') +
      [90, 810]
        .map(
          (x) =>
            circle(x, 80, 90, 'fill="r(#ffe9a0/.6,#ffe9a0/0)"') + lifted(emoji('red-paper-lantern', x, 78, 120), 4),
        )
        .join('') +
      [240, 660].map((x) => emoji('fireworks', x, 78, 92, { opacity: 0.9 })).join(''),
  ),
};
