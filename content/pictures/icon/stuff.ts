/*
 * Builds the drawings of item icons as strings of SVG elements, mostly laid out around (64, 64).
 * Materials arrive as a light, middle and dark tone, so one shape serves many of them by
 * recolouring. The small helpers make single shapes, and the exported functions join them back to
 * front: whatever comes later in a string covers what came before, so the order of the parts is
 * part of the drawing. No state is kept, and equal arguments give equal strings. Fills such as
 * "v(...)" or "tint(...)" are shorthand passed on as text, and size and borders are left to the
 * caller.
 */
import { emoji, type IconLook } from '../kit/icons';
import { letters } from '../kit/lettering';
import { at, circle, isoBlock, line, path, rect, rounded, type Tones } from '../kit/shapes';

export type { Tones } from '../kit/shapes';

/**
 * A changeable pair, because rounded() takes [number, number][] and TypeScript would refuse a
 * readonly tuple there.
 */
type Point = [number, number];
/**
 * Joins show only where a path has a stroke, so this matters for the zigzag in truss, which is 9
 * wide. Shapes from face have no stroke and get their soft corners from rounded() instead.
 */
const RIM = 'stroke-linejoin="round"';
/**
 * Fills a closed outline; the path closes itself, so the first point must not be repeated at the
 * end. Each corner is cut `r` units along both of its edges and bridged by a curve that bends
 * towards the corner. In the light face of bar, the edge from (10, -22) to (34, -12) is 26 long,
 * so with r = 3 the curve ends 3/26 of the way along, at (12.77, -20.85). An edge shorter than `r`
 * is used whole. The fill lands inside double quotes and must not contain any.
 */
const face = (points: Point[], fill: string, r = 3) => path(rounded(points, r), `fill="${fill}" ${RIM}`);

/** A soft light behind what shines by itself. */
export const glow = (colour: string, r = 58) =>
  circle(64, 64, r, `fill="r(${colour}/.85,${colour}@.5/.35,${colour}/0)"`);

/**
 * One crystal made of two faces that meet in a bent ridge: a light one on the left and a shaded
 * one on the right. `x` is its middle, while `top` and `bottom` are heights that grow downwards.
 * Both point lists contain the same three ridge points, so a change to one of them has to be made
 * in both, or the faces come apart or overlap. The crystal function draws two tilted prisms first
 * and the upright one last, which hides where their feet meet.
 */
const prism = (x: number, top: number, bottom: number, width: number, [light, middle, dark]: Tones) => {
  // `w` is half the width, and `tip` is how far the left shoulder lies below the point. Both
  // follow the width alone, so a taller prism grows in its shaft and not in its tip. For x = 64,
  // top = 12 and width = 38, w is 19 and tip is 23.56, which puts the left shoulder at (45, 35.56)
  // and the bend of the ridge at y 40.27. `bottom` has to lie well below that bend, or the faces
  // fold over themselves.
  const [w, tip] = [width / 2, width * 0.62];
  // The outer lower corners end 5 and 7 above `bottom`, so the foot comes to a blunt point at the
  // ridge. The white streak comes last because it lies on the light face. It starts 5 below the
  // left shoulder and stops at 60% of the height: from y 40.56 to 74.4 for a prism from 12 to 116.
  // On a very short, wide prism the end would lie above the start.
  return (
    face(
      [
        [x - w, top + tip],
        [x - w * 0.1, top],
        [x + w * 0.1, top + tip * 1.2],
        [x + w * 0.05, bottom],
        [x - w * 0.85, bottom - 5],
      ],
      light,
      2,
    ) +
    face(
      [
        [x - w * 0.1, top],
        [x + w, top + tip * 0.8],
        [x + w * 0.85, bottom - 7],
        [x + w * 0.05, bottom],
        [x + w * 0.1, top + tip * 1.2],
      ],
      `v(${middle},${dark})`,
      2,
    ) +
    path(
      `M${x - w * 0.55} ${top + tip + 5}L${x - w * 0.5} ${top + (bottom - top) * 0.6}`,
      'stroke="#ffffff" stroke-opacity=".75" stroke-width="4" stroke-linecap="round"',
    )
  );
};

/** Crystals grown together. */
export const crystal = (tones: Tones, shining = true) =>
  (shining ? glow(tones[1]) : '') +
  `<g transform="rotate(-24 64 110)">${prism(56, 46, 112, 27, tones)}</g><g transform="rotate(25 64 110)">${prism(74, 40, 112, 29, tones)}</g>${prism(64, 12, 116, 38, tones)}`;

