import { type Picture, picture } from './Picture';
import type { Paint } from './palette';

/** A line of bold letters around its middle. */
export function letters(
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  outline = '',
  line = size * 0.16,
): string {
  const shape = `x="${x}" y="${y + size * 0.36}" font-size="${size}" font-weight="900" text-anchor="middle"`;
  const rim = outline
    ? `<text ${shape} fill="${outline}" stroke="${outline}" stroke-width="${line}" stroke-linejoin="round">${text}</text>`
    : '';
  return `${rim}<text ${shape} fill="${fill}">${text}</text>`;
}

/** Letters as thick as a logo. */
export function logo(text: string, x: number, y: number, size: number, paint: Paint): string {
  return (
    `<g filter="drop(0,${size * 0.06},${size * 0.05},#050a1e,.5)">${letters(text, x, y + size * 0.05, size, paint.rim, paint.rim, size * 0.24)}</g>` +
    letters(text, x, y, size, `v(#ffffff@.25,${paint.light}@.5,${paint.face}@.9)`, paint.rim, size * 0.16)
  );
}

/** Width of a line: Chinese letters are square, others about half as wide. */
export const lineWidth = (text: string, size: number) =>
  [...text].reduce((width, letter) => width + (letter < '\u2e80' ? 0.6 : 1) * size, 0);

/** The title at the head of a window. */
export function title(text: string, paint: Paint, size = 40): Picture {
  const width = Math.ceil(lineWidth(text, size) + 24);
  return picture(width, size + 20, logo(text, width / 2, size / 2 + 9, size, paint));
}
