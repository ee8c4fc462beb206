import { CanvasSource, DOMAdapter, type ICanvas, Sprite, Texture } from 'pixi.js';
import type { Tone } from './Tone';
import { breakable, canvasFont, measureText } from './textMeasure';

export interface TextRun {
  text: string;
  color: string;
}

export interface TextStyle {
  font: string;
  fontSize: number;
  bold: boolean;
  leading: number;
  stroke: number;
  strokeColor: string;
  underline: boolean;
  underlineColor: string;
}

interface Line {
  runs: TextRun[];
  width: number;
}

const LINE_HEIGHT = 1.2;
const BASELINE = 0.97;
/** Letters reach a little past their line, accents and outlines most of all. */
const MARGIN = 0.2;
const DOTS = '...';
const CHINESE = /^[\u4e00-\u9fff]$/;
/** Shorter lines give no letter away. */
const LEAST_LINE = 6;
/** With what ends a sentence. */
const LONE = /^[\u4e00-\u9fff][^\u4e00-\u9fff]?$/;

/** To make a canvas takes far longer than to write on it. Those of short texts that have gone serve again. */
const spareCanvases: ICanvas[] = [];
const MOST_SPARE = { count: 150, pixels: 30_000 };
/** As many as a large window has texts. */
const STOCK = 60;

function makeCanvas(): ICanvas {
  const canvas = DOMAdapter.get().createCanvas(1, 1);
  canvas.getContext('2d', { willReadFrequently: true });
  return canvas;
}

/** Makes one more canvas ahead, if the next window may need it: all at once they would hold it up. */
export function stockCanvas() {
  if (spareCanvases.length < STOCK) spareCanvases.push(makeCanvas());
}

/** The part of the free room that stands left of the text. */
const slackOf = (align: string) => (align === 'center' ? 0.5 : align === 'right' ? 1 : 0);

/** Text broken into lines, and the picture of it. */
export class TextBlock {
  runs: TextRun[] = [];
  /** Lines break at this width; null: only where the text says so. */
  wrapWidth: number | null = null;
  readonly style: TextStyle = {
    font: 'Microsoft YaHei',
    fontSize: 12,
    bold: false,
    leading: 0,
    stroke: 0,
    strokeColor: '#000000',
    underline: false,
    underlineColor: '',
  };
  readonly node = new Sprite();

  private broken: Line[] | null = null;
  private source: CanvasSource | null = null;

  constructor() {
    this.node.roundPixels = true;
    this.node.renderable = false;
  }

  /** Says that the text or its style has changed. */
  changed() {
    this.broken = null;
  }

  get lines(): readonly Line[] {
    this.broken ??= this.breakLines();
    return this.broken;
  }

  get width(): number {
    return Math.ceil(this.lines.reduce((widest, line) => Math.max(widest, line.width), 0));
  }

  get height(): number {
    const { lines, style } = this;
    return lines.length * this.lineHeight + Math.max(0, lines.length - 1) * style.leading;
  }

  get lineHeight(): number {
    return Math.round(this.style.fontSize * LINE_HEIGHT);
  }

  /** Draws the text for a box of this size, sharp at `resolution` pixels a unit. */
  draw(
    x: number,
    y: number,
    boxWidth: number,
    align: string,
    clip: ClipBox | null,
    resolution: number,
    tone: Tone | null,
  ) {
    const { style, lines } = this;
    this.node.renderable = lines.some((line) => line.width > 0);
    if (!this.node.renderable) return;
    const margin = Math.ceil(style.fontSize * MARGIN + style.stroke);
    const slack = slackOf(align);
    const blockX = x + (boxWidth - this.width) * slack;
    // Whole pixels, or the letters blur.
    const snap = (value: number) => Math.round(value * resolution) / resolution;
    const left = snap(Math.max(blockX - margin, clip?.x ?? -Infinity));
    const top = snap(Math.max(y - margin, clip?.y ?? -Infinity));
    const right = Math.min(blockX + this.width + margin, clip ? clip.x + clip.width : Infinity);
    const bottom = Math.min(y + this.height + margin, clip ? clip.y + clip.height : Infinity);
    if (right <= left || bottom <= top) {
      this.node.renderable = false;
      return;
    }
    const context = this.prepare(right - left, bottom - top, resolution);
    context.setTransform(resolution, 0, 0, resolution, -left * resolution, -top * resolution);
    context.font = canvasFont(style.font, style.fontSize, style.bold);
    context.textBaseline = 'alphabetic';
    context.lineJoin = 'round';
    lines.forEach((whole, row) => {
      const line = clip?.hasDots ? this.shorten(whole, boxWidth) : whole;
      const lineX = x + (boxWidth - line.width) * slack;
      const lineY = y + row * (this.lineHeight + style.leading);
      this.drawLine(context, line, lineX, lineY, tone);
    });
    this.source?.update();
    this.node.position.set(left, top);
  }

  /** Where the letter of this index begins, from the text's upper left corner. */
  placeOfLetter(index: number, boxWidth: number, align: string): { x: number; y: number } {
    const { style, lines } = this;
    const whole = this.runs.map((run) => run.text).join('');
    const texts = lines.map((line) => line.runs.map((run) => run.text).join(''));
    let start = 0;
    let row = 0;
    for (let next = 0; row < lines.length; row++) {
      // Line breaks and the blanks around them belong to no line.
      start = whole.indexOf(texts[row], next);
      next = start + texts[row].length;
      if (index <= next || row === lines.length - 1) break;
    }
    const before = texts[row].slice(0, Math.max(0, index - start));
    const x = slackOf(align) * (boxWidth - lines[row].width);
    return {
      x: x + measureText(before, canvasFont(style.font, style.fontSize, style.bold)),
      y: row * (this.lineHeight + style.leading),
    };
  }

