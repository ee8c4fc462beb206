/*
 * Draws the surfaces that windows are made of: faces, rows, item cells, fields, speech bubbles and
 * small marks. Larger pieces are layered from the back, for example a glass plate with paper inset
 * by 13 on every side, so the glass remains as a border. The numbers after the markup go to
 * picture and belong to the drawn size, so corners and those numbers should be changed together.
 * In guide_spot the even-odd rule cuts a rounded hole into a dark sheet that reaches 80 units past
 * the picture, which keeps the sheet's blurred outer edge out of sight; only the hole looks soft.
 */
import { emoji, glyph } from '../kit/icons';
import { letters } from '../kit/lettering';
import { type Pictures, picture } from '../kit/Picture';
import { CREAM, GOLD_LINE, NIGHT, PURPLE, RED, WHITE } from '../kit/palette';
import { at, block, circle, glass, hollow, line, paper, path, rect, rounded, star } from '../kit/shapes';

/**
 * Gives back markup, not a picture, and its measures are fixed for 120 by 96, so callers have to
 * wrap it in exactly that size. The rim is 2 wide and centred on a line one unit in, so it fills
 * the outermost 2 units without being cut off. The white line inside covers units 2 to 4 and so
 * touches the rim without overlapping it. Its radius is 14 against 16 because it lies 2 units
 * further in, which keeps the two corners parallel. The white fades downwards to 0.2, like light
 * from above.
 */
const row = (top: string, bottom: string, rim: string) =>
  rect(1, 1, 118, 94, 16, `fill="v(${top},${bottom})" stroke="${rim}" stroke-width="2"`) +
  rect(3, 3, 114, 90, 14, 'fill="none" stroke="v(#ffffff,#ffffff/.2)" stroke-width="2"');

/**
 * A coloured frame for a picture of 96 by 96, returned as markup. Both strokes follow the same
 * rectangle: the dark one is 6 wide and covers units 0 to 6, the coloured one is 4 wide and covers
 * 1 to 5, so one unit of dark stays visible on each side. Drawn the other way round, the dark
 * stroke would lie over the colour. The inside is only tinted, from 0.12 at the top to 0.34 at the
 * bottom, so what lies beneath shows through. The second colour gets opacity suffixes here and
 * must be a plain colour, not a gradient.
 */
const quality = (from: string, to: string) =>
  rect(3, 3, 90, 90, 16, `fill="v(${to}/.12,${to}/.34)" stroke="${NIGHT}" stroke-opacity=".5" stroke-width="6"`) +
  rect(3, 3, 90, 90, 16, `fill="none" stroke="v(${from},${to})" stroke-width="4"`);

