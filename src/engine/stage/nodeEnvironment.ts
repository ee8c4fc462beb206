import './nodeNavigator';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { BrowserAdapter, DOMAdapter, type ICanvas, ImageSource } from 'pixi.js';
import { pictures } from './Pictures';

const isCanvas = (value: object): value is ICanvas => 'getContext' in value;

function makeCanvas(width = 1, height = 1): ICanvas {
  const canvas: object = createCanvas(width, height);
  if (isCanvas(canvas)) return canvas;
  throw new TypeError('No canvas in this environment');
}

const FONTS = '../../../node_modules/@fontsource/noto-sans-sc/files/noto-sans-sc';
const font = (subset: string) => fileURLToPath(new URL(`${FONTS}-${subset}-400-normal.woff2`, import.meta.url));

// Texts are as wide on every machine.
if (!GlobalFonts.has('Microsoft YaHei')) {
  GlobalFonts.registerFromPath(font('chinese-simplified'), 'Microsoft YaHei');
  GlobalFonts.registerFromPath(font('latin'), 'PingFang SC');
}

// Lets the stage work in Node, without a browser: texts are measured for real, and every picture is a blank one.
DOMAdapter.set({ ...BrowserAdapter, createCanvas: makeCanvas, getFontFaceSet: () => null });
pictures.readPicture = async () => new ImageSource({ resource: makeCanvas(100, 100) });
