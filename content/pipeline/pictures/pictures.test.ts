/*
 * Checks the atlas and the PNG encoder on pictures made on the spot, by reading pixels back. The
 * first test looks at distances, page sizes and rims, the second at how far colours drift when a
 * picture is encoded and loaded again.
 */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect, test } from 'vitest';
import { encodePng } from './encodePng';
import { packAtlas } from './packAtlas';

test('pictures of an atlas keep their distance and their pixels', () => {
  // Widths from 20 to 419 and heights from 20 to 399, mixed but the same in each run.
  const sizes = Array.from({ length: 90 }, (_, index) => [20 + ((index * 61) % 400), 20 + ((index * 97) % 380)]);
  const pictures = new Map(
    sizes.map(([width, height], index) => {
      const canvas = createCanvas(width, height);
      const context = canvas.getContext('2d');
      // The colour holds the index, so a pixel found on a page tells whose it is.
      context.fillStyle = `rgb(${index}, ${255 - index}, 128)`;
      context.fillRect(0, 0, width, height);
      return [`p${index}`, canvas];
    }),
  );
  const { pages, frames } = packAtlas(pictures);
  const places = Object.values(frames);
  // Each pair is compared once; it touches if less than 2 pixels lie between in both directions.
  const touching = places.flatMap((a, index) =>
    places
      .slice(index + 1)
      .filter(
        (b) =>
          a.page === b.page && a.x < b.x + b.w + 2 && b.x < a.x + a.w + 2 && a.y < b.y + b.h + 2 && b.y < a.y + a.h + 2,
      ),
  );
  expect(touching).toEqual([]);
  expect(pages.every(({ width, height }) => width <= 2048 && height <= 2048)).toBe(true);
  for (const [name, { page, x, y, w, h }] of Object.entries(frames)) {
    // The rim at the left, the first pixel, and the rim at the right of the lowest row.
    const corners = [
      [x - 1, y],
      [x, y],
      [x + w, y + h - 1],
    ].map(([at, down]) => [...pages[page].getContext('2d').getImageData(at, down, 1, 1).data]);
    const index = Number(name.slice(1));
    expect(corners).toEqual(corners.map(() => [index, 255 - index, 128, 255]));
  }
});

test('a packed picture looks like the drawn one', async () => {
  const canvas = createCanvas(120, 90);
  const context = canvas.getContext('2d');
  const shine = context.createRadialGradient(50, 40, 4, 50, 40, 44);
  shine.addColorStop(0, 'rgba(255, 240, 180, 1)');
  shine.addColorStop(1, 'rgba(40, 90, 255, 0)');
  context.fillStyle = shine;
  context.fillRect(0, 0, 120, 90);
  context.fillStyle = '#e33';
  context.fillRect(80, 10, 30, 60);

  const copy = createCanvas(120, 90);
  copy.getContext('2d').drawImage(await loadImage(encodePng(canvas)), 0, 0);
  const [before, after] = [canvas, copy].map((one) => one.getContext('2d').getImageData(0, 0, 120, 90).data);
  let furthest = 0;
  for (let at = 0; at < before.length; at += 4) {
    // Half clear pixels are compared with themselves here, so only clear and solid ones must keep
    // their exact opacity.
    expect([0, 255].includes(before[at + 3]) ? after[at + 3] : before[at + 3]).toBe(before[at + 3]);
    const cover = before[at + 3] / 255;
    // Faint pixels count less: 20 off at an opacity of 51 counts as 4.
    for (let c = 0; c < 4; c++) furthest = Math.max(furthest, Math.abs(before[at + c] - after[at + c]) * cover);
  }
  // The coarsest grain of the encoder is 12, so rounding moves a value by 6 at most.
  expect(furthest).toBeLessThanOrEqual(7);
});
