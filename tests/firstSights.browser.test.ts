import { afterAll, beforeAll, expect, test } from 'vitest';
import type { StagePage } from './page';
import { openStation, play } from './stationPage';

declare global {
  interface Window {
    /** How many shaders have been built so far. */
    shaders: number;
    /** A raider comes. */
    raid(): void;
  }
}

const SCRIPT = `
import { LevelScene } from '/src/core/LevelScene.ts';
window.raid = () => LevelScene.Ins.Raids.CreateEnemy_Guide(9, { x: 2, y: 0, z: 0 }, false);`;

const COUNT_SHADERS = `{
  const { prototype } = WebGL2RenderingContext;
  const { linkProgram } = prototype;
  window.shaders = 0;
  prototype.linkProgram = function (program) {
    window.shaders++;
    linkProgram.call(this, program);
  };
}`;

let game: StagePage;

beforeAll(async () => {
  game = await openStation(SCRIPT, { script: COUNT_SHADERS });
});

afterAll(() => game.close());

test('the first raider and the first backpack find their shaders built, and nobody has to wait', async () => {
  const built = await game.page.evaluate(() => window.shaders);
  expect(built).toBeGreaterThan(20);
  await game.page.evaluate(() => window.raid());
  await play(game, 120);
  await game.tap('packageBtn');
  await game.see('rotateBox');
  await play(game, 20);
  expect(await game.page.evaluate(() => window.shaders)).toBe(built);
});
