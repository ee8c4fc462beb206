import { afterAll, beforeAll, expect, test } from 'vitest';
import type { StagePage } from './page';
import { openStation, play as playOn } from './stationPage';

interface Place {
  x: number;
  y: number;
  z: number;
  yaw: number;
  hp: number;
}

declare global {
  interface Window {
    place(): Place;
    /** Puts the player somewhere, looking along a yaw. */
    put(x: number, y: number, z: number, yaw: number): void;
  }
}

const SCRIPT = `
import { Vector3 } from '/src/engine/index.ts';
import { LevelScene } from '/src/core/LevelScene.ts';
import { PlayerAttribute } from '/src/core/PlayerAttribute.ts';

const player = () => LevelScene.Ins.mPlayerEntity;
window.place = () => {
  const { x, y, z } = player().position;
  return { x, y, z, yaw: player().mPlayer.eulerY, hp: PlayerAttribute.Hp };
};
window.put = (x, y, z, yaw) => {
  player().position = new Vector3(x, y, z);
  player().mPlayer.eulerY = yaw;
};`;

let game: StagePage;

const place = () => game.page.evaluate(() => window.place());
const play = (frames: number) => playOn(game, frames);
const put = (...where: [x: number, y: number, z: number, yaw: number]) =>
  game.page.evaluate((args) => window.put(...args), where);

async function holdKey(key: string, frames: number) {
  await game.page.keyboard.down(key);
  await play(frames);
  await game.page.keyboard.up(key);
}

beforeAll(async () => {
  game = await openStation(SCRIPT);
});

afterAll(() => game.close());

test('keys and thumbs walk and turn', async () => {
  await put(0, 1, -2, 0);
  await holdKey('KeyW', 30);
  const ahead = await place();
  expect(ahead.z).toBeGreaterThan(-1);
  expect(Math.abs(ahead.x)).toBeLessThan(0.01);
  // A drag over the whole width of the design turns by 233 degrees.
  await game.drag('turnArea', -40, 0);
  expect((await place()).yaw).toBeCloseTo((40 / 400) * 232.83, 0);
  await put(0, 1, -2, 0);
  await game.drag('imgJoystickBar', 30, 0, 20);
  const right = await place();
  expect(right.x).toBeLessThan(-0.3);
  expect(Math.abs(right.z + 2)).toBeLessThan(0.1);
});

test('a block is too high to be walked onto, a jump gets there', async () => {
  // The totem stands to the left of the start.
  await put(-1, 1, 0, 0);
  await holdKey('KeyW', 60);
  expect((await place()).y).toBeCloseTo(1, 1);
  expect((await place()).z).toBeLessThan(1.1);
  await game.page.keyboard.press('Space', { delay: 100 });
  await play(25);
  expect((await place()).y).toBeGreaterThan(1.6);
});

test('who walks off the station stands on its last block again, unhurt', async () => {
  await put(0, 1, 3, 0);
  await play(40);
  const { hp } = await place();
  await holdKey('KeyW', 90);
  expect((await place()).y).toBeLessThan(0.9);
  await game.page.waitForFunction(() => window.place().y > 0.9);
  await play(20);
  const back = await place();
  expect(back.hp).toBe(hp);
  expect(back.y).toBeCloseTo(1, 1);
  expect(back.z).toBeGreaterThan(2.9);
});

test('while the graphics card has dropped the game it stands still, and then all is drawn again', async () => {
  const { page } = game;
  const run = (code: string) =>
    page.evaluate(`import('/src/engine/index.ts').then(({ engine, timer }) => { ${code} })`);
  const picture = async () => {
    // In a pause ten pictures a second are drawn.
    await game.frames(12);
    return page.screenshot();
  };
  await run('engine.pause(window)');
  const before = await picture();
  const card = await page.evaluateHandle(() =>
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context'),
  );
  await card.evaluate((extension) => extension?.loseContext());
  const blank = await picture();
  await run('engine.resume(window)');
  const stopped = await run('return timer.frame');
  await game.frames(10);
  expect(await run('return timer.frame')).toBe(stopped);
  await run('engine.pause(window)');
  await card.evaluate((extension) => extension?.restoreContext());
  const after = await picture();
  expect([before.equals(blank), before.equals(after)]).toEqual([false, true]);
  await run('engine.resume(window)');
  await play(5);
});
