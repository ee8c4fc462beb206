import { buttons } from './GameUI/buttons';
import { emoji, lifted, view } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { ORANGE, WHITE } from './kit/palette';
import { arrow, at, block, circle, glass, path, planet, rect, sign, strewnStars } from './kit/shapes';

/** A ruin, as its visitors find it. */
const ruin = (number: number) =>
  picture(
    254,
    254,
    `<clipPath id="view"><rect x="8" y="8" width="238" height="238" rx="34"/></clipPath>` +
      `<g clip-path="url(#view)">${view(`ruins${number}`, 0, 0, 254, 254)}</g>` +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="#10172e" stroke-opacity=".5" stroke-width="10"') +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="v(#ffffff,#a9c8ff)" stroke-width="5"'),
  );

export const pictures: Pictures = {
  map_bg: picture(
    1334,
    750,
    rect(0, 0, 1334, 750, 0, 'fill="v(#0b1136,#1b1a58@.5,#0c1238)"') +
      `<g filter="blur(46)"><ellipse cx="330" cy="520" rx="430" ry="130" fill="#6a3fd0" fill-opacity=".5" transform="rotate(-18 330 520)"/><ellipse cx="880" cy="260" rx="460" ry="120" fill="#2d7be0" fill-opacity=".45" transform="rotate(-18 880 260)"/><ellipse cx="640" cy="400" rx="300" ry="60" fill="#ff7ab8" fill-opacity=".3" transform="rotate(-18 640 400)"/></g>` +
      strewnStars(260, 1334, 750) +
      [150, 300, 460]
        .map((r) =>
          circle(
            667,
            1050,
            r * 1.9,
            'fill="none" stroke="#8fb4ff" stroke-opacity=".16" stroke-width="2" stroke-dasharray="3 12"',
          ),
        )
        .join(''),
  ),
  map_ui_1: picture(
    400,
    400,
    circle(200, 200, 196, 'fill="r(#ffe08a@.55/0,#ffc23c@.78/.5,#ffb02e/0)"') +
      circle(200, 200, 152, 'fill="none" stroke="v(#fff3b8,#ff9b1e)" stroke-width="7" stroke-dasharray="70 16"'),
  ),
  map_ui_2: picture(300, 300, planet(150, 150, 104, { tones: ['#8b95ad', '#5c6680', '#30374e'], spots: 9 })),
  map_ui_3: picture(
    300,
    300,
    planet(150, 150, 104, { tones: ['#ffffff', '#b9c6e4', '#7d8cb8'], spots: 11 }) +
      path(
        'M96 118Q150 84 204 116',
        'fill="none" stroke="#ffffff" stroke-opacity=".5" stroke-width="7" stroke-linecap="round"',
      ),
  ),
  map_ui_4: picture(
    420,
    420,
    planet(210, 210, 150, { tones: ['#8ff0c0', '#2f9be8', '#1a4fa8'], spots: 12 }) +
      lifted(emoji('house-with-garden', 210, 200, 150), 6),
  ),
  map_ui_player: picture(
    128,
    150,
    `<g filter="drop(0,4,4,#050a1e,.5)">${path('M64 146L40 112A58 58 0 1 1 88 112Z', 'fill="v(#ffd873,#ff8f1c)" stroke="#ffffff" stroke-width="5" stroke-linejoin="round"')}</g>${circle(64, 60, 47, 'fill="#1b2549"')}`,
  ),
  map_icon_1: picture(96, 96, lifted(emoji('locked', 48, 46, 84), 3)),
  map_icon_2: picture(96, 96, lifted(emoji('rocket', 48, 46, 84), 3)),
  map_bt_X: buttons.backpack_bt_X,
  map1_3: picture(128, 128, lifted(emoji('classical-building', 64, 62, 104, { filter: 'tint(#d9c8ff)' }), 4)),
  ui_yij_bg: picture(254, 254, glass(0, 0, 254, 254, 40, 0.95)),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((number) => [`ui_yij_${number}`, ruin(number)])),
  route: picture(60, 60, at(30, 30, sign(arrow(42), ORANGE, 2.5))),
  map_plate: picture(230, 64, block(0, 0, 230, 64, 22, WHITE), 24, 30, 28, 30),
};