/** Rock with lumps of something better in it. */
export const ore = (tones: Tones, rock = '#a9adbd') =>
  emoji('rock', 64, 64, 112, { filter: `tint(${rock})` }) +
  (
    [
      [44, 44, 15],
      [78, 58, 19],
      [50, 84, 17],
      [88, 92, 12],
      [66, 30, 9],
    ] as const
  )
    .map(([x, y, r]) =>
      face(
        [
          [x - r, y],
          [x - r * 0.3, y - r],
          [x + r * 0.8, y - r * 0.6],
          [x + r, y + r * 0.4],
          [x, y + r],
        ],
        `d(${tones[0]},${tones[1]}@.45,${tones[2]})`,
        4,
      ),
    )
    .join('');

/** A bar of cast metal, drawn around its middle. */
const bar = (x: number, y: number, [light, middle, dark]: Tones) =>
  `<g transform="translate(${x} ${y})">${face(
    [
      [-42, -2],
      [10, -22],
      [34, -12],
      [-18, 10],
    ],
    light,
  )}${face(
    [
      [-42, -2],
      [-18, 10],
      [-22, 32],
      [-50, 18],
    ],
    middle,
  )}${face(
    [
      [-18, 10],
      [34, -12],
      [44, 6],
      [-22, 32],
    ],
    `h(${middle},${dark})`,
  )}${line('M-32 -2L8 -17', '#ffffff', 4, 0.8)}</g>`;

/**
 * Only a `count` of exactly 1 gives the single, enlarged bar; any other number, even 0 or 2, gives
 * the same pile of three, so this is a choice of look and not a number of bars. In the pile the
 * two lower bars come first, so that the upper one at y 44 rests over them. The scale of 1.18
 * stretches the single bar, which reaches from -50 to 44 around its middle, to about x 7 to 118.
 */
export const ingot = (tones: Tones, count = 1) =>
  count === 1
    ? `<g transform="translate(66 62) scale(1.18)">${bar(0, 0, tones)}</g>`
    : bar(44, 76, tones) + bar(84, 88, tones) + bar(66, 44, tones);

/** A block, `height` of its width high, with marks on its upper face. */
export const slab = (tones: Tones, height = 0.5, marks = '') => at(64, 64, isoBlock(tones, 54, height, marks));

/** Boards on top of each other. */
export const planks = (tones: Tones, band = '') =>
  [88, 66, 44]
    .map((y, index) => {
      // The heights run from 88 to 44, which is from the lowest board to the top one, since y
      // grows downwards. Each board therefore covers part of the one below it; reversing the list
      // would turn the stack inside out.
      const [light, middle, dark] = tones;
      // Shifts the boards by turns, to -4, 4 and -4, so the middle one sticks out by 8 against its
      // neighbours and the pile looks laid by hand.
      const x = index % 2 ? 4 : -4;
      // The points describe the top board, so 44 is taken off and the three boards move down by
      // 44, 22 and 0. A board is 14 thick and the step is 22, which leaves a strip of the lower
      // board's light face in view. The lowest corner ends at 76 + 44 = 120. A band, if given,
      // runs across the upper face to the front edge near (74, 51) and then 14 down, the thickness
      // of the board. An empty `band` leaves it out.
      return (
        `<g transform="translate(${x} ${y - 44})">${face(
          [
            [14, 46],
            [80, 22],
            [114, 36],
            [48, 62],
          ],
          light,
        )}${face(
          [
            [14, 46],
            [48, 62],
            [48, 76],
            [14, 60],
          ],
          middle,
        )}${face(
          [
            [48, 62],
            [114, 36],
            [114, 50],
            [48, 76],
          ],
          `h(${middle},${dark})`,
        )}` +
        `${line('M30 46L84 27M44 53L98 33', middle, 2.5)}${band ? path('M40 36L74 51V65', `fill="none" stroke="${band}" stroke-width="9"`) : ''}</g>`
      );
    })
    .join('');

/** A heap of something loose. */
export const heap = ([light, middle, dark]: Tones) =>
  path(
    'M10 104Q22 88 34 74Q48 36 66 34Q82 36 94 70Q108 88 118 104Q92 114 64 114T10 104Z',
    `fill="v(${light},${middle}@.5,${dark})"`,
  ) +
  line('M38 82Q50 48 66 44', '#ffffff', 5, 0.45) +
  Array.from({ length: 26 }, (_, grain) =>
    circle(
      26 + ((grain * 37) % 78),
      66 + ((grain * 53) % 42),
      1.4 + (grain % 3) * 0.8,
      `fill="${grain % 2 ? light : dark}" fill-opacity=".8"`,
    ),
  ).join('');

