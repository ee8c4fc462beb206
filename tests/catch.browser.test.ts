import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { StagePage } from './page';
import { calm, openStation, play as playOn } from './stationPage';

interface Belongings {
  things: number;
  blocks: number;
  buildings: number;
  food: number;
  /** Of the weapon in hand. */
  weapon: number | undefined;
  isBusy: boolean;
}

declare global {
  interface Window {
    has(): Belongings;
    /** Lets something drift past in the middle of the view as the next finger comes down. */
    bring(distance: number): void;
    look(yaw: number, degreesDown: number): void;
    /** All that the player has from now on, from the first cell on. */
    carry(...items: [id: number, count: number][]): void;
  }
}

const SCRIPT = `
import { LevelScene } from '/src/core/LevelScene.ts';
import { stage } from '/src/engine/index.ts';
import { ItemData } from '/src/core/ItemData.ts';
import { PackageManager } from '/src/core/PackageManager.ts';

const level = () => LevelScene.Ins;
const player = () => level().mPlayerEntity;
const count = (isSo) => [...PackageManager.ItemArray, ...PackageManager.PackageAllItemArray]
  .reduce((sum, cell) => sum + (cell.Itemid !== null && isSo(cell.Itemid) ? cell.Num : 0), 0);
window.has = () => ({
  things: count(() => true),
  blocks: count((id) => id === 1101),
  buildings: level().BuildingSys.mBuildingData.Buildings.length,
  food: count((id) => id === 2119),
  weapon: player().WeaponCfg?.Id,
  isBusy: player().mState !== 0,
});
window.carry = (...items) => {
  for (const cell of [...PackageManager.ItemArray, ...PackageManager.PackageAllItemArray]) cell.Itemid = null;
  for (const [id, count] of items) PackageManager.AddItem([new ItemData(id, count)]);
};
window.look = (yaw, degrees) => {
  player().mPlayer.eulerY = yaw;
  player().Turn({ x: 0, y: (degrees - player().eyes.mCameraAxisX) * 18 / Math.PI });
};
window.bring = (distance) => stage.events.on('down', window, () => {
  stage.events.offAllCaller(window);
  const { mCamera } = player();
  const floats = level().FloatingMgr.FloatingList.filter((float) => !float.isHit && float.model.name !== 'Float14');
  floats[0].model.position.copy(mCamera.worldPosition).addScaledVector(mCamera.forward, distance);
});`;

/** A display that shows only so many pictures a second. */
const slowDisplay = (pictures: number) => `{
  const draw = requestAnimationFrame.bind(window);
  let shown = 0;
  window.requestAnimationFrame = (next) => {
    const wait = (time) => {
      if (time !== shown && time - shown < ${1000 / pictures - 4}) return draw(wait);
      shown = time;
      next(time);
    };
    return draw(wait);
  };
}`;

describe.each([60, 20])('on a display of %d pictures a second, by touches alone,', (pictures) => {
  let game: StagePage;

  const has = () => game.page.evaluate(() => window.has());
  const play = (frames: number) => playOn(game, frames);
  const look = async (yaw: number, down: number) => {
    await game.page.evaluate(([y, d]) => window.look(y, d), [yaw, down] as const);
    await play(2);
  };
  const rest = () => game.page.waitForFunction(() => !window.has().isBusy);
  /** A cell of the hot bar, from 0. */
  const choose = (cell: number) => game.tap('itemList', (cell + 0.5) / 8);

  const holdMiddle = (until: () => Promise<unknown>) => game.drag('aimImg', 0, 0, until);
  const tapMiddle = () => holdMiddle(() => play(4));

  beforeAll(async () => {
    game = await openStation(SCRIPT, { script: slowDisplay(pictures) });
  });

  afterAll(() => game.close());
  beforeEach(() => calm(game));

  test('ten things are caught', async () => {
    await game.tap('buildBtn');
    await look(0, -15);
    for (let throws = 0; throws < 10; throws++) {
      const { things } = await has();
      await game.page.evaluate((distance) => window.bring(distance), 10 + throws);
      await game.tap(throws % 2 ? 'attack1Btn' : 'attack2Btn');
      await game.page.waitForFunction((before) => window.has().things > before, things);
      await rest();
    }
  });

  test('three blocks are placed, one is taken back, food is eaten, weapons change', async () => {
    await game.page.evaluate(() => window.carry([2206, 1], [1101, 5], [2119, 2]));
    const [sword, blocks, food] = [0, 1, 2];
    const before = await has();
    await choose(blocks);
    await look(90, 22);
    await tapMiddle();
    await rest();
    await look(90, 38);
    await tapMiddle();
    await rest();
    await look(60, 30);
    await game.tap('useBtn');
    await rest();
    expect(await has()).toMatchObject({ buildings: before.buildings + 3, blocks: before.blocks - 3 });

    await choose(sword);
    expect((await has()).weapon).toBe(5006);
    await look(90, 23);
    await holdMiddle(() => game.page.waitForFunction((count) => window.has().buildings < count, before.buildings + 3));
    expect((await has()).buildings).toBe(before.buildings + 2);

    await choose(food);
    await game.tap('useBtn');
    await game.page.waitForFunction((count) => window.has().food < count, before.food);
    await rest();
    expect(game.errors).toEqual([]);
  });
});
