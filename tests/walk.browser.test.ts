import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import type { StagePage } from './page';
import { soon } from './soon';
import { calm, openStation, play as playOn } from './stationPage';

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
    /** The player wants to go somewhere. */
    isWalking(): boolean;
    /** Puts the player somewhere, looking along a yaw, and waits until a fall would lead back there. */
    put(x: number, y: number, z: number, yaw: number): Promise<void>;
    /** Puts a block on the floor. */
    build(x: number, z: number): void;
    /** The opening says how one walks. */
    explainWalking(): void;
    /** A row of benches, a raider before it, and a blade in hand. */
    raid(): Promise<void>;
    /** The hand is back from its last blow. */
    canStrike(): boolean;
    /** What the raider can still take, and whether a window is open. */
    lookAround(): [strength: number, hasWindow: boolean];
  }
}

const SCRIPT = `
import { stage, Vector3 } from '/src/engine/index.ts';
import { BuildingConfig } from '/src/station/BuildingConfig.ts';
import { HandContent } from '/src/world/HandContent.ts';
import { LevelScene } from '/src/core/LevelScene.ts';
import { GuideStep } from '/src/base/GuideStep.ts';
import { GameData } from '/src/core/GameData.ts';
import { PlayerAttribute } from '/src/core/PlayerAttribute.ts';
import { Screens } from '/src/core/Screens.ts';

const player = () => LevelScene.Ins.mPlayerEntity;
window.place = () => {
  const { x, y, z } = player().position;
  return { x, y, z, yaw: player().mPlayer.eulerY, hp: PlayerAttribute.Hp };
};
window.isWalking = () => player().MoveDirection.length() > 0;
window.put = async (x, y, z, yaw) => {
  const place = new Vector3(x, y, z);
  player().position = place;
  player().mPlayer.eulerY = yaw;
  while (!GameData.PlayerPos || place.distanceTo(GameData.PlayerPos) > 0.1) await window.play(1);
};
window.build = (x, z) =>
  LevelScene.Ins.BuildingSys.DoCreateBuiding({ x, y: 1, z }, BuildingConfig.GetBuildingConfigWithID(1101));
window.explainWalking = () => {
  GameData.guideStep = GuideStep.Walk - 1;
  Screens.Open('GameGuideNewView');
};
window.raid = async () => {
  const level = LevelScene.Ins;
  const bench = BuildingConfig.GetBuildingConfigWithID(1201);
  for (let x = -4; x <= 4; x++) level.BuildingSys.DoCreateBuiding({ x, y: 1, z: -3 }, bench);
  level.ChangeThings(HandContent.Weapon, { Itemid: 2204, Num: 1, Durability: -1 });
  level.Raids.CreateEnemy_Guide(9, { x: 0, y: 0, z: -1 }, false);
  const [raider] = level.EnemyManager.Enemys;
  raider.HpValue = 30;
  await window.put(0, 1, 1, 180);
  while (!raider.Activate) await window.play(1);
};
window.canStrike = () => player().IsCanAttack();
window.lookAround = () => [LevelScene.Ins.EnemyManager.Enemys[0]?.HpValue ?? 0, stage.hasWindow];`;

let game: StagePage;

const place = () => game.page.evaluate(() => window.place());
const play = (frames: number) => playOn(game, frames);
const put = (...where: [x: number, y: number, z: number, yaw: number]) =>
  game.page.evaluate((args) => window.put(...args), where);

/** Holds a key until something has happened. */
async function holdKey(key: string, until: () => Promise<unknown>) {
  await game.page.keyboard.down(key);
  try {
    await until();
  } finally {
    await game.page.keyboard.up(key);
  }
}

beforeAll(async () => {
  game = await openStation(SCRIPT);
});
beforeEach(() => calm(game));

afterAll(() => game.close());

test('keys and thumbs walk and turn', async () => {
  await put(0, 1, -2, 0);
  await holdKey('KeyW', () => game.page.waitForFunction(() => window.place().z > -1));
  expect(Math.abs((await place()).x)).toBeLessThan(0.01);
  // A drag over the whole width of the design turns by 233 degrees.
  await game.drag('turnArea', -40, 0);
  expect((await place()).yaw).toBeCloseTo((40 / 400) * 232.83, 0);
  await put(0, 1, -2, 0);
  await game.drag('imgJoystickBar', 30, 0, () => game.page.waitForFunction(() => window.place().x < -0.3));
  expect(Math.abs((await place()).z + 2)).toBeLessThan(0.1);
});

test('a block is too high to be walked onto, a jump gets there', async () => {
  await game.page.evaluate(() => window.build(2, 1));
  await put(2, 1, -1, 0);
  await holdKey('KeyW', async () => {
    await play(60);
    const { y, z } = await place();
    expect(y).toBeCloseTo(1, 1);
    expect(z).toBeLessThan(0.6);
    const isUp = game.page.waitForFunction(() => window.place().z > 0.8 && Math.abs(window.place().y - 2) < 0.1);
    await game.page.keyboard.press('Space', { delay: 100 });
    await isUp;
  });
});

