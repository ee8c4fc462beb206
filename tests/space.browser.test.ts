import { createCanvas, loadImage } from '@napi-rs/canvas';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { PageServer } from '../tools/pageServer';
import { OPENING } from './page';

let server: PageServer;
let page: Page;
const complaints: string[] = [];
beforeAll(async () => {
  server = await PageServer.start();
  // Twice as many pixels, as phones have them.
  page = await server.browser.newPage({ viewport: { width: 667, height: 375 }, deviceScaleFactor: 2 });
  page.setDefaultTimeout(OPENING);
  // Faulty shaders only complain.
  page.on('console', (message) => {
    if (/THREE|WebGL.*(ERROR|INVALID)/.test(message.text())) complaints.push(message.text());
  });
  await page.goto(`${server.address}tests/pages/page.html?space`);
  await page.waitForFunction(() => document.title === 'ready');
});
afterAll(() => server.stop());

/** Red, green and blue of the page at some points. */
async function colorsAt(...points: [number, number][]): Promise<number[][]> {
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  const picture = await loadImage(await page.screenshot());
  const context = createCanvas(picture.width, picture.height).getContext('2d');
  context.drawImage(picture, 0, 0);
  return points.map(([x, y]) => [...context.getImageData(x, y, 1, 1).data].slice(0, 3));
}

test('a walker climbs a step and stops at a block, in a lit scene', async () => {
  const walk = (frames: number, speed: number) =>
    page.evaluate(([count, fast]) => window.walk(count, fast), [frames, speed]);
  await walk(30, 0);
  const [, onStep] = await walk(36, 3.3);
  expect(onStep).toBeCloseTo(0.3, 1);
  const [x, y] = await walk(120, 3.3);
  expect([x, y]).toEqual([expect.closeTo(4.05, 1), expect.closeTo(0, 1)]);

  const [sky, red, floor, shadow] = await colorsAt([100, 100], [530, 305], [600, 480], [795, 390]);
  expect(sky[2]).toBeGreaterThan(sky[0] + 60);
  expect(red[0]).toBeGreaterThan(red[1] + 100);
  expect(Math.min(...floor)).toBeGreaterThan(150);
  expect(Math.max(...shadow)).toBeLessThan(Math.min(...floor) - 20);
  expect(complaints).toEqual([]);
});

test('texts stand upright while pictures come into the scene', async () => {
  const rows = Array.from({ length: 120 }, (_, row) => 600 + row);
  for (const text of ['a', '_']) {
    await page.evaluate((words) => window.write(words), text);
    await colorsAt();
  }
  const colors = await colorsAt(...rows.map((y): [number, number] => [20, y]));
  const line = rows.filter((_, i) => colors[i][0] === 255 && colors[i][1] === 0);
  expect(line.length).toBeGreaterThan(0);
  expect(line[0]).toBeGreaterThan(660);
});

test('where pictures come late, the space has fewer pixels and looks the same', async () => {
  const places: [number, number][] = [
    [100, 100],
    [530, 305],
    [600, 480],
    [795, 390],
  ];
  const before = await colorsAt(...places);
  expect(await page.evaluate(() => window.lag())).toBe(1);
  const after = await colorsAt(...places);
  for (const [i, color] of after.flat().entries()) expect(Math.abs(color - before.flat()[i])).toBeLessThan(4);
  expect(complaints).toEqual([]);
});
