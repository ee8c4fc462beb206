import { readFile } from 'node:fs/promises';
import { createCanvas, ImageData } from '@napi-rs/canvas';
import { ModelView, type Pixels } from './ModelView';
import { Painter } from './Painter';

export interface RenderOptions {
  /** Width and height of the picture; 256. */
  size?: number | [number, number];
  /** The model's clip ("Run", or "Pao1/Stand1" for one animator alone) and the moment in it, in seconds. */
  clip?: string;
  time?: number;
  /** Lets particles fly for so many seconds. They fly a little differently each time, so not for built pictures. */
  particles?: number;
  /** Where it is looked at from, in degrees: 0 sees the front (-z), `yaw` walks to the model's left, `pitch` up. */
  view?: { yaw?: number; pitch?: number };
  /** A place of the camera in the world instead of one that shows the whole model. */
  camera?: { from: [number, number, number]; to: [number, number, number]; lens: number };
  /** [r, g, b, a] from 0 to 1, sRGB; clear when left out. */
  background?: [number, number, number, number];
  /** Free edge around the model, as a part of the picture. */
  margin?: number;
  /** How strong the light from all sides is; 1. */
  ambient?: number;
}

/** Draws a model file as the game would show it, without a graphics card. */
export async function renderGlb(file: string | Uint8Array, options: RenderOptions = {}): Promise<Pixels> {
  const model = await ModelView.read(typeof file === 'string' ? await readFile(file) : file);
  if (options.clip) model.pose(options.clip, options.time ?? 0);
  const emitters = options.particles === undefined ? [] : model.fly(options.particles);
  const [width, height] = typeof options.size === 'object' ? options.size : [options.size ?? 256, options.size ?? 256];
  return new Painter(model.meshes(), emitters, width, height, options).paint();
}

export async function renderPng(file: string | Uint8Array, options: RenderOptions = {}): Promise<Buffer> {
  return toPng(await renderGlb(file, options));
}

export function toPng({ data, width, height }: Pixels): Buffer {
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').putImageData(new ImageData(data, width, height), 0, 0);
  return canvas.toBuffer('image/png');
}