/** Windows, rows, cells and fields. */
export const windows: Pictures = {
  // Behind windows
  bj2: picture(64, 64, rect(0, 0, 64, 64, 0, 'fill="#070b1c" fill-opacity=".74"'), 20),

  // A small window, a large one with a dark head, and a dark one
  backpack_ui_17: picture(775, 446, glass(0, 0, 775, 446, 36, 0.96) + paper(13, 13, 749, 420, 26), 60),
  make_frame_1: picture(
    1100,
    680,
    glass(0, 0, 1100, 680, 40, 0.97) +
      rect(40, 76, 1020, 2, 1, 'fill="h(#8fb4ff/0,#8fb4ff/.7,#8fb4ff/0)"') +
      paper(16, 86, 1068, 578, 28),
    120,
    60,
    60,
    60,
  ),
  ui_kuang_1: picture(120, 120, glass(0, 0, 120, 120, 24, 1), 40),
  ui_kuang_2: picture(80, 80, hollow(0, 0, 80, 80, 16, 0.62), 24),
  mode_frame: picture(
    1334,
    750,
    rect(0, 0, 1334, 750, 0, 'fill="v(#16224e/.72,#0a1130@.35/.5,#0a1130@.7/.55,#131c44/.9)"') +
      rect(0, 100, 1334, 3, 0, 'fill="h(#8fb4ff/0,#cfe0ff/.9,#8fb4ff/0)"') +
      rect(0, 640, 1334, 3, 0, 'fill="h(#8fb4ff/0,#cfe0ff/.9,#8fb4ff/0)"'),
  ),
  ui_new_23: picture(
    64,
    430,
    rect(0, 0, 64, 430, 0, 'fill="v(#1d2b60/.2,#22336c@.12/.94,#141c40@.88/.94,#141c40/.2)"') +
      rect(0, 22, 64, 4, 0, `fill="${GOLD_LINE}"`) +
      rect(0, 404, 64, 4, 0, `fill="${GOLD_LINE}"`),
    40,
    0,
    40,
    0,
  ),

  // Inner faces
  panel_light: picture(80, 80, paper(0, 0, 80, 80, 18), 26),
  panel_dark: picture(80, 80, glass(0, 0, 80, 80, 18), 26),
  backpack_ui_10: picture(120, 96, row('#ffffff', '#eef4fb', '#b4c5dc'), 24),
  chat_own: picture(120, 96, row('#f4ffe9', '#def5cb', '#a5cc85'), 24),
  ui_youjian_1: picture(120, 96, row('#ffffff', '#eef4fb', '#b4c5dc'), 24),
  ui_youjian_2: picture(120, 96, row('#d4deeb', '#c3cfdf', '#a2b3ca'), 24),
  row_select: picture(
    120,
    96,
    rect(3, 3, 114, 90, 16, 'fill="#ffb02e" fill-opacity=".12" stroke="v(#ffd678,#ff9b1e)" stroke-width="5"'),
    26,
  ),

  // Cells of items
  backpack_ui_11: picture(140, 140, hollow(0, 0, 140, 140, 24, 0.82), 34),
  backpack_ui_9: picture(
    92,
    92,
    hollow(0, 0, 92, 92, 18, 0.9) + rect(4, 4, 84, 84, 14, 'fill="r(#6f97ee/.55,#6f97ee/0)"'),
    24,
  ),
  battle_ui_03: picture(
    60,
    60,
    rect(3, 3, 54, 54, 13, `fill="none" stroke="${NIGHT}" stroke-opacity=".45" stroke-width="6"`) +
      rect(3, 3, 54, 54, 13, 'fill="none" stroke="v(#fff2b8,#ffa928)" stroke-width="4"'),
    15,
  ),
  kuang1: picture(96, 96, quality(PURPLE.light, PURPLE.face), 24),
  kuang2: picture(96, 96, quality('#fff0a8', '#ffae1f'), 24),
  kuang3: picture(96, 96, quality('#ffb9a8', RED.face), 24),
  cell_locked: picture(92, 92, hollow(0, 0, 92, 92, 18, 0.4) + glyph('padlock', 46, 46, 44, '#8fa6d2'), 24),
  /** For an item without a row in the tables. */
  missing: picture(128, 128, hollow(4, 4, 120, 120, 22) + letters('?', 64, 64, 72, WHITE.face)),
  /** Spreads over what a probe is looking for. */
  wave: picture(128, 128, circle(64, 64, 59, 'fill="#8ff4ff" fill-opacity=".12" stroke="#8ff4ff" stroke-width="5"')),
  cell_cover: picture(92, 92, rect(0, 0, 92, 92, 18, 'fill="#0a1026" fill-opacity=".66"'), 24),
  sold_out: picture(
    160,
    48,
    rect(0, 6, 160, 36, 4, 'fill="h(#c1262f/0,#c1262f@.2/.95,#c1262f@.8/.95,#c1262f/0)"') +
      letters('售罄', 80, 24, 26, '#ffffff'),
  ),

  // Fields, plates and strips
  battle_bt_common_03: picture(64, 64, glass(0, 0, 64, 64, 18, 0.82), 24),
  field: picture(64, 64, hollow(0, 0, 64, 64, 14, 0.78), 22),
  tip: picture(
    750,
    75,
    rect(0, 2, 750, 71, 0, 'fill="h(#0c1332/0,#0c1332@.2/.88,#0c1332@.8/.88,#0c1332/0)"') +
      rect(40, 2, 670, 2.5, 0, 'fill="h(#ffd566/0,#ffd566,#ffd566/0)"') +
      rect(40, 70.5, 670, 2.5, 0, 'fill="h(#ffd566/0,#ffd566,#ffd566/0)"'),
  ),
  soltlbg: picture(221, 42, rect(0, 0, 221, 42, 21, 'fill="h(#0c1332/0,#0c1332@.22/.84,#0c1332@.78/.84,#0c1332/0)"')),
  heiyiny: picture(306, 35, rect(0, 0, 306, 35, 0, 'fill="h(#0a1026/0,#0a1026@.2/.78,#0a1026@.8/.78,#0a1026/0)"')),
  ui_get_4: picture(
    500,
    70,
    block(0, 4, 500, 62, 20, CREAM) +
      at(30, 35, path(star(4, 14, 5, 2), 'fill="#ffae2b"')) +
      at(470, 35, path(star(4, 14, 5, 2), 'fill="#ffae2b"')),
  ),
  ui_get_3: picture(
    450,
    12,
    rect(0, 5, 450, 2.5, 1, 'fill="h(#8da2c0/0,#8da2c0,#8da2c0/0)"') +
      at(225, 6, path(star(4, 7, 4, 1), 'fill="#ff9f2b"')),
  ),
  ui_get_2: picture(180, 16, line('M3 10Q50 3 92 8T177 6', '#f04a35', 6)),
  ui_get_1: picture(
    170,
    170,
    at(
      85,
      85,
      `<g opacity=".94">${circle(0, 0, 74, 'fill="#fff4ef" fill-opacity=".82" stroke="#ec3d2d" stroke-width="8"')}${circle(0, 0, 60, 'fill="none" stroke="#ec3d2d" stroke-width="3" stroke-dasharray="7 5"')}${letters('完成', 0, 0, 50, '#ec3d2d')}</g>`,
      1,
      -14,
    ),
  ),

  // Speech
  guide_spot: picture(
    132,
    132,
    at(
      0,
      0,
      `<g filter="blur(6)">${path('M-80 -80H212V212H-80ZM46 20Q20 20 20 46V86Q20 112 46 112H86Q112 112 112 86V46Q112 20 86 20Z', 'fill="#000000" fill-rule="evenodd"')}</g>`,
      1,
    ),
    56,
  ),
  ui_xsyd_1: picture(520, 240, glass(0, 0, 520, 240, 34, 0.95) + paper(9, 9, 502, 222, 26), 40),
  ui_new_26: picture(
    360,
    170,
    `<g filter="drop(0,4,4,#050a1e,.45)">${path(
      `${rounded(
        [
          [4, 4],
          [356, 4],
          [356, 134],
          [4, 134],
        ],
        30,
      )}M150 130L196 130L168 164Z`,
      'fill="#ffffff" stroke="#31456f" stroke-width="4" stroke-linejoin="round"',
    )}</g>` +
      path(
        `${rounded(
          [
            [6, 6],
            [354, 6],
            [354, 132],
            [6, 132],
          ],
          28,
        )}M153 130L192 130L168 160Z`,
        'fill="v(#ffffff,#e6eef9)"',
      ),
  ),

  // Windows' small parts
  ui_renwu_1: picture(
    84,
    84,
    circle(42, 42, 39, `fill="v(#ffe08a,#ff9d1e)" stroke="#8a4208" stroke-width="4"`) +
      circle(42, 42, 30, 'fill="v(#26366a,#141c3a)" stroke="#ffffff" stroke-opacity=".6" stroke-width="2"'),
  ),
  levelImg: picture(
    48,
    48,
    `<g filter="drop(0,1.5,1.2,#050a1e,.6)">${at(24, 23, path(star(6, 23, 18, 6), `fill="v(#ffe08a,#ff8f1c)" stroke="#8a4208" stroke-width="2.5"`))}</g>${circle(24, 23, 13.5, 'fill="#2a1a3c" fill-opacity=".55"')}`,
  ),
  dot: picture(
    28,
    28,
    circle(14, 14, 12, 'fill="#ffffff"') +
      circle(14, 14, 9.5, 'fill="v(#ff7a68,#e8261f)"') +
      `<ellipse cx="14" cy="10" rx="5" ry="2.6" fill="#ffffff" fill-opacity=".6"/>`,
  ),
  check_box: picture(
    84,
    96,
    rect(2, 4, 80, 40, 20, 'fill="v(#58b830,#8be04a)" stroke="#2c6a18" stroke-width="3"') +
      circle(62, 24, 17, 'fill="v(#ffffff,#d5e0ee)" stroke="#2c6a18" stroke-width="2.5"') +
      rect(2, 52, 80, 40, 20, 'fill="v(#7b889d,#a9b5c6)" stroke="#465268" stroke-width="3"') +
      circle(22, 72, 17, 'fill="v(#ffffff,#d5e0ee)" stroke="#465268" stroke-width="2.5"'),
  ),
  bingo: picture(
    72,
    60,
    line('M10 32L28 49L62 11', '#1f5c14', 17) + line('M10 32L28 49L62 11', 'v(#c6f77c,#5fc62c)', 10),
  ),
  rays: picture(
    600,
    600,
    at(
      300,
      300,
      Array.from(
        { length: 12 },
        (_, ray) =>
          `<g transform="rotate(${ray * 30})">${path('M0 0L-46 -290L46 -290Z', 'fill="v(#ffe9a0/0,#ffe08a@.6/.28,#ffd25c/.5)"')}</g>`,
      ).join(''),
    ) + circle(300, 300, 220, 'fill="r(#fff3c4/.9,#ffdc7a@.5/.35,#ffdc7a/0)"'),
  ),
  shadow: picture(220, 60, `<ellipse cx="110" cy="30" rx="108" ry="28" fill="r(#050a1e/.6,#050a1e@.5/.4,#050a1e/0)"/>`),
  star_full: picture(
    48,
    48,
    at(24, 25, path(star(5, 21, 10, 4), 'fill="v(#fff0a0,#ffac1e)" stroke="#9a5208" stroke-width="3"')),
  ),
  star_empty: picture(
    48,
    48,
    at(24, 25, path(star(5, 21, 10, 4), 'fill="#24305a" fill-opacity=".8" stroke="#8fa6d2" stroke-width="2.5"')),
  ),

  // Empty lists
  ui_youjian_4: picture(
    220,
    190,
    `<ellipse cx="110" cy="168" rx="86" ry="14" fill="#1b2648" fill-opacity=".16"/>` +
      emoji('robot', 110, 92, 140, { filter: 'fade(.7)' }) +
      letters('z', 176, 52, 34, WHITE.face, '#5b6f92') +
      letters('z', 200, 26, 24, WHITE.face, '#5b6f92'),
  ),
};
