import { beforeAll, expect, test, vi } from 'vitest';
import { admire, tap } from '../../../tests/adapter';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import { EventCenter } from '../../base/EventCenter';
import { FirstTriggerType } from '../../base/FirstTriggerType';
import { GameData } from '../../core/GameData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { engine, stage, Vector3 } from '../../engine';
import type { Game } from '../../game/Game';
import { GameLevelView } from '../../hud/GameLevelView';
import { GetRewardsView } from '../../hud/GetRewardsView';
import { GetSDK } from '../../platform/GetSDK';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import { ClearanceView } from './ClearanceView';

let root: Game;

beforeAll(async () => {
  root = await startWith(settled);
  root.onEnterSpaceAreaScene();
  await playUntil(() => root._ModleLevelScene?.isInit === true);
});

function shown<View>(Kind: abstract new (...args: never[]) => View): View {
  const view = stage.views.find((one): one is typeof one & View => one instanceof Kind);
  if (!view) throw new Error(`No ${Kind.name}`);
  return view;
}

test('the first way into the first ruin, for a video, leads to its easier copy, which pays for all its goals', async () => {
  GameData.Gold = 24;
  const ruin = SpaceAreaData.GetTranscript(10001);
  if (!ruin) throw new Error('No ruin');
  const map = Screens.Open('GameMapView');
  const entry = Screens.Open('TranscriptTipView', ruin);
  await playUntil(() => entry.alpha === 1);
  vi.spyOn(GetSDK(), 'ShowVideoAd').mockImplementationOnce((_spot, done) => done(true, false));
  tap(entry.adBtn);
  // The fee is taken there: what can't be loaded costs nothing.
  expect([GameData.Gold, root.TranscriptId, map.destroyed, entry.destroyed]).toEqual([49, 100011, true, true]);
  expect(GameData.GetFristTrigger(FirstTriggerType.GoTranscript)).toBe(true);
  await playUntil(() => root._ModleLevelScene?.isInit === true);
  expect(GameData.Gold).toBe(24);

  // Nothing covers the first look.
  engine.step(130);
  const reach = (goal: 0 | 1 | 2, times: number) => {
    for (let i = 0; i < times; i++) EventCenter.Ins.event(EventCenter.kAddTarget, goal);
  };
  reach(0, 3);
  reach(2, 8);
  expect(() => shown(ClearanceView)).toThrow();
  reach(1, 1);
  const clearance = shown(ClearanceView);
  await playUntil(() => clearance.visible && clearance.box.scaleX === 1);
  admire();
  const player = root._ModleLevelScene?.mPlayerEntity;
  const lootPlace = player?.position.add(new Vector3(3, 0, 0)) ?? new Vector3();
  const drops = root._ModleLevelScene?.DropItemManger;
  drops?.drop([{ Id: 2001, Num: 1 }], lootPlace);
  drops?.drop([{ Id: ItemId.SteamCore, Num: 1 }], lootPlace.clone().setX(lootPlace.x + 5));
  tap(clearance.thanksBtn);
  shown(GetRewardsView).onLeave();
  expect(PackageManager.GetPackageItemById(2034).Num).toBe(2);
  const { mouseLocation } = shown(GameLevelView);
  engine.step(60);
  expect(mouseLocation.visible).toBe(false);
  if (player) player.position = lootPlace;
  engine.step(60);
  expect(mouseLocation.visible).toBe(false);
  // There is no room for the other one.
  while (PackageManager.AddItem([{ Id: ItemId.Sword, Num: 1 }]));
  engine.step(60);
  expect(mouseLocation.visible).toBe(true);

  reach(1, 1);
  root.onEnterSpaceAreaScene();
  expect(PackageManager.GetPackageItemById(2034).Num).toBe(4);
  expect(() => shown(ClearanceView)).toThrow();
});
