/*
 * Draws the pressable parts of the interface as SVG markup and collects them in a table keyed by
 * picture name. Small helpers turn a size, a paint or a state into a finished picture, and the
 * rest is written out in the table, which is built once when the module loads. Markup is plain
 * string joining, so what comes later lies on top. Outlines rely on that: a wide stroke goes first
 * and a narrower one over it, as in shareImg, where 11 under 5 leaves 3 units of white on each
 * side. Gradients such as v(...) are just text within the attributes.
 */
import { emoji, lifted } from '../kit/icons';
import { type Picture, type Pictures, picture, stacked } from '../kit/Picture';
import { BLUE, CREAM, GREY, ORANGE, type Paint, RED, WHITE } from '../kit/palette';
import { at, block, circle, line, path, rect } from '../kit/shapes';

/**
 * The corner radius is 36% of the height but stops at 24: a height of 56 gives 20.16, 64 gives
 * 23.04, and 71 would give 25.56 and so gets 24. The last four numbers don't follow the size, so
 * every button has the same ones. The down flag only reaches block; entries with two states pass
 * the raised button to stacked first and the other one second, both of the same size.
 */
const button = (width: number, height: number, paint: Paint, down = false): Picture =>
  picture(width, height, block(0, 0, width, height, Math.min(24, height * 0.36), paint, down), 26, 30, 28, 30);

/**
 * The arms of the cross and their strokes grow with the size, while the rim keeps fixed widths, so
 * a much smaller cross would look heavier at its edge.
 */
const cross = (size: number) => {
  // Distance of the arm ends from the picture's edges. At size 64 it is about 22.08, so the arms
  // run from there to about 41.92 and stay well inside the disc.
  const far = size * 0.345;
  // Both diagonals share one path: the second M lifts the pen, so no stroke joins them. The string
  // is used twice below, which keeps the shadow and the white cross in the same shape.
  const d = `M${far} ${far}L${size - far} ${size - far}M${size - far} ${far}L${far} ${size - far}`;
  // At size 64 the disc has a radius of 29, and half of its 4 wide rim takes it to 31, one unit
  // short of the edge. The drop filter covers the disc alone. The cross gets its own shadow, the
  // same path in dark red, 2 units lower, half opaque and slightly wider (9.6 against 8.32), and
  // it has to come before the white one.
  return picture(
    size,
    size,
    `<g filter="drop(0,2,2,#050a1e,.5)">${circle(size / 2, size / 2, size / 2 - 3, 'fill="v(#ff9a84,#f4503c@.5,#d8352b)" stroke="#ffffff" stroke-width="4"')}</g>` +
      at(0, 2, line(d, '#8a1a1c', size * 0.15, 0.5)) +
      line(d, '#ffffff', size * 0.13),
  );
};

/** A tab at the left edge of a window; the chosen one joins the window's face. */
const tab = (chosen: boolean): Picture =>
  picture(
    116,
    78,
    chosen
      ? path('M24 2H116V76H24Q2 76 2 54V24Q2 2 24 2Z', 'fill="v(#ffffff,#e9f0f9)" stroke="#ffa62b" stroke-width="3"') +
          rect(12, 20, 6, 38, 3, 'fill="v(#ffc65a,#ff8f1c)"')
      : path('M28 5H114V73H28Q8 73 8 53V25Q8 5 28 5Z', 'fill="v(#f0ead9,#d5cdba)" stroke="#2b3a68" stroke-width="3"') +
          path('M30 9H112', 'stroke="#ffffff" stroke-opacity=".8" stroke-width="2"'),
    28,
    10,
    28,
    28,
  );

const recorder = (live: boolean) =>
  picture(
    76,
    76,
    circle(38, 38, 36, 'fill="v(#2c3f74/.85,#141c3a/.85)" stroke="#dbe7ff" stroke-opacity=".85" stroke-width="2.6"') +
      (live
        ? rect(25, 20, 26, 26, 6, 'fill="v(#ff8a78,#ee2f25)"')
        : circle(38, 33, 14, 'fill="v(#ff8a78,#ee2f25)" stroke="#ffffff" stroke-width="3"')),
  );

