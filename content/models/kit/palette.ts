import { Color } from 'three';

/** '#rrggbb' as on the screen. */
export type Paint = string;

/** Five steps each, from deep shadow colour to light. Step 2 is the plain colour. */
export const palette = {
  white: ['#8790ab', '#b4bdd2', '#dfe5f0', '#f3f6fb', '#ffffff'],
  steel: ['#39415c', '#556080', '#7c89a8', '#a3afc8', '#cdd6e6'],
  navy: ['#141a33', '#1f2a4d', '#2e3d6b', '#41568f', '#5b74b3'],
  black: ['#0e1120', '#171b2e', '#232940', '#343c58', '#4a5475'],
  orange: ['#a8431b', '#d65f1e', '#ff8a2b', '#ffab52', '#ffcf8a'],
  yellow: ['#b06a12', '#dd9414', '#ffc22e', '#ffd968', '#ffeda8'],
  red: ['#7e1c2e', '#b02a38', '#e4453f', '#f5725f', '#ffa78f'],
  pink: ['#9c3568', '#cc4f86', '#f57fae', '#ffa6c8', '#ffd0e2'],
  purple: ['#3d2472', '#5a369f', '#7f52cf', '#a27ae6', '#cbb0f7'],
  blue: ['#1b3f8f', '#2560c4', '#3a8bf0', '#6bb0fb', '#abd5ff'],
  cyan: ['#0d6480', '#1391ab', '#28c4d6', '#6fe3ea', '#b9f5f5'],
  green: ['#1f6144', '#2f8a4f', '#4fb85c', '#82d67a', '#bdeeaa'],
  lime: ['#55751a', '#7da01f', '#a9cf33', '#cae667', '#e5f5a5'],
  wood: ['#57301f', '#7d4a2b', '#a96c3c', '#c98f57', '#e5b884'],
  rock: ['#3f4055', '#5b5d76', '#7d8099', '#a0a3b9', '#c6c9d8'],
  skin: ['#b06a4c', '#d98f68', '#f5b78c', '#ffcfa8', '#ffe2c6'],
} as const satisfies Record<string, readonly Paint[]>;

/** What shines by itself: lamps, screens, flames. */
export const lights = {
  warm: '#ffd98a',
  orange: '#ff9d3c',
  red: '#ff4b4b',
  green: '#7dff8e',
  cyan: '#6ff3ff',
  blue: '#58a6ff',
  purple: '#c07bff',
  white: '#f4fbff',
} as const;

export function linear(paint: Paint): [number, number, number] {
  const { r, g, b } = new Color(paint);
  return [r, g, b];
}

/** A colour out of a row of them: `part` is 0 at the first and 1 at the last. */
export function between(
  colors: readonly (readonly [number, number, number])[],
  part: number,
): [number, number, number] {
  const at = Math.min(1, Math.max(0, part)) * (colors.length - 1);
  const [from, to] = [colors[Math.floor(at)], colors[Math.ceil(at)]];
  const t = at % 1;
  return [from[0] + (to[0] - from[0]) * t, from[1] + (to[1] - from[1]) * t, from[2] + (to[2] - from[2]) * t];
}