/** A tin with a label of its own colour and a mark on it. */
export const tin = (colour: string, mark = '') =>
  path('M26 30V98Q26 114 64 114T102 98V30Z', 'fill="h(#8d99ad,#eef3fa@.3,#b9c4d6@.65,#6f7b90)"') +
  path('M26 46V88Q26 103 64 103T102 88V46Q102 60 64 60T26 46Z', `fill="${colour}"`) +
  path(
    'M26 46V88Q26 103 64 103T102 88V46Q102 60 64 60T26 46Z',
    'fill="h(#000000/.3,#ffffff@.3/.3,#000000@.75/.1,#000000/.38)"',
  ) +
  '<ellipse cx="64" cy="30" rx="38" ry="15" fill="v(#f6f9fd,#a9b5c8)"/><ellipse cx="64" cy="31" rx="29" ry="10" fill="v(#8793a8,#cbd5e3)"/>' +
  mark;

/** Cloth on a roll. */
export const cloth = ([light, middle, dark]: Tones) =>
  path(
    'M22 34H92Q104 34 104 50V108Q104 116 94 114L30 106Q22 105 22 96Z',
    `fill="v(${middle},${light}@.4,${middle}@.75,${dark})"`,
  ) +
  line('M40 48V104M60 48V108M82 48V112', dark, 5, 0.4) +
  rect(14, 18, 98, 32, 16, `fill="v(${light},${middle}@.5,${dark})"`) +
  `<ellipse cx="104" cy="34" rx="10" ry="16" fill="${dark}"/><ellipse cx="104" cy="34" rx="5.5" ry="9" fill="${light}"/>` +
  line('M26 26H88', '#ffffff', 4, 0.6);

/** A plate of armour with its rivets. */
export const plate = ([light, middle, dark]: Tones) =>
  `<g transform="rotate(-10 64 64)">${face(
    [
      [22, 22],
      [106, 22],
      [112, 64],
      [106, 106],
      [22, 106],
      [16, 64],
    ],
    dark,
    10,
  )}${face(
    [
      [24, 20],
      [104, 20],
      [110, 60],
      [104, 100],
      [24, 100],
      [18, 60],
    ],
    `d(${light},${middle}@.5,${dark})`,
    10,
  )}` +
  `${path('M38 34L90 34L82 86L38 86Z', `fill="d(#ffffff/.45,#ffffff/.05)"`)}${(
    [
      [32, 30],
      [96, 30],
      [32, 90],
      [96, 90],
    ] as const
  )
    .map(([x, y]) => circle(x, y, 5.5, `fill="${dark}"`) + circle(x - 1, y - 1.4, 3.6, `fill="${light}"`))
    .join('')}</g>`;

/** A girder of struts. */
export const truss = ([light, middle, dark]: Tones) =>
  `<g transform="rotate(-32 64 64)">${path('M12 44L38 84L64 44L90 84L116 44', `fill="none" stroke="${dark}" stroke-width="9" ${RIM}`)}${[44, 84].map((y) => rect(4, y - 8, 120, 16, 5, `fill="v(${light},${middle}@.5,${dark})"`)).join('')}${[12, 64, 116].map((x) => circle(x, 44, 5, `fill="${light}"`)).join('')}${[38, 90].map((x) => circle(x, 84, 5, `fill="${light}"`)).join('')}</g>`;

/** Something powerful held in a frame. */
export const core = ([light, middle, dark]: Tones, mark = '') =>
  glow(middle, 62) +
  circle(64, 64, 44, `fill="v(#dfe8f5,#8796b0@.5,#4b5874)"`) +
  circle(64, 64, 33, `fill="r(#ffffff,${light}@.35,${middle}@.75,${dark})"`) +
  [0, 90, 180, 270]
    .map(
      (turn) => `<g transform="rotate(${turn + 45} 64 64)">${rect(53, 10, 22, 22, 6, 'fill="v(#f4f8fd,#7d8ca8)"')}</g>`,
    )
    .join('') +
  mark;

/** A little bag of seeds with its crop on it. */
export const seeds = (crop: string, colour: string, look: IconLook = {}) =>
  path(
    'M28 34Q24 30 30 22L98 22Q104 30 100 34L106 104Q106 114 96 114H32Q22 114 22 104Z',
    `fill="v(#fff4da,#f0dcb0@.6,#cfae72)"`,
  ) +
  rect(27, 22, 74, 16, 5, `fill="${colour}"`) +
  path('M34 30H94', 'stroke="#ffffff" stroke-opacity=".7" stroke-width="3" stroke-dasharray="6 5"') +
  circle(64, 76, 30, 'fill="#ffffff" fill-opacity=".75"') +
  emoji(crop, 64, 76, 48, look);

