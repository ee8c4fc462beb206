/*
 * Arranges pictures on shared pages and tells where each one went. Sizes with padding are sorted
 * from large to small, and each is offered to the pages in turn until one has room. Only when all
 * places are known are the canvases made, cut to the space really used, and the pictures drawn at
 * their places.
 */
import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas';

/** Of a page, in pixels; a larger picture has a larger page. */
const SIDE = 1024;
/**
 * On each side: neighbours are 4 pixels apart, of which their rims take one each.
 */
const PADDING = 2;

/** Where a picture lies, in pixels. */
export interface Place {
  page: number;
  x: number;
  y: number;
  w: number;
  h: number;
}

interface Room {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Free rectangles of a page; each picture goes as far up as it can, so that the last page stays low. */
class Page {
  /**
   * These may overlap: each is as large as it can be, so a picture can use any of them whole.
   */
  private free: Room[];
  width = 0;
  height = 0;

  constructor(first: { w: number; h: number }) {
    this.free = [{ x: 0, y: 0, w: Math.max(SIDE, first.w), h: Math.max(SIDE, first.h) }];
  }

  take(w: number, h: number): { x: number; y: number } | null {
    const fitting = this.free.filter((space) => space.w >= w && space.h >= h);
    if (fitting.length === 0) return null;
    const { x, y } = fitting.reduce((best, space) =>
      space.y < best.y || (space.y === best.y && space.x < best.x) ? space : best,
    );
    // Every room that the picture cuts is replaced by what remains left, right, above and below. A
    // picture of 100 × 50 in the corner of an empty page of 1024 leaves 924 × 1024 at its right
    // and 1024 × 974 below, which share their lower right part.
    this.free = this.free.flatMap((space) => {
      if (x >= space.x + space.w || x + w <= space.x || y >= space.y + space.h || y + h <= space.y) return [space];
      return [
        { ...space, w: x - space.x },
        { ...space, x: x + w, w: space.x + space.w - x - w },
        { ...space, h: y - space.y },
        { ...space, y: y + h, h: space.y + space.h - y - h },
      ].filter((part) => part.w > 0 && part.h > 0);
    });
    // Rooms inside others add nothing and would pile up. Of two equal ones the earlier stays;
    // without the comparison of positions both would go.
    this.free = this.free.filter(
      (space, index) =>
        !this.free.some((other, at) => at !== index && covers(other, space) && (at < index || !covers(space, other))),
    );
    this.width = Math.max(this.width, x + w);
    this.height = Math.max(this.height, y + h);
    return { x, y };
  }
}

function covers(a: Room, b: Room) {
  return a.x <= b.x && a.y <= b.y && a.x + a.w >= b.x + b.w && a.y + a.h >= b.y + b.h;
}

/** Lays pictures on as few pages as it can; their outermost pixels are repeated once around them. */
export function packAtlas(pictures: Map<string, Canvas>): { pages: Canvas[]; frames: Record<string, Place> } {
  const pages: Page[] = [];
  const places = new Map<string, Place>();
  // By longer side, then area, then path, so the layout doesn't depend on the order in which the
  // map was filled.
  const bySize = [...pictures].sort(
    ([a, one], [b, other]) =>
      Math.max(other.width, other.height) - Math.max(one.width, one.height) ||
      other.width * other.height - one.width * one.height ||
      (a < b ? -1 : 1),
  );
  for (const [path, { width, height }] of bySize) {
    const size = { w: width + PADDING * 2, h: height + PADDING * 2 };
    // This ends because a new page is at least as large as the picture it is made for.
    for (let page = 0; !places.has(path); page++) {
      pages[page] ??= new Page(size);
      const spot = pages[page].take(size.w, size.h);
      if (spot) places.set(path, { page, x: spot.x + PADDING, y: spot.y + PADDING, w: width, h: height });
    }
  }

  const canvases = pages.map(({ width, height }) => createCanvas(width, height));
  for (const [path, { page, x, y }] of places) {
    const picture = pictures.get(path);
    if (picture) drawWithRim(canvases[page].getContext('2d'), picture, x, y);
  }
  return { pages: canvases, frames: Object.fromEntries([...places].sort(([a], [b]) => (a < b ? -1 : 1))) };
}

function drawWithRim(context: SKRSContext2D, picture: Canvas, x: number, y: number) {
  const { width, height } = picture;
  // The strips of the rim must be copies of the edge pixels, not blends.
  context.imageSmoothingEnabled = false;
  context.drawImage(picture, x, y);
  context.drawImage(picture, 0, 0, width, 1, x, y - 1, width, 1);
  context.drawImage(picture, 0, height - 1, width, 1, x, y + height, width, 1);
  context.drawImage(picture, 0, 0, 1, height, x - 1, y, 1, height);
  context.drawImage(picture, width - 1, 0, 1, height, x + width, y, 1, height);
}
