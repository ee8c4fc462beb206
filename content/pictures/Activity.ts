import { emoji, lifted, view } from './kit/icons';
import { letters, title } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { GOLD_LINE, NIGHT, ORANGE, RED } from './kit/palette';
import { block, path, rect, within } from './kit/shapes';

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
  /** Red lacquer around warm paper. */
  frame: picture(
    400,
    300,
    rect(
      1,
      1,
      398,
      298,
      38,
      `fill="v(#e8402f,#b81f24@.5,#7c1018)" stroke="${NIGHT}" stroke-opacity=".6" stroke-width="2"`,
    ) +
      rect(5, 5, 390, 290, 34, `fill="none" stroke="${GOLD_LINE}" stroke-width="3"`) +
      rect(17, 17, 366, 266, 24, 'fill="v(#fffdf7,#fff4e2@.5,#fbe2c2)"') +
      rect(18.5, 18.5, 363, 263, 23, 'fill="none" stroke="v(#ffffff,#ffffff/.4)" stroke-width="3"'),
    60,
  ),
  /** What lies on it. */
  card: picture(
    80,
    80,
    rect(1, 1, 78, 78, 18, 'fill="v(#fffdf6,#ffedcf)" stroke="v(#f3c877,#dd9a44)" stroke-width="2"') +
      rect(3, 3, 74, 74, 16, 'fill="none" stroke="v(#ffffff,#ffffff/.2)" stroke-width="2"'),
    26,
  ),
  card_dark: picture(80, 80, rect(0, 0, 80, 80, 18, 'fill="v(#a8541c,#7c3410)"'), 26),
  tab: picture(200, 71, block(0, 0, 200, 71, 24, RED), 26, 30, 28, 30),
  /** Hangs from the top of the screen. */
  lantern: picture(
    110,
    190,
    path('M55 0V100', `stroke="${GOLD_LINE}" stroke-width="4"`) + lifted(emoji('red-paper-lantern', 55, 134, 108), 4),
  ),
  beast: picture(
    520,
    430,
    within(6, 6, 508, 418, 30, view('beast', 0, 0, 520, 430)) +
      rect(6, 6, 508, 418, 30, `fill="none" stroke="${NIGHT}" stroke-opacity=".5" stroke-width="9"`) +
      rect(6, 6, 508, 418, 30, `fill="none" stroke="${GOLD_LINE}" stroke-width="5"`),
  ),
};