test('who walks off the station stands on its last block again, unhurt', async () => {
  await put(0, 1, 3, 0);
  const { hp } = await place();
  await holdKey('KeyW', () => game.page.waitForFunction(() => window.place().y < 0));
  await game.page.waitForFunction(() => window.place().y > 0.9);
  await play(20);
  const back = await place();
  expect(back.hp).toBe(hp);
  expect(back.y).toBeCloseTo(1, 1);
  expect(back.z).toBeGreaterThan(2.9);
  // A word of warning comes when its pictures are there.
  await game.see('bingoBtn');
});

test("Tab, the mouse's other buttons and the browser's own keys do nothing", async () => {
  const { keyboard, mouse } = game.page;
  await put(0, 1, -2, 0);
  await play(10);
  const before = await place();
  await keyboard.down('Control');
  await holdKey('KeyS', () => play(20));
  await keyboard.up('Control');
  expect(await place()).toEqual(before);

  const { x, y } = await game.place('packageBtn');
  for (const button of ['right', 'middle'] as const) await mouse.click(x, y, { button });
  await play(30);
  expect(await game.page.evaluate(() => window.testStage.hasWindow)).toBe(false);

  await game.page.evaluate(() => document.body.append(document.createElement('button')));
  await keyboard.press('Tab');
  expect(await game.page.evaluate(() => document.activeElement?.tagName)).toBe('BODY');
});

test('beneath a window keys rest, also one that was down as it opened', async () => {
  const { page } = game;
  const { keyboard } = page;
  // The totem keeps the player on the station, however long this takes.
  await put(-1, 1, 0, 0);
  await keyboard.down('KeyW');
  await page.waitForFunction(() => window.isWalking());
  await game.tap('packageBtn');
  await page.waitForFunction(() => !window.isWalking());
  const { y } = await place();
  // The keyboard says so again and again.
  await keyboard.down('KeyW');
  await keyboard.press('Space', { delay: 100 });
  await play(10);
  expect([await page.evaluate(() => window.isWalking()), (await place()).y]).toEqual([false, y]);
  // Its pictures may still be on their way.
  while (await game.read('backBtn', 'name')) await game.tap('backBtn');
  await keyboard.down('KeyW');
  await page.waitForFunction(() => window.isWalking());
  await keyboard.up('KeyW');
});

test('on a full station touches strike the raider, and open a bench once it has gone', async () => {
  await game.page.evaluate(() => window.raid());
  const { width, height } = game.page.viewportSize() ?? expect.fail();
  /** What is different after it. */
  const touch = async (across: number, down: number) => {
    await game.page.waitForFunction(() => window.canStrike());
    const before = await game.page.evaluate(() => window.lookAround());
    await game.page.touchscreen.tap(width * across, height * down);
    await game.page.waitForFunction((was) => String(window.lookAround()) !== String(was), before);
    return game.page.evaluate(() => window.lookAround());
  };
  const blows = [await touch(0.38, 0.45), await touch(0.6, 0.45), await touch(0.5, 0.5)];
  expect(blows).toEqual([
    [18, false],
    [6, false],
    [0, false],
  ]);
  // For a moment taps are still meant as blows.
  await play(90);
  expect(await touch(0.5, 0.55)).toEqual([0, true]);
});

test('while the graphics card has dropped the game it stands still, and then all is drawn again', async () => {
  const { page } = game;
  const run = (code: string) =>
    page.evaluate(`import('/src/engine/index.ts').then(({ engine, timer }) => { ${code} })`);
  await run('engine.pause(window)');
  // The last pictures may still be on their way.
  let before = await page.screenshot();
  await soon(async () => {
    const earlier = before;
    await game.frames(12);
    before = await page.screenshot();
    expect(before.equals(earlier)).toBe(true);
  });
  const card = await page.evaluateHandle(() =>
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context'),
  );
  await card.evaluate((extension) => extension?.loseContext());
  await soon(async () => expect((await page.screenshot()).equals(before)).toBe(false));
  await run('engine.resume(window)');
  const stopped = await run('return timer.frame');
  await game.frames(10);
  expect(await run('return timer.frame')).toBe(stopped);
  await run('engine.pause(window)');
  await card.evaluate((extension) => extension?.restoreContext());
  await soon(async () => expect((await page.screenshot()).equals(before)).toBe(true));
  await run('engine.resume(window)');
  await play(5);
});

test('the first press of a key, as the opening says how one walks, walks', async () => {
  await put(0, 1, -2, 0);
  await game.page.evaluate(() => window.explainWalking());
  await game.see('bubble');
  await holdKey('KeyW', () => game.page.waitForFunction(() => window.place().z > -1));
});