  destroy() {
    this.node.texture = Texture.EMPTY;
    const canvas = this.source?.resource;
    this.source?.destroy();
    this.source = null;
    const { count, pixels } = MOST_SPARE;
    if (canvas && spareCanvases.length < count && canvas.width * canvas.height <= pixels) spareCanvases.push(canvas);
  }

  /** As many letters as have room, with dots for the rest. */
  private shorten(line: Line, room: number): Line {
    if (line.width <= room) return line;
    const { font, fontSize, bold } = this.style;
    const canvas = canvasFont(font, fontSize, bold);
    const runs: TextRun[] = [];
    let left = room - measureText(DOTS, canvas);
    for (const { text, color } of line.runs) {
      let kept = '';
      for (const letter of text) {
        left -= measureText(letter, canvas);
        if (left < 0) return { runs: [...runs, { text: kept + DOTS, color }], width: room };
        kept += letter;
      }
      runs.push({ text, color });
    }
    return line;
  }

  private drawLine(context: CanvasRenderingContext2D, line: Line, lineX: number, lineY: number, tone: Tone | null) {
    const { style } = this;
    const shade = (color: string) => tone?.paintText(color) ?? color;
    const font = canvasFont(style.font, style.fontSize, style.bold);
    const baseline = lineY + style.fontSize * BASELINE;
    const pens: ((run: TextRun, x: number) => void)[] = [
      ({ text, color }, x) => {
        context.fillStyle = shade(color);
        context.fillText(text, x, baseline);
      },
    ];
    if (style.stroke > 0) {
      context.strokeStyle = shade(style.strokeColor);
      context.lineWidth = style.stroke * 2;
      pens.unshift(({ text }, x) => context.strokeText(text, x, baseline));
    }
    for (const pen of pens) {
      let x = lineX;
      for (const run of line.runs) {
        pen(run, x);
        x += measureText(run.text, font);
      }
    }
    if (style.underline && line.width > 0) {
      context.fillStyle = shade(style.underlineColor || line.runs[0].color);
      context.fillRect(lineX, baseline + style.fontSize * 0.1, line.width, Math.max(1, style.fontSize / 16));
    }
  }

  private prepare(width: number, height: number, resolution: number): CanvasRenderingContext2D {
    if (!this.source) {
      const resource = spareCanvases.pop() ?? makeCanvas();
      this.source = new CanvasSource({ resource, resolution, alphaMode: 'premultiply-alpha-on-upload' });
      this.node.texture = new Texture({ source: this.source, dynamic: true });
    }
    const size = { width: Math.ceil(width * resolution), height: Math.ceil(height * resolution) };
    const { resource } = this.source;
    // The texture takes the canvas over at the moment that it changes its size.
    if (resource.width !== size.width || resource.height !== size.height) Object.assign(resource, size);
    this.source.resize(size.width / resolution, size.height / resolution, resolution);
    const context = this.source.context2D;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    return context;
  }

  private breakLines(): Line[] {
    const { fontSize, bold, font } = this.style;
    const canvas = canvasFont(font, fontSize, bold);
    const lines: Line[] = [{ runs: [], width: 0 }];
    const write = (text: string, color: string) => {
      const line = lines[lines.length - 1];
      const last = line.runs[line.runs.length - 1];
      if (last?.color === color) last.text += text;
      else line.runs.push({ text, color });
      line.width = line.runs.reduce((width, run) => width + measureText(run.text, canvas), 0);
    };
    /** A last line of a single letter looks lost, and most words have two: the letter before comes along. */
    const takeBack = (letter: string, before = ''): string => {
      const run = lines[lines.length - 1].runs.at(-1);
      const isPair = LONE.test(letter) && CHINESE.test(before);
      if (!isPair || !run?.text.endsWith(before) || run.text.length < LEAST_LINE) return '';
      run.text = run.text.slice(0, -before.length);
      write('', run.color);
      return before;
    };
    const limit = this.wrapWidth;
    for (const run of this.runs) {
      const { text, color } = run;
      text.split(/\r\n|\n|\r/).forEach((paragraph, index, { length }) => {
        if (index > 0) lines.push({ runs: [], width: 0 });
        if (limit === null) {
          write(paragraph, color);
          return;
        }
        const isWhole = index < length - 1 || run === this.runs.at(-1);
        const pieces = breakable(paragraph);
        for (const [place, piece] of pieces.entries()) {
          const width = measureText(piece.trimEnd(), canvas);
          if (lines[lines.length - 1].width + width > limit + 0.01 && lines[lines.length - 1].width > 0) {
            const mate = isWhole && place === pieces.length - 1 ? takeBack(piece, pieces[place - 1]) : '';
            lines.push({ runs: [], width: 0 });
            if (!piece.trim()) continue;
            if (mate) write(mate, color);
          }
          if (width <= limit) write(piece, color);
          else {
            for (const letter of piece) {
              const line = lines[lines.length - 1];
              if (line.width > 0 && line.width + measureText(letter, canvas) > limit)
                lines.push({ runs: [], width: 0 });
              write(letter, color);
            }
          }
        }
      });
    }
    return lines;
  }
}

interface ClipBox {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Lines that are too long end in dots. */
  hasDots: boolean;
}
