import { EDGE, NIGHT, type Paint } from './palette';

export const rect = (x: number, y: number, width: number, height: number, r: number, more: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" ${more}/>`;

export const circle = (x: number, y: number, r: number, more: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" ${more}/>`;

export const path = (d: string, more: string) => `<path d="${d}" ${more}/>`;

/** A line with round ends and corners. */
export const line = (d: string, colour: string, width: number, opacity = 1) =>
  path(
    d,
    `fill="none" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
  );

/** Moves, turns and scales what is drawn around (0, 0). */
export const at = (x: number, y: number, art: string, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${art}</g>`;

/** What lies within a frame with round corners; once in a picture. */
export const within = (x: number, y: number, width: number, height: number, r: number, art: string) =>
  `<clipPath id="frame">${rect(x, y, width, height, r, '')}</clipPath><g clip-path="url(#frame)">${art}</g>`;

/** The dark glass of all panels: see-through, a thin light edge, a soft shine from above. */
export function glass(x: number, y: number, width: number, height: number, r = 18, opacity = 0.88): string {
  return (
    rect(
      x + 1,
      y + 1,
      width - 2,
      height - 2,
      r,
      `fill="v(#2c3f74/${opacity},#141c3a/${opacity})" stroke="${NIGHT}" stroke-opacity=".55" stroke-width="2"`,
    ) +
    rect(
      x + 3,
      y + 3,
      width - 6,
      height - 6,
      r - 2,
      `fill="v(#7fa6ff/.3,#7fa6ff@.45/0)" stroke="v(${EDGE}/.85,${EDGE}/.28)" stroke-width="1.6"`,
    )
  );
}

/** The light face of windows, for dark writing. */
export function paper(x: number, y: number, width: number, height: number, r = 16): string {
  return (
    rect(x, y, width, height, r, 'fill="v(#fbfdff,#e9f0f9@.5,#d6e2f0)"') +
    rect(
      x + 1.5,
      y + 1.5,
      width - 3,
      height - 3,
      r - 1.5,
      'fill="none" stroke="v(#ffffff,#ffffff/.35)" stroke-width="3"',
    )
  );
}

/** A hollow in glass or paper: cells, tracks, fields. */
export const hollow = (x: number, y: number, width: number, height: number, r = 12, opacity = 0.8): string =>
  rect(x, y, width, height, r, `fill="v(#080e24/${opacity},#16214a@.22/${opacity},#202e58/${opacity})"`) +
  rect(x + 1, y + 1, width - 2, height - 2, r - 1, 'fill="none" stroke="#8fabe6" stroke-opacity=".5" stroke-width="2"');

/** A thick, shiny block to press; `down` is its pressed look. */
export function block(
  x: number,
  y: number,
  width: number,
  height: number,
  r: number,
  paint: Paint,
  down = false,
): string {
  const depth = Math.min(7, height * 0.11);
  const top = y + 1.5 + (down ? depth * 0.7 : 0);
  const face = height - 3 - depth;
  return (
    rect(
      x + 1.5,
      top,
      width - 3,
      height - 3 - (top - y - 1.5),
      r,
      `fill="${paint.deep}" stroke="${paint.rim}" stroke-width="3"`,
    ) +
    rect(
      x + 3,
      top + 1.5,
      width - 6,
      face - 3,
      r - 1.5,
      `fill="v(${down ? paint.face : paint.light},${paint.face}@.55,${paint.face})"`,
    ) +
    rect(
      x + 4.5,
      top + 3,
      width - 9,
      face - 6,
      r - 3,
      'fill="none" stroke="v(#ffffff/.9,#ffffff@.5/.1)" stroke-width="2"',
    ) +
    (down ? rect(x + 3, top + 1.5, width - 6, face - 3, r - 1.5, `fill="${paint.deep}" fill-opacity=".28"`) : '')
  );
}

/** The round glass of the buttons over the world. */
export function disc(x: number, y: number, r: number, opacity = 0.78): string {
  return (
    circle(x, y, r - 1, `fill="r(#3a5290@.35/${opacity},#18224a/${opacity})"`) +
    circle(
      x,
      y,
      r - 2.5,
      `fill="none" stroke="v(#e4eeff/.95,#7fa0de/.55)" stroke-width="${Math.max(2.4, r * 0.055)}"`,
    ) +
    `<ellipse cx="${x}" cy="${y - r * 0.45}" rx="${r * 0.62}" ry="${r * 0.34}" fill="v(#ffffff/.32,#ffffff/0)"/>`
  );
}

/** A closed outline through points, with round corners. */
export function rounded(points: [number, number][], r: number): string {
  const count = points.length;
  const steps = points.map(([x, y], index) => {
    const [px, py] = points[(index + count - 1) % count];
    const [nx, ny] = points[(index + 1) % count];
    const before = Math.min(1, r / Math.hypot(px - x, py - y));
    const after = Math.min(1, r / Math.hypot(nx - x, ny - y));
    const from = `${(x + (px - x) * before).toFixed(2)} ${(y + (py - y) * before).toFixed(2)}`;
    return `${index ? 'L' : 'M'}${from}Q${x} ${y} ${(x + (nx - x) * after).toFixed(2)} ${(y + (ny - y) * after).toFixed(2)}`;
  });
  return `${steps.join('')}Z`;
}

/** A star or a burst around (0, 0). */
export function star(points: number, outer: number, inner: number, r = 3): string {
  return rounded(
    Array.from({ length: points * 2 }, (_, index): [number, number] => {
      const angle = (index / points) * Math.PI - Math.PI / 2;
      const reach = index % 2 ? inner : outer;
      return [Math.cos(angle) * reach, Math.sin(angle) * reach];
    }),
    r,
  );
}

/** A fat arrow to the right around (0, 0), `size` long. */
export function arrow(size: number): string {
  const s = size / 2;
  return rounded(
    [
      [-s, -s * 0.36],
      [s * 0.02, -s * 0.36],
      [s * 0.02, -s * 0.84],
      [s, 0],
      [s * 0.02, s * 0.84],
      [s * 0.02, s * 0.36],
      [-s, s * 0.36],
    ],
    s * 0.2,
  );
}

/** Outlined and lit from above: signs that must be seen over anything. */
export const sign = (d: string, paint: Paint, line = 4) =>
  path(d, `fill="${paint.rim}" stroke="${paint.rim}" stroke-width="${line * 2}" stroke-linejoin="round"`) +
  path(d, `fill="v(${paint.light},${paint.face}@.5,${paint.deep})"`);

/** Light, middle and dark side of a material. */
export type Tones = readonly [light: string, middle: string, dark: string];

/** A block seen from above its corner, around (0, 0); `w` is half its width. */
export function isoBlock([light, middle, dark]: Tones, w: number, height = 1, marks = ''): string {
  const h = w / 2;
  const tall = w * 1.15 * height;
  const top = -tall / 2;
  const face = (points: [number, number][], fill: string) =>
    path(rounded(points, w * 0.09), `fill="${fill}" stroke="${fill}" stroke-width="1"`);
  return (
    face(
      [
        [-w, top],
        [0, top - h],
        [w, top],
        [0, top + h],
      ],
      light,
    ) +
    face(
      [
        [-w, top],
        [0, top + h],
        [0, top + h + tall],
        [-w, top + tall],
      ],
      middle,
    ) +
    face(
      [
        [w, top],
        [0, top + h],
        [0, top + h + tall],
        [w, top + tall],
      ],
      dark,
    ) +
    path(
      `M${-w * 0.86} ${top}L0 ${top + h * 0.86}L${w * 0.86} ${top}`,
      `fill="none" stroke="#ffffff" stroke-opacity=".5" stroke-width="${w * 0.045}" stroke-linecap="round"`,
    ) +
    `<g transform="translate(0 ${top}) scale(1 .5) rotate(45) scale(${w / 54})">${marks}</g>`
  );
}

/** Stars strewn over an area, the same ones each time. */
export const strewnStars = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, index) => {
    const chance = (of: number) => Math.abs((Math.sin(index * 12.9898 + of * 78.233) * 43758.5453) % 1);
    return circle(
      chance(1) * width,
      chance(2) * height,
      0.6 + chance(3) ** 3 * 2,
      `fill="#ffffff" fill-opacity="${0.3 + chance(4) * 0.6}"`,
    );
  }).join('');
