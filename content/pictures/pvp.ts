/*
 * Draws badges, chests, cards and tags from the shared paints and gathers them in one record when
 * the module loads. A paint's place in its list is its level, which decides both how rich the
 * drawing gets and the number in its name. The chests' names and their size of 240 by 206 are
 * relied on in icon_ui.ts, which shows closed ones at half scale.
 */
import { emoji, lifted } from './kit/icons';
import { logo } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { BLUE, GREEN, GREY, ORANGE, type Paint, PURPLE, RED } from './kit/palette';
import { at, circle, line, path, rect, rounded, star } from './kit/shapes';

/**
 * The order counts: the index is the level and the key adds 1, so S at index 4 becomes score_5.
 */
const grades: [string, Paint][] = [
  ['D', GREY],
  ['C', GREEN],
  ['B', BLUE],
  ['A', PURPLE],
  ['S', ORANGE],
];

/**
 * The star gains two points per level, from 8 for D to 16 for S, and only level 4 gets the glow
 * behind it.
 */
const badge = (letter: string, paint: Paint, level: number) =>
  picture(
    220,
    220,
    (level > 3 ? circle(110, 110, 108, `fill="r(${paint.light}/.9,${paint.light}@.6/.4,${paint.light}/0)"`) : '') +
      `<g filter="drop(0,5,5,#050a1e,.5)">${at(110, 108, path(star(8 + level * 2, 98, 82, 8), `fill="v(${paint.light},${paint.deep})" stroke="${paint.rim}" stroke-width="6"`))}</g>` +
      circle(110, 108, 66, `fill="v(${paint.rim},${paint.deep})" stroke="${paint.light}" stroke-width="5"`) +
      logo(letter, 110, 106, 104, paint),
  );

/** A chest that grows richer with the grade. */
function chest(paint: Paint, level: number, open: boolean): string {
  // Levels 0 and 1 get the dull metal, 2 and 3 the pale one, 4 gold. The higher limit is tested
  // first because 4 passes both.
  const metal = level > 3 ? '#ffd25c' : level > 1 ? '#dfe8f5' : '#a9b4c6';
  // Holds no fill, so each shape using it brings its own.
  const rim = 'stroke="#1a1430" stroke-width="5" stroke-linejoin="round"';
  // On the closed lid the outline is drawn again without a fill, since the metal bands cover parts
  // of the first one.
  const lid = open
    ? path('M30 100L40 30Q42 14 62 14H178Q198 14 200 30L210 100Z', `fill="v(${paint.deep},${paint.rim})" ${rim}`) +
      path('M46 96L54 34Q56 26 66 26H174Q184 26 186 34L194 96Z', 'fill="v(#3a2240,#1a1028)"')
    : path(
        'M30 98V78Q30 34 74 34H166Q210 34 210 78V98Z',
        `fill="v(${paint.light},${paint.face}@.5,${paint.deep})" ${rim}`,
      ) +
      path('M72 36V98M168 36V98', `stroke="${metal}" stroke-width="15"`) +
      path('M30 98V78Q30 34 74 34H166Q210 34 210 78V98Z', `fill="none" ${rim}`);
  // Coins and gem reach below y 98, where the body, drawn later, hides their lower parts as if
  // they lay inside.
  const shine = open
    ? circle(120, 74, 84, 'fill="r(#fffbe0/.95,#ffe27a@.45/.55,#ffe27a/0)"') +
      lifted(emoji('coin', 80, 80, 54), 2) +
      lifted(emoji('gem-stone', 124, 66, 66), 2) +
      lifted(emoji('coin', 166, 82, 48), 2)
    : '';
  // The strip from y 95 to 110 comes after the body and its bands to cover the seam, and the lock
  // comes after the strip.
  return (
    `<ellipse cx="120" cy="190" rx="100" ry="14" fill="#050a1e" fill-opacity=".35"/>${lid}${shine}` +
    path(
      rounded(
        [
          [30, 98],
          [210, 98],
          [202, 188],
          [38, 188],
        ],
        14,
      ),
      `fill="v(${paint.face},${paint.deep})" ${rim}`,
    ) +
    path('M70 100L74 186M170 100L166 186', `stroke="${metal}" stroke-width="15"`) +
    rect(30, 95, 180, 15, 5, `fill="${metal}" ${rim}`) +
    rect(102, 92, 36, 42, 9, `fill="v(#fff0b0,#f0a52a)" ${rim}`) +
    circle(120, 109, 6, 'fill="#3a1c08"') +
    line('M120 110V122', '#3a1c08', 5)
  );
}

/**
 * Same order of paints as in grades, kept in step by hand.
 */
const chests = [GREY, GREEN, BLUE, PURPLE, ORANGE];

const opponent = (paint: Paint) =>
  picture(
    300,
    440,
    rect(
      3,
      3,
      294,
      434,
      30,
      `fill="v(${paint.face},${paint.deep}@.34,#1c2650@.62,#141c3a)" stroke="${paint.light}" stroke-width="5"`,
    ) + rect(9, 9, 282, 422, 25, 'fill="none" stroke="#ffffff" stroke-opacity=".3" stroke-width="2"'),
  );
/**
 * The text centres on 78, midway between the left edge at 4 and the notch at 152. Its size is
 * fixed, so longer text would spill over.
 */
const times = (text: string, paint: Paint) =>
  picture(
    170,
    64,
    path(
      rounded(
        [
          [4, 4],
          [166, 4],
          [152, 32],
          [166, 60],
          [4, 60],
        ],
        8,
      ),
      `fill="v(${paint.light},${paint.face})" stroke="${paint.rim}" stroke-width="4"`,
    ) + logo(text, 78, 32, 28, paint),
  );

/** Rifts: grades of a raid, its chests and the opponents' cards. */
export const pictures: Pictures = {
  ...Object.fromEntries(grades.map(([letter, paint], level) => [`score_${level + 1}`, badge(letter, paint, level)])),
  ...Object.fromEntries(
    chests.flatMap((paint, level) => [
      [`box${level + 1}_1`, picture(240, 206, chest(paint, level, false))],
      [`box${level + 1}_2`, picture(240, 206, chest(paint, level, true))],
    ]),
  ),
  ui_sklx_2: opponent(RED),
  ui_sklx_3: opponent(BLUE),
  ui_sklx_4: opponent(GREEN),
  ui_sklx_6: times('积分 x1.5', RED),
  ui_sklx_7: times('积分 x0.7', GREEN),
};
