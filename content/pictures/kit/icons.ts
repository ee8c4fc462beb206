import { glyphs } from '../../pipeline/pictures/iconSets';

export interface IconLook {
  turn?: number;
  mirrored?: boolean;
  /** A filter in shorthand, such as "tint(#ff8a5c)" or "hue(120)". */
  filter?: string;
  opacity?: number;
}

/** A coloured icon around its centre. */
export const emoji = (name: string, x: number, y: number, size: number, look: IconLook = {}): string =>
  placed(`<image icon="${name}" width="${size}" height="${size}"/>`, size, x, y, size, look);

/** One of the game's models around its centre, as renders.ts takes it. */
export const model = (name: string, x: number, y: number, size: number, look: IconLook = {}): string =>
  placed(`<image render="${name}" width="${size}" height="${size}"/>`, size, x, y, size, look);

/** One of the pictures in views/, with its upper left corner at (x, y). */
export const view = (name: string, x: number, y: number, width: number, height: number): string =>
  `<g transform="translate(${x} ${y})"><image render="${name}" width="${width}" height="${height}"/></g>`;

/** A glyph of one colour, or of a gradient in shorthand, around its centre. */
export function glyph(name: string, x: number, y: number, size: number, fill = '#ffffff', look: IconLook = {}): string {
  const { body, side } = glyphs.get(name);
  return placed(body.replace(/fill="currentColor"/g, `fill="${fill}"`), side, x, y, size, look);
}

function placed(body: string, side: number, x: number, y: number, size: number, look: IconLook): string {
  const { turn = 0, mirrored = false, filter, opacity = 1 } = look;
  const scale = size / side;
  const art = `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${mirrored ? -scale : scale} ${scale}) translate(${-side / 2} ${-side / 2})">${body}</g>`;
  return filter || opacity < 1 ? `<g opacity="${opacity}"${filter ? ` filter="${filter}"` : ''}>${art}</g>` : art;
}

/** Blades of light shine in the picture, too. */
export const shining = (art: string) =>
  `<g filter="drop(0,0,7,#22d8ff,1)"><g filter="drop(0,0,2.5,#7df6ff,1)"><g filter="light(1.35)">${art}</g></g></g>`;

/** A soft shadow below whatever is drawn. */
export const lifted = (art: string, depth = 3) => `<g filter="drop(0,${depth},${depth * 0.8},#050a1e,.5)">${art}</g>`;
