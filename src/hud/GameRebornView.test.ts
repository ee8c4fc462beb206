import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { admire, tap } from '../../tests/adapter';
import { startLevel } from '../../tests/level';
import { DeathType } from '../base/DeathType';
import { SceneType } from '../base/SceneType';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { type Control, engine, stage, timer } from '../engine';
import { ScreenTable } from '../game/tables/ScreenTable';
import { HelpOne1View } from '../guide/screens/HelpOne1View';
import { HelpThree1View } from '../guide/screens/HelpThree1View';
import { GetSDK } from '../platform/GetSDK';
import type { SpaceAreaScene } from '../world/SpaceAreaScene';
import { GameLevelView } from './GameLevelView';
import { GameRebornView } from './GameRebornView';
import { HungerWarningView } from './HungerWarningView';

let scene: SpaceAreaScene;

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  scene = await startLevel(GameLevelView);
  Screens.Table = ScreenTable;
  scene.mType = SceneType.Transcript;
  GameData.IsOxygen = false;
  Object.assign(GameRoot.Ins, { onEnterSpaceAreaScene: vi.fn() });
});

afterEach(() => {
  scene.onUninit();
  timer.clear(scene);
  while (stage.root.numChildren > 0) stage.root.getChildAt(0).destroy();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

function wait(seconds: number) {
  for (let time = 0; time < seconds * 1000; time += 50) {
    vi.advanceTimersByTime(50);
    engine.step();
  }
}

/** The uppermost screen of a class. */
function find<V extends Control>(View: new (...args: never[]) => V): V | undefined {
  return stage.views.findLast((view): view is V => view instanceof View);
}

function screen(): GameRebornView {
  const view = find(GameRebornView);
  if (!view) throw new Error('No revive screen');
  return view;
}

/** The next videos end like this. */
const answerVideos = (ended: boolean, failed = false) =>
  vi.spyOn(GetSDK(), 'ShowVideoAd').mockImplementation((_spot, done) => done(ended, failed));

const meters = () => [PlayerAttribute.Hp, PlayerAttribute.Satiety, PlayerAttribute.Thirsty];

test('who runs out of air in a ruin is told so, and time stands still until the player is back', () => {
  const report = vi.spyOn(GetSDK(), 'eportAnalytics_ta');
  answerVideos(true);
  Object.assign(PlayerAttribute, { Hp: 3, Thirsty: 0 });
  wait(17);
  expect(find(GameRebornView)).toBeUndefined();
  wait(2);
  expect(screen().desLabel.text).toBe('太空中没有氧气，一旦缺氧就会有生命危险！');
  expect(report).toHaveBeenCalledWith('death', { death_type: '缺氧' });
  const before = meters();
  wait(30);
  expect(meters()).toEqual(before);
  tap(screen().useBtn);
  expect([...meters(), GameRoot.Ins.isPause]).toEqual([100, 100, 100, false]);
  // Nothing is left open, the warning of thin air neither.
  expect([find(GameRebornView), find(HungerWarningView)]).toEqual([undefined, undefined]);
});

test.each([
  { video: 'is watched', ended: true, failed: false, isBack: true, canShare: false },
  { video: 'is closed early', ended: false, failed: false, isBack: false, canShare: false },
  { video: "doesn't come, and friends can't be told", ended: false, failed: true, isBack: false, canShare: false },
  { video: "doesn't come, and friends are told", ended: false, failed: true, isBack: true, canShare: true },
])('the video $video: back to life is $isBack', ({ ended, failed, isBack, canShare }) => {
  answerVideos(ended, failed);
  vi.spyOn(GetSDK(), 'IsSupportShare').mockReturnValue(canShare);
  const share = vi.spyOn(GetSDK(), 'ShareGame').mockImplementation((done) => done?.(true));
  PlayerAttribute.addHp(-100, DeathType.Monster);
  admire();
  tap(screen().useBtn);
  if (find(GameRebornView)) tap(screen().useBtn);
  expect([PlayerAttribute.Hp > 0, share.mock.calls.length]).toEqual([isBack, canShare ? 1 : 0]);
});

test('the first fall costs nothing and brings a lesson, the next leads home without what was carried', () => {
  PackageManager.AddItem([new ItemData(ItemId.Rock, 5)]);
  const fall = () => {
    scene.isPlayerDie = true;
    scene.mLevelUI?.ShowRebornUI?.(DeathType.Fall);
    // Whoever fought on taps now on what is in the middle of the screen.
    engine.step(30);
    for (const button of [screen().useBtn, screen().backBtn]) tap(button);
    expect(scene.isPlayerDie).toBe(true);
    admire();
    return [screen().video_img.visible, screen().backBtn.visible];
  };
  expect(fall()).toEqual([false, false]);
  tap(screen().useBtn);
  expect([scene.isPlayerDie, find(HelpOne1View)?.item]).toEqual([false, { ...new ItemData(ItemId.Gold, 30) }]);
  find(HelpOne1View)?.onLeave();
  const owned = () => [ItemId.Sword, ItemId.Rock].map((id) => PackageManager.GetPackageItemById(id).Num);
  expect(owned()).toEqual([1, 5]);

  expect(fall()).toEqual([true, true]);
  tap(screen().backBtn);
  expect([...owned(), PackageManager.RoleArray[5].Itemid]).toEqual([0, 0, ItemId.Hook]);
  expect(GameRoot.Ins.onEnterSpaceAreaScene).toHaveBeenCalledOnce();
});

test('whoever dies over a meal keeps it, and neither it nor a late shot does anything to the dead', () => {
  PackageManager.AddItem([new ItemData(ItemId.BakedPotato, 2)]);
  scene.mLevelUI?.hotBar.ClickItem(1);
  const hud = find(GameLevelView);
  if (hud) tap(hud.useBtn);
  expect(GameRoot.Ins.isUseFood).toBe(true);
  PlayerAttribute.addHp(-100, DeathType.Monster);
  const shown = vi.spyOn(scene, 'ShowDeath');
  wait(5);
  scene.mPlayerEntity?.Hit(25, scene.mPlayerEntity.position);
  expect([PlayerAttribute.Hp, PackageManager.ItemArray[1].Num, GameRoot.Ins.isUseFood]).toEqual([0, 2, false]);
  expect(shown).not.toHaveBeenCalled();
});

test('nobody who has fallen is warned of hunger or thin air', () => {
  scene.isPlayerDie = true;
  scene.mLevelUI?.ShowRebornUI?.(DeathType.Fall);
  Object.assign(PlayerAttribute, { Satiety: 21, Thirsty: 21 });
  wait(19);
  expect(meters()).toEqual([100, 18, 18]);
  expect(find(HungerWarningView) ?? find(HelpThree1View)).toBeUndefined();
});

test('the warning of hunger closes for who has just eaten', () => {
  scene.mLevelUI?.ShowHungerWarningUI?.(0);
  Object.assign(PlayerAttribute, { Satiety: 15, Hungry: true });
  PlayerAttribute.addSatiety(-1);
  expect(find(HungerWarningView)).toBeDefined();
  PlayerAttribute.addSatiety(10);
  expect(find(HungerWarningView)).toBeUndefined();
});

test('under the guide the player is back at once; a scene that ends takes the screen along', () => {
  GameRoot.Ins.isGuide = true;
  PlayerAttribute.addHp(-100, DeathType.Monster);
  expect([PlayerAttribute.Hp, find(GameRebornView)]).toEqual([100, undefined]);
  GameRoot.Ins.isGuide = false;
  PlayerAttribute.addHp(-100, DeathType.Monster);
  const view = screen();
  scene.mLevelUI?.onLeave();
  expect(view.destroyed).toBe(true);
});