/** A written page; its mark tells which story it belongs to. */
export const leaf = (number: number, mark: string, paper: Tones, look: IconLook = {}) =>
  `<g transform="rotate(-7 64 64)">${path('M26 12H86L106 32V112Q106 118 100 118H26Q20 118 20 112V18Q20 12 26 12Z', `fill="v(${paper[0]},${paper[1]})" stroke="${paper[2]}" stroke-width="3"`)}${path('M86 12V32H106Z', `fill="${paper[2]}"`)}` +
  `${line('M32 82H94M32 94H94M32 106H66', paper[2], 4.5, 0.6)}${emoji(mark, 57, 48, 50, look)}${letters(String(number), 90, 106, 22, paper[2], '#ffffff', 4)}</g>`;

/** How many come at once. */
export const count = (number: number) =>
  rect(64, 90, 62, 34, 12, 'fill="v(#ffe08a,#ff9d1e)" stroke="#ffffff" stroke-width="4"') +
  letters(`x${number}`, 95, 106, 23, '#4a2208');

/** A cube full of light. */
export const lightCube = ([light, middle, dark]: Tones) =>
  glow(middle, 64) +
  slab([light, middle, dark], 1, '') +
  circle(64, 64, 18, `fill="r(#ffffff,${light}@.5/.7,${light}/0)"`);

/** A bottle's worth of something, with what it does. */
export const tube = (filter: string, mark = '') => emoji('test-tube', 62, 64, 112, { filter }) + mark;

/** A helmet of a material, with its visor. */
export const helmet = ([light, middle, dark]: Tones, visor: string) =>
  path('M56 14Q64 2 72 14L70 30H58Z', `fill="${middle}"`) +
  path(
    'M16 74Q10 18 64 16Q118 18 112 74L106 100Q104 110 92 110H36Q24 110 22 100Z',
    `fill="v(${light},${middle}@.5,${dark})"`,
  ) +
  line('M30 40Q42 24 62 24', '#ffffff', 6, 0.7) +
  rect(24, 48, 80, 36, 17, `fill="${dark}"`) +
  rect(28, 52, 72, 28, 14, `fill="v(${visor},#1a2448)"`) +
  line('M38 60Q44 56 58 56', '#ffffff', 5, 0.8) +
  [14, 114]
    .map((x) => circle(x, 70, 11, `fill="v(${light},${dark})"`) + circle(x, 70, 4.5, `fill="${visor}"`))
    .join('') +
  path('M44 96H84', `stroke="${dark}" stroke-width="6" stroke-linecap="round" stroke-dasharray="8 10"`);

/** A breastplate of a material, with a light in its middle. */
export const armour = ([light, middle, dark]: Tones, lamp: string) =>
  path('M36 40L92 40L96 108Q64 122 32 108Z', `fill="v(${middle},${dark})"`) +
  path('M30 30L48 20Q64 36 80 20L98 30L96 74Q80 86 64 78Q48 86 32 74Z', `fill="v(${light},${middle}@.6,${dark})"`) +
  [1, -1]
    .map(
      (side) =>
        `<g transform="translate(64 0) scale(${side} 1)">${path('M28 24Q54 16 58 44Q58 58 46 60Q32 58 30 44Z', `fill="v(${light},${dark})"`)}${line('M36 30Q48 26 51 38', '#ffffff', 4.5, 0.7)}</g>`,
    )
    .join('') +
  line('M40 88H88M42 100H86', light, 4, 0.5) +
  circle(64, 56, 14, `fill="${dark}"`) +
  circle(64, 56, 10.5, `fill="r(#ffffff,${lamp}@.5,${lamp})"`);

/** Greaves of a material. */
export const greaves = ([light, middle, dark]: Tones, lamp: string) =>
  path('M28 16H100L104 36H24Z', `fill="v(${light},${dark})"`) +
  rect(55, 17, 18, 16, 5, `fill="${lamp}"`) +
  [0, 1]
    .map(
      (side) =>
        `<g transform="translate(${side ? 128 : 0} 0) scale(${side ? -1 : 1} 1)">${path('M25 38H61L58 112Q44 118 30 112Z', `fill="v(${light},${middle}@.5,${dark})"`)}${path('M32 66Q44 56 58 66L56 82Q44 90 33 82Z', `fill="v(${light},${middle})" stroke="${dark}" stroke-width="3"`)}${line('M34 46V58', '#ffffff', 5, 0.7)}</g>`,
    )
    .join('');
