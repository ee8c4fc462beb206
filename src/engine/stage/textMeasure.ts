import { DOMAdapter, type ICanvasRenderingContext2D } from 'pixi.js';

const SYSTEM_FONTS = '"PingFang SC", "Noto Sans SC", "Noto Sans CJK SC", sans-serif';
const GAME_FONT = 'Microsoft YaHei';
/**
 * The game's font as a canvas is asked for it. Some hosts name fonts after their files: there the bold letters are a
 * font of their own, without a weight.
 */
export const gameFonts = {
  normal: { weight: '', name: GAME_FONT },
  bold: { weight: 'bold ', name: GAME_FONT },
};
const MOST_WIDTHS = 20000;

let context: ICanvasRenderingContext2D | undefined;
let widths = new Map<string, number>();

/** Grows with each font that comes; what was measured or drawn before no longer holds. */
export let fontsVersion = 0;

/** The font as a canvas wants it. */
export function canvasFont(family: string, size: number, bold: boolean): string {
  const own = family === GAME_FONT ? '' : `"${family}", `;
  const { weight, name } = bold ? gameFonts.bold : gameFonts.normal;
  return `${weight}${size}px ${own}"${name}", ${SYSTEM_FONTS}`;
}

export function measureText(text: string, font: string): number {
  const key = font + text;
  const known = widths.get(key);
  if (known !== undefined) return known;
  if (!context) {
    const made = DOMAdapter.get().createCanvas(8, 8).getContext('2d');
    if (!made) throw new Error('This device draws no text');
    context = made;
  }
  context.font = font;
  const { width } = context.measureText(text);
  if (widths.size > MOST_WIDTHS) widths = new Map();
  widths.set(key, width);
  return width;
}

/** A font has been loaded. */
export function forgetMeasures() {
  widths = new Map();
  fontsVersion++;
}

// A full stop doesn't begin a line, and an opening bracket doesn't end one.
const PIECES =
  /[（《「『【〔“‘([{]*(?:[\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff\uff00-\uffef]|[^\s\u2e80-\u9fff\uac00-\ud7af\uf900-\ufaff\uff00-\uffef]+|\s)[，。！？、：；）》」』】〕”’…,.!?:;)\]}%]*/gu;

/** The pieces of a text between which a line may break. */
export function breakable(text: string): string[] {
  return text.match(PIECES) ?? (text ? [text] : []);
}
