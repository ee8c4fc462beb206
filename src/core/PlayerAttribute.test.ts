import { beforeEach, expect, test, vi } from 'vitest';
import { PlainHud } from '../../tests/hud';
import { loadSave } from '../../tests/save';
import { AttributeType } from '../base/AttributeType';
import { EventCenter } from '../base/EventCenter';
import { SceneType } from '../base/SceneType';
import { engine } from '../engine';
import { DummyAdapter } from '../platform/DummyAdapter';
import { GetSDK } from '../platform/GetSDK';
import { EnemyManager } from '../world/monsters/EnemyManager';
import { PlayerEntity } from '../world/PlayerEntity';
import { SpaceAreaScene } from '../world/SpaceAreaScene';
import { GameData } from './GameData';
import { ItemData } from './ItemData';
import { LevelScene } from './LevelScene';
import { PlayerAttribute } from './PlayerAttribute';
import { Screens } from './Screens';
import { ItemId } from './tables/ItemId';

/** A level without anything in it but what the player's meters concern. */
function newScene(mType = SceneType.SpaceArea) {
  const scene = new SpaceAreaScene();
  const player: PlayerEntity = Object.create(PlayerEntity.prototype);
  const hud = Object.assign(new PlainHud(), { ShowHungerWarningUI: vi.fn() });
  Object.assign(scene, { mType, mPlayerEntity: player, mLevelUI: hud });
  return {
    ShowDeath: vi.spyOn(scene, 'ShowDeath').mockReturnValue(),
    ShowHungerWarningUI: hud.ShowHungerWarningUI,
    SetSatietyMoveSpeed: vi.spyOn(player, 'SetSatietyMoveSpeed').mockReturnValue(),
  };
}

const Bring = vi.spyOn(Screens, 'Bring');

const set = (values: Partial<typeof PlayerAttribute>) => Object.assign(PlayerAttribute, values);
const ShowTips = vi.spyOn(DummyAdapter.prototype, 'ShowTips').mockReturnValue();
const eportAnalytics = vi.spyOn(DummyAdapter.prototype, 'eportAnalytics');
const heard: string[] = [];
let scene = newScene();

beforeEach(() => {
  loadSave();
  vi.clearAllMocks();
  scene = newScene();
  set({ Hungry: false, Thirstx: false });
  heard.length = 0;
  EventCenter.Ins.offAllCaller(heard);
  const { kShowRedBox, kHideRedBox, kShowTXDot } = EventCenter;
  for (const name of [kShowRedBox, kHideRedBox, kShowTXDot] as const)
    EventCenter.Ins.on(name, heard, () => heard.push(name));
});

test.each([
  [100, 4, 25, 30],
  [1454, 19, 149, 150],
  [1455, 20, 0, 0],
])('%i experience from the start leads to level %i with %i of %i', (gain, Level, Exp, ExpMax) => {
  set({ ExpMax: 15 });
  PlayerAttribute.ModifyAttribute(AttributeType.Exp, gain);
  expect({ ...PlayerAttribute }).toMatchObject({ Level, Exp, ExpMax });
  expect(eportAnalytics.mock.calls).toEqual([[83014, { v10: Level }]]);
  expect(GetSDK().Level).toBe(Level);
  expect(heard).toEqual(Level < 20 ? [EventCenter.kShowTXDot] : []);
});

test.each([
  [35, 45, EventCenter.kHideRedBox],
  [30, 40, EventCenter.kHideRedBox],
  [29, 39, EventCenter.kShowRedBox],
  [95, 100, EventCenter.kHideRedBox],
])('from %i HP, ten more are %i: %s', (from, to, event) => {
  set({ Hp: from });
  PlayerAttribute.addHp(10);
  expect([PlayerAttribute.Hp, ...heard]).toEqual([to, event]);
});

test('the player dies once', () => {
  PlayerAttribute.addHp(-150, 3);
  PlayerAttribute.addHp(-1, 3);
  expect(PlayerAttribute.Hp).toBe(0);
  expect(scene.ShowDeath.mock.calls).toEqual([[3]]);
});

test('hunger is told once each time: first with a meal, later with a warning, never in a challenge', () => {
  PlayerAttribute.addSatiety(-90);
  PlayerAttribute.addSatiety(-20);
  expect(Bring.mock.calls).toEqual([['HelpThree1View', new ItemData(ItemId.BakedPotato, 2)]]);
  expect(PlayerAttribute.Satiety).toBe(0);
  expect(scene.SetSatietyMoveSpeed).toHaveBeenLastCalledWith(0.2);
  PlayerAttribute.addSatiety(20);
  PlayerAttribute.addSatiety(-1);
  expect(scene.ShowHungerWarningUI.mock.calls).toEqual([[0]]);
  expect(ShowTips).toHaveBeenCalledTimes(2);

  const challenge = newScene(SceneType.Challenge);
  PlayerAttribute.addThirsty(-90);
  expect(challenge.ShowHungerWarningUI).not.toHaveBeenCalled();
});

test.each([
  { need: 'hunger', kind: 0, drain: PlayerAttribute.addSatiety, busyWith: 'a fight' },
  { need: 'thin air', kind: 1, drain: PlayerAttribute.addThirsty, busyWith: 'a window' },
])(
  'in the middle of $busyWith $need is told, and its window waits for the end, unless it is over by then',
  ({ kind, drain, busyWith }) => {
    GameData.FirstHunger = false;
    const manager = new EnemyManager(LevelScene.Ins ?? expect.fail());
    Object.assign(LevelScene.Ins ?? {}, { EnemyManager: manager });
    const isFight = vi.spyOn(manager, 'isFight', 'get').mockReturnValue(busyWith === 'a fight');
    const areOpen = vi.spyOn(Screens, 'areOpen', 'get').mockReturnValue(busyWith === 'a window');
    drain(-90);
    drain(20);
    drain(-20);
    engine.step(60);
    expect([scene.ShowHungerWarningUI.mock.calls, ShowTips.mock.calls.length]).toEqual([[], 2]);
    for (const busy of [isFight, areOpen]) busy.mockReturnValue(false);
    engine.step(60);
    expect(scene.ShowHungerWarningUI.mock.calls).toEqual([[kind]]);

    for (const busy of [isFight, areOpen]) busy.mockReturnValue(true);
    drain(20);
    drain(-20);
    drain(20);
    for (const busy of [isFight, areOpen]) busy.mockRestore();
    engine.step(60);
    expect(scene.ShowHungerWarningUI).toHaveBeenCalledOnce();
  },
);

test('items change attributes within bounds', () => {
  const { Defense, MaxThirst, MaxHealth, Oxygen, ResHeat, MaxRefugeLevel } = AttributeType;
  PlayerAttribute.ModifyAttribute(Defense, -5);
  expect(PlayerAttribute.Defense).toBe(0);
  set({ Defense: 3, Oxygen: 10 });
  for (const [type, delta] of [
    [Defense, -5],
    [MaxThirst, 20],
    [MaxHealth, -20],
    [Oxygen, -30],
    [ResHeat, 35],
  ])
    PlayerAttribute.ModifyAttribute(type, delta);
  expect({ ...PlayerAttribute }).toMatchObject({
    Defense: -2,
    ThirstyMaxNum: 120,
    HpMaxNum: 80,
    Hp: 80,
    Oxygen: 0,
    EquipHeat: 0.8,
  });
  PlayerAttribute.ModifyAttribute(MaxRefugeLevel, 5);
  expect(ShowTips).toHaveBeenCalledWith('无效属性类 112');
});
