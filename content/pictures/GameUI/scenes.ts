import { emoji, glyph, lifted } from '../kit/icons';
import { letters } from '../kit/lettering';
import { type Pictures, picture } from '../kit/Picture';
import { BLUE, GREEN, ORANGE, RED, WHITE } from '../kit/palette';
import { arrow, at, circle, glass, hollow, path, rect, sign, star } from '../kit/shapes';

const planet = (x: number, y: number, r: number, light: string, dark: string) =>
  `<g filter="drop(0,0,8,${light},.6)">${circle(x, y, r, `fill="d(${light},${dark})"`)}</g>`;

const worn = (name: string) =>
  picture(92, 92, hollow(0, 0, 92, 92, 18, 0.9) + glyph(name, 46, 46, 60, '#8fa9de', { opacity: 0.5 }));

/** Pictures of the guide, of rewards and of what happened. */
export const scenes: Pictures = {
  // The guide's hand
  shou: picture(100, 100, lifted(emoji('backhand-index-pointing-up-light', 52, 50, 88, { turn: -24 }), 3)),
  shou3: picture(
    100,
    100,
    circle(50, 50, 42, 'fill="#ffffff" fill-opacity=".14" stroke="#ffffff" stroke-width="5"') +
      circle(50, 50, 28, 'fill="none" stroke="#ffffff" stroke-opacity=".6" stroke-width="4"'),
  ),
  quan: picture(
    186,
    186,
    circle(93, 93, 86, 'fill="none" stroke="#8a4208" stroke-opacity=".5" stroke-width="11"') +
      circle(93, 93, 86, 'fill="none" stroke="v(#fff0a8,#ff9b1e)" stroke-width="7" stroke-dasharray="28 12"'),
  ),
  ui_jt: picture(
    220,
    70,
    `<g filter="drop(0,2,3,#050a1e,.5)">${path('M14 35H176', 'stroke="h(#ffb02e/.1,#ffb02e)" stroke-width="18" stroke-linecap="round"')}${path('M150 9L204 35L150 61', 'fill="none" stroke="#ffb02e" stroke-width="18" stroke-linecap="round" stroke-linejoin="round"')}</g>`,
  ),
  ui_xsyd_2: picture(80, 80, `<g filter="drop(0,3,3,#050a1e,.5)">${at(40, 40, sign(arrow(60), ORANGE, 3))}</g>`),
  ui_jiantou: picture(64, 64, at(32, 32, sign(arrow(46), BLUE, 2.5))),
  ui_xsyd_r: picture(
    360,
    500,
    `<g filter="drop(0,8,8,#050a1e,.4)">${emoji('woman-astronaut-light', 180, 262, 470)}</g>`,
  ),
  ui_new_22: picture(
    240,
    300,
    `<g filter="drop(0,6,6,#050a1e,.4)">${emoji('woman-astronaut-light', 120, 160, 270)}</g>`,
  ),
  ...Object.fromEntries(
    Array.from({ length: 10 }, (_, step) => [
      `ui_jiantou_${step + 1}`,
      picture(
        44,
        44,
        path(
          'M13 8L31 22L13 36',
          `fill="none" stroke="#10172e" stroke-opacity=".55" stroke-width="14" stroke-linecap="round" stroke-linejoin="round"`,
        ) +
          path(
            'M13 8L31 22L13 36',
            `fill="none" stroke="hsl(${200 - step * 18}, 95%, 62%)" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"`,
          ),
      ),
    ]),
  ),
  ui_ipad_1: picture(
    870,
    600,
    `${path('M44 0H826Q870 0 870 44V556Q870 600 826 600H44Q0 600 0 556V44Q0 0 44 0ZM44 30Q30 30 30 44V556Q30 570 44 570H826Q840 570 840 556V44Q840 30 826 30Z', 'fill="v(#46598f,#1b2549)" fill-rule="evenodd" stroke="#0b1128" stroke-width="3"')}${rect(9, 9, 852, 582, 36, 'fill="none" stroke="v(#dbe7ff/.8,#8fb4ff/.2)" stroke-width="2.5"')}${circle(15, 300, 6, 'fill="#8fb4ff"')}`,
  ),
  ui_ipad_2: picture(
    853,
    600,
    rect(20, 24, 813, 552, 18, 'fill="v(#182560,#0b1234)"') +
      Array.from({ length: 13 }, (_, line) =>
        rect(30 + line * 66, 30, 1.2, 540, 0, 'fill="#6f97ee" fill-opacity=".2"'),
      ).join('') +
      Array.from({ length: 9 }, (_, line) =>
        rect(26, 38 + line * 66, 800, 1.2, 0, 'fill="#6f97ee" fill-opacity=".2"'),
      ).join('') +
      Array.from({ length: 60 }, (_, star) =>
        circle(
          40 + ((star * 337) % 770),
          40 + ((star * 211) % 515),
          0.9 + (star % 4) * 0.45,
          `fill="#ffffff" fill-opacity="${0.35 + (star % 5) * 0.12}"`,
        ),
      ).join('') +
      planet(170, 430, 54, '#8fd0ff', '#2a4fa8') +
      planet(450, 250, 36, '#ffc08a', '#a8432a') +
      planet(700, 130, 62, '#c7a0ff', '#5a2aa8') +
      `<ellipse cx="700" cy="130" rx="104" ry="22" fill="none" stroke="#e6d2ff" stroke-opacity=".75" stroke-width="6" transform="rotate(-18 700 130)"/>`,
  ),

  // Slots of what is worn
  role_1: worn('astronaut-helmet'),
  role_2: worn('armor-vest'),
  role_3: worn('trousers'),
  role_4: worn('jet-pack'),
  role_5: worn('boots'),
  role_6: worn('grapple'),
  '12': picture(70, 70, glyph('grapple', 35, 35, 54, '#8fa9de', { opacity: 0.6 })),

  // Chests, mail and shop
  ui_renwu_2: picture(80, 80, lifted(emoji('package', 40, 39, 70), 2)),
  ui_renwu_3: picture(
    80,
    80,
    lifted(emoji('package', 40, 39, 70, { filter: 'fade(.15)' }), 2) +
      lifted(emoji('check-mark-button', 60, 60, 30), 1),
  ),
  ui_youjian_3: picture(64, 56, lifted(emoji('love-letter', 32, 27, 54), 2)),
  ui_youjian_5: picture(64, 56, lifted(emoji('envelope', 32, 27, 54, { filter: 'fade(.3)' }), 2)),
  ui_shangcheng_3: picture(150, 150, lifted(emoji('wrapped-gift', 75, 74, 128), 4)),
  ui_shangcheng_4: picture(64, 64, lifted(emoji('glowing-star', 32, 31, 56), 2)),
  ui_shangcheng_5: picture(64, 64, lifted(emoji('crossed-swords', 32, 31, 54), 2)),
  ui_shangcheng_6: picture(64, 64, lifted(emoji('compass', 32, 31, 54), 2)),
  ui_czlhe_1: picture(
    360,
    280,
    circle(180, 140, 136, 'fill="r(#fff3c4/.95,#ffdc7a@.5/.4,#ffdc7a/0)"') +
      lifted(emoji('wrapped-gift', 180, 148, 220, { filter: 'hue(255)' }), 6) +
      emoji('sparkles', 290, 60, 80) +
      emoji('coin', 70, 220, 64) +
      emoji('gem-stone', 292, 226, 66),
  ),

  // The merchant
  ui_new_12: picture(
    270,
    300,
    glass(0, 0, 270, 300, 26, 0.9) + circle(135, 130, 112, 'fill="r(#ffd87a/.6,#8a5cff@.6/.25,#8a5cff/0)"'),
  ),
  ui_new_13: picture(240, 270, `<g filter="drop(0,5,5,#050a1e,.45)">${emoji('man-mage-light', 120, 140, 236)}</g>`),

  // After a raid
  ui_bz_3: picture(
    300,
    240,
    circle(150, 120, 116, 'fill="r(#d9ffb0/.9,#a6ee6a@.55/.35,#a6ee6a/0)"') +
      lifted(emoji('shield', 150, 122, 190), 6) +
      at(150, 112, path(star(5, 44, 21, 7), 'fill="v(#fff3ae,#ffab1f)" stroke="#8a4208" stroke-width="4"')),
  ),
  ui_bz_4: picture(
    300,
    240,
    circle(150, 120, 116, 'fill="r(#ffc0a0/.9,#ff7a4a@.55/.35,#ff7a4a/0)"') +
      lifted(emoji('derelict-house', 140, 128, 176), 6) +
      emoji('fire', 226, 152, 96) +
      emoji('collision', 76, 70, 84),
  ),
  ui_fuhuo1: picture(130, 110, lifted(emoji('backhand-index-pointing-left-light', 65, 54, 108), 3)),

  // Ways to play
  mode_ui_03: picture(
    440,
    420,
    rect(2, 2, 436, 416, 38, 'fill="v(#2a56b8,#4a2f9e@.55,#1a1748)" stroke="#cfe0ff" stroke-width="4"') +
      Array.from({ length: 44 }, (_, star) =>
        circle(
          24 + ((star * 137) % 392),
          20 + ((star * 89) % 250),
          1 + (star % 3) * 0.6,
          'fill="#ffffff" fill-opacity=".75"',
        ),
      ).join('') +
      planet(338, 86, 44, '#ffcf9a', '#c4553a') +
      `<ellipse cx="338" cy="86" rx="74" ry="15" fill="none" stroke="#ffe8c4" stroke-opacity=".85" stroke-width="5" transform="rotate(-20 338 86)"/>` +
      path('M2 330Q120 268 240 316T438 296V380Q438 418 400 418H40Q2 418 2 380Z', 'fill="v(#7e63d8,#33296e)"') +
      lifted(emoji('man-astronaut-light', 168, 226, 190), 5) +
      lifted(emoji('axe', 300, 262, 92, { turn: 14 }), 4) +
      lifted(emoji('alien-monster', 372, 214, 70), 4) +
      lifted(emoji('wood', 62, 318, 84), 4) +
      lifted(emoji('rock', 344, 346, 80), 4),
  ),
  mode_ui_04: picture(
    440,
    420,
    rect(2, 2, 436, 416, 38, 'fill="v(#35b6d8,#3f7fe0@.5,#223a92)" stroke="#cfe0ff" stroke-width="4"') +
      Array.from({ length: 30 }, (_, star) =>
        circle(
          24 + ((star * 151) % 392),
          20 + ((star * 97) % 200),
          1 + (star % 3) * 0.6,
          'fill="#ffffff" fill-opacity=".8"',
        ),
      ).join('') +
      path('M2 336Q140 288 250 330T438 312V380Q438 418 400 418H40Q2 418 2 380Z', 'fill="v(#8fe0a0,#2f8f72)"') +
      lifted(emoji('castle', 216, 214, 214), 6) +
      lifted(emoji('brick', 90, 324, 96), 4) +
      lifted(emoji('hammer-and-wrench', 350, 300, 104), 4) +
      emoji('sparkles', 340, 92, 80),
  ),

  // Illustrations of the survival guide
  help_fall: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#2a3f8e,#141a44)"') +
      path('M2 108H150V136H2Z', 'fill="v(#c9d6ea,#7f92b8)"') +
      lifted(emoji('man-running-light', 146, 74, 76, { mirrored: true }), 2) +
      at(196, 120, sign(arrow(52), RED, 2.5), 1, 90),
  ),
  help_oxygen: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#2a3f8e,#141a44)"') +
      lifted(emoji('astronaut-light', 86, 96, 120), 3) +
      emoji('bubbles', 182, 74, 84),
  ),
  help_food: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#2a3f8e,#141a44)"') +
      lifted(emoji('tired-face', 78, 92, 92), 3) +
      lifted(emoji('roasted-sweet-potato', 176, 96, 88), 3),
  ),
  help_monster: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#8e2a4a,#2a1238)"') +
      lifted(emoji('alien-monster', 166, 86, 92), 3) +
      lifted(emoji('crossed-swords', 76, 98, 88), 3),
  ),
  help_dig: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#8e6a2a,#2e1e14)"') +
      lifted(emoji('rock', 158, 112, 100, { filter: 'tint(#ffb27a)' }), 3) +
      lifted(emoji('pick', 88, 76, 96), 3),
  ),
  help_chest: picture(
    240,
    180,
    rect(2, 2, 236, 176, 20, 'fill="v(#2a8e72,#123238)"') +
      circle(120, 92, 84, 'fill="r(#fff3c4/.9,#ffdc7a@.5/.3,#ffdc7a/0)"') +
      lifted(emoji('package', 120, 100, 104), 3),
  ),
  arrow_green: picture(56, 56, at(28, 28, sign(arrow(40), GREEN, 2.5))),
  number_back: picture(44, 44, circle(22, 22, 20, 'fill="v(#ffe08a,#ff9d1e)" stroke="#8a4208" stroke-width="3"')),
  missing: picture(128, 128, hollow(4, 4, 120, 120, 22) + letters('?', 64, 64, 72, WHITE.face)),
};
