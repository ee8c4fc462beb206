import { buttons } from './GameUI/buttons';
import { emoji, lifted } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { ORANGE, WHITE } from './kit/palette';
import { arrow, at, block, circle, glass, path, planet, rect, sign } from './kit/shapes';

const scatter = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, star) =>
    circle(
      (star * 7919) % width,
      (star * 104729) % height,
      0.7 + (star % 5) * 0.35,
      `fill="#ffffff" fill-opacity="${0.3 + (star % 4) * 0.17}"`,
    ),
  ).join('');

/** A ruin: a round view of its ground, sky and what makes it known. */
const ruin = (sky: string, ground: string, art: string) =>
  picture(
    254,
    254,
    `<clipPath id="view"><rect x="8" y="8" width="238" height="238" rx="34"/></clipPath>` +
      `<g clip-path="url(#view)">${rect(0, 0, 254, 254, 0, `fill="v(${sky})"`)}<g transform="scale(1 .7)">${scatter(26, 254, 254)}</g>` +
      `${path('M0 176Q60 148 128 170T254 160V254H0Z', `fill="v(${ground})"`)}${art}</g>` +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="#10172e" stroke-opacity=".5" stroke-width="10"') +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="v(#ffffff,#a9c8ff)" stroke-width="5"'),
  );

export const pictures: Pictures = {
  map_bg: picture(
    1334,
    750,
    rect(0, 0, 1334, 750, 0, 'fill="v(#0b1136,#1b1a58@.5,#0c1238)"') +
      `<g filter="blur(46)"><ellipse cx="330" cy="520" rx="430" ry="130" fill="#6a3fd0" fill-opacity=".5" transform="rotate(-18 330 520)"/><ellipse cx="880" cy="260" rx="460" ry="120" fill="#2d7be0" fill-opacity=".45" transform="rotate(-18 880 260)"/><ellipse cx="640" cy="400" rx="300" ry="60" fill="#ff7ab8" fill-opacity=".3" transform="rotate(-18 640 400)"/></g>` +
      scatter(260, 1334, 750) +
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
  ui_yij_1: ruin(
    '#3a2468,#d0607a',
    '#b8683e,#5a2c2e',
    lifted(emoji('rock', 126, 160, 150, { filter: 'tint(#ff9f70)' }), 4) +
      lifted(emoji('rock', 206, 190, 74, { filter: 'tint(#e07a5a)' }), 3) +
      lifted(emoji('rock', 48, 196, 64, { filter: 'tint(#e07a5a)' }), 3),
  ),
  ui_yij_2: ruin(
    '#1c4f9e,#8fe6ff',
    '#e8fbff,#7cc4ee',
    lifted(emoji('snow-capped-mountain', 126, 140, 160), 4) +
      lifted(emoji('ice', 56, 196, 62), 3) +
      emoji('snowflake', 202, 74, 52),
  ),
  ui_yij_3: ruin(
    '#22201e,#7a5a2c',
    '#5c4326,#241a14',
    lifted(emoji('hole', 126, 176, 190, { filter: 'tint(#b08a5c)' }), 2) +
      lifted(emoji('gem-stone', 190, 176, 60), 3) +
      lifted(emoji('hammer-and-pick', 116, 116, 118), 4),
  ),
  ui_yij_4: ruin(
    '#123a44,#4fd0a0',
    '#3f8f58,#153a34',
    lifted(emoji('evergreen-tree', 84, 128, 136), 4) +
      lifted(emoji('deciduous-tree', 168, 140, 130), 4) +
      lifted(emoji('brown-mushroom', 124, 202, 60), 3),
  ),
  ui_yij_5: ruin(
    '#15184a,#6a5ad0',
    '#8f86c8,#38346a',
    lifted(emoji('classical-building', 126, 140, 156, { filter: 'tint(#cdbcff)' }), 4) + emoji('sparkles', 202, 66, 50),
  ),
  ui_yij_6: ruin(
    '#3a0f3c,#f0488c',
    '#7a2a5c,#2c0f34',
    lifted(emoji('alien-monster', 126, 128, 130), 4) +
      lifted(emoji('nest-with-eggs', 64, 200, 72, { filter: 'hue(250)' }), 3) +
      lifted(emoji('skull', 198, 196, 54), 3),
  ),
  route: picture(60, 60, at(30, 30, sign(arrow(42), ORANGE, 2.5))),
  map_plate: picture(230, 64, block(0, 0, 230, 64, 22, WHITE), 24, 30, 28, 30),
};
