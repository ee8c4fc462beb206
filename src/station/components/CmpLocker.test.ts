import { afterEach, expect, test } from 'vitest';
import { startLevel } from '../../../tests/level';
import { GameStorage } from '../../core/GameStorage';
import { ItemConfig } from '../../core/ItemConfig';
import { LevelScene } from '../../core/LevelScene';
import { Mailbox } from '../../core/Mailbox';
import { OwedRewards } from '../../core/OwedRewards';
import { PackageManager } from '../../core/PackageManager';
import { ItemId } from '../../core/tables/ItemId';
import { engine, timer, Vector3 } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { BuildingConfig } from '../BuildingConfig';
import { ComponentFactory } from '../ComponentFactory';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { CmpLocker } from './CmpLocker';

const PLACE = { x: 9, y: 1, z: 9 };
/** Fifteen materials. */
const contents = ItemConfig.ItemTables.filter(({ Id }) => Id > ItemId.Rock && Id <= ItemId.Rock + 15);

afterEach(() => {
  timer.clear(LevelScene.Ins ?? {});
  LevelScene.Ins?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
});

/** Takes down a locker full of different things. */
async function takeDown() {
  ComponentFactory.Table = componentTable;
  const { BuildingSys, mPlayerEntity } = await startLevel();
  const config = BuildingConfig.GetBuildingConfigWithID(ItemId.LargeLocker) ?? expect.fail();
  const locker = BuildingSys?.DoCreateBuiding(PLACE, config) ?? expect.fail();
  if (!(locker.mComponent instanceof CmpLocker)) throw new Error('No locker');
  const { Item } = locker.mComponent.saved;
  for (const [i, { Id, Type }] of contents.entries()) Object.assign(Item[i], { Itemid: Id, Num: 2, Type });
  locker.tellChange();
  BuildingSys?.DoRemoveBuilding(locker, 1);
  return mPlayerEntity ?? expect.fail();
}

/** How much the player has of each thing that was in the locker, and of the locker itself. */
function owned() {
  const mailed = PackageManager.ResetGiftArray(Mailbox.Mails.flatMap(({ Items }) => Items));
  const inMail = (id: number) => mailed.find(({ Id }) => Id === id)?.Num ?? 0;
  const things = [...contents.map(({ Id }) => Id), ItemId.LargeLocker];
  return things.map((id) => PackageManager.GetPackageItemById(id).Num + inMail(id));
}

test('a locker that was taken down, and what it held, is not lost when the game ends before it is picked up', async () => {
  await takeDown();
  await Promise.resolve();
  GameStorage.Load();
  expect(HomeBuildingSave.BuildingSave.some(({ ConfigID }) => ConfigID === ItemId.LargeLocker)).toBe(false);
  OwedRewards.payAll();
  expect(owned()).toEqual([...contents.map(() => 2), 1]);
});

test('what the player has picked up does not come again, and what the backpack had no room for does', async () => {
  const player = await takeDown();
  for (const cell of PackageManager.PackageAllItemArray) {
    Object.assign(cell, { Itemid: ItemId.Pistol, Num: 1 });
  }
  player.position = new Vector3(PLACE.x, PLACE.y, PLACE.z);
  engine.step(10);
  const pickedUp = owned().filter((count) => count === 2).length;
  expect(pickedUp).toBeGreaterThan(2);
  expect(pickedUp).toBeLessThan(15);
  OwedRewards.payAll();
  expect(owned()).toEqual([...contents.map(() => 2), 1]);
});
