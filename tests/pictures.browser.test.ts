import { expect, onTestFinished, test } from 'vitest';
import { StagePage } from './page';
import { soon } from './soon';
import { openStation } from './stationPage';

declare global {
  interface Window {
    /** Opens one window after the other. */
    openAll(): Promise<void>;
    /** MB of pictures that the browser holds open. */
    openPictures(): number;
    standStill(): void;
    /** Takes the graphics card away and gives it back. */
    loseCard(): Promise<void>;
  }
}

const LOSE_CARD = `
import { engine } from '/src/engine/index.ts';
window.standStill = () => engine.pause(window);
window.loseCard = () => new Promise((restored) => {
  const canvas = document.querySelector('canvas');
  const card = canvas.getContext('webgl2').getExtension('WEBGL_lose_context');
  canvas.addEventListener('webglcontextlost', () => setTimeout(() => card.restoreContext()));
  canvas.addEventListener('webglcontextrestored', restored);
  card.loseContext();
});`;

test('pictures that nobody looks at leave the phone, and come back without a network', async () => {
  const page = await StagePage.open('windows', { width: 422, height: 195 });
  onTestFinished(() => page.close());
  await page.page.waitForFunction(() => window.openAll !== undefined);
  const { clock } = page.page;
  await clock.install();
  await clock.pauseAt(Date.now() + 10_000);
  /** Time passes as slowly as the machine is, or pictures would leave before the last window opens. */
  const openAll = async () => {
    let isDone = false;
    const opened = page.page
      .evaluate(() => window.openAll())
      .finally(() => {
        isDone = true;
      });
    while (!isDone) await clock.runFor(10);
    await opened;
  };
  await openAll();
  const most = await page.page.evaluate(() => window.openPictures());
  // A minute and a little more.
  await clock.fastForward(70_000);
  expect(await page.page.evaluate(() => window.openPictures())).toBeLessThan(most / 3);
  expect(most).toBeGreaterThan(100);
  await page.page.context().setOffline(true);
  await openAll();
  expect(await page.page.evaluate(() => window.openPictures())).toBeCloseTo(most, -1);
  expect(page.errors).toEqual([]);
});

test('a phone that takes the graphics card away for a while shows the same picture after it', async () => {
  const game = await openStation(LOSE_CARD);
  onTestFinished(() => game.close());
  await game.page.evaluate(() => window.standStill());
  // The last pictures may still be on their way.
  let picture = await game.page.screenshot();
  await soon(async () => {
    const earlier = picture;
    picture = await game.page.screenshot();
    expect(picture.equals(earlier)).toBe(true);
  });
  await game.page.evaluate(() => window.loseCard());
  await soon(async () => expect((await game.page.screenshot()).equals(picture)).toBe(true));
  expect(game.errors).toEqual([]);
});