/** What is pressed, and the marks on it. */
export const buttons: Pictures = {
  mode_bt_01: button(200, 71, ORANGE),
  mode_bt_02: button(200, 71, BLUE),
  backpack_bt_1: button(140, 56, WHITE),
  backpack_bt_40: button(140, 56, CREAM),
  button_red: button(140, 56, RED),
  button_grey: button(140, 56, GREY),
  button_orange_2: stacked(button(200, 71, ORANGE), button(200, 71, ORANGE, true)),
  button_blue_2: stacked(button(200, 71, BLUE), button(200, 71, BLUE, true)),
  category: stacked(button(160, 64, WHITE), button(160, 64, ORANGE)),
  backpack_bt_X: cross(64),
  backpack_bt_tab1: tab(true),
  backpack_bt_tab2: tab(false),
  bt_lp_1: recorder(false),
  bt_lp_2: recorder(true),

  // What a press costs or does
  mode_icon_01: picture(
    52,
    44,
    `<g filter="drop(0,2,1.5,#5a2606,.45)">${rect(3, 4, 46, 34, 9, 'fill="v(#ff7f6a,#e23428)" stroke="#ffffff" stroke-width="3.5"')}</g>` +
      path('M21 13.5L35 21L21 28.5Z', 'fill="#ffffff" stroke="#ffffff" stroke-width="4" stroke-linejoin="round"'),
  ),
  shareImg: picture(
    51,
    57,
    `<g filter="drop(0,2,1.5,#0a2a12,.45)">${line('M13 28L37 14M13 28L37 43', '#ffffff', 11)}${[
      [13, 28],
      [37, 14],
      [37, 43],
    ]
      .map(([x, y]) => circle(x, y, 11.5, 'fill="#ffffff"'))
      .join('')}</g>` +
      line('M13 28L37 14M13 28L37 43', '#35b04a', 5) +
      [
        [13, 28],
        [37, 14],
        [37, 43],
      ]
        .map(([x, y]) => circle(x, y, 8, 'fill="v(#7be071,#2ba23f)"'))
        .join(''),
  ),
  battle_icon_03: picture(48, 48, lifted(emoji('coin', 24, 23, 44), 1.5)),
  // Its rim keeps it apart from orange buttons.
  dajinbi: picture(128, 128, lifted(circle(64, 62, 52.5, 'fill="#a85408"') + emoji('coin', 64, 62, 112))),
  plus: picture(
    34,
    34,
    circle(17, 17, 15, 'fill="v(#b6f07a,#4fb52b)" stroke="#ffffff" stroke-width="2.5"') +
      line('M17 9V25M9 17H25', '#ffffff', 5),
  ),
  ui_new_4: picture(
    44,
    44,
    circle(18, 14, 8.5, 'fill="v(#6db6f6,#2a78cc)" stroke="#ffffff" stroke-width="2"') +
      path('M4 38Q4 25 18 25Q27 25 30 31V38Z', 'fill="v(#6db6f6,#2a78cc)" stroke="#ffffff" stroke-width="2"') +
      line('M34 18V32M27 25H41', '#ffffff', 9) +
      line('M34 18V32M27 25H41', '#49b02b', 5),
  ),
  pencil: picture(40, 40, lifted(emoji('pencil', 20, 20, 34), 1)),
  dice: picture(56, 56, lifted(emoji('game-die', 28, 27, 48), 2)),
  ui_icon_shiz: picture(
    32,
    32,
    circle(16, 16, 14.5, 'fill="v(#ffffff,#d9e5f4)" stroke="#f08a1d" stroke-width="3"') +
      line('M16 8.5V16L21 19.5', '#3d4546', 3.2),
  ),
  ui_icon_X: picture(
    78,
    78,
    line('M16 16L62 62M62 16L16 62', '#7a1518', 17) + line('M16 16L62 62M62 16L16 62', 'v(#ff8874,#e62e25)', 10),
  ),
  refresh: picture(
    48,
    48,
    line('M38 17A16 16 0 1 0 40 27', '#3d4546', 6) +
      path('M41 5V20H26Z', 'fill="#3d4546" stroke="#3d4546" stroke-width="3" stroke-linejoin="round"'),
  ),
};
