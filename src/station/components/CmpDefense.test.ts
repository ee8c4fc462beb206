import { beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { BuildConfig } from '../../base/BuildConfig';
import { PrefabPath } from '../../base/PrefabPath';
import { SceneType } from '../../base/SceneType';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { addPrefab, engine, Node3D, Vector3 } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { AttackerType } from '../AttackerType';
import type { BuildingEntity } from '../BuildingEntity';
import { ComponentFactory } from '../ComponentFactory';
import { CannonView } from '../screens/CannonView';
import { CmpDefense } from './CmpDefense';

beforeEach(() => {
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = { CannonView: { View: CannonView } };
  for (const name of ['EFireWave', 'ELightningWave', 'EShield1', 'EBomb2Explode']) {
    addPrefab(PrefabPath(name), new Node3D(name));
  }
});

function open({ mComponent }: BuildingEntity): CannonView {
  if (!(mComponent instanceof CmpDefense)) throw new Error('It defends nothing');
  return mComponent.OnOpenUI();
}

test('a level is paid in full or not at all, and the third is the last', () => {
  vi.spyOn(BuildConfig, 'isTestBuild', 'get').mockReturnValue(false);
  const gun = place(makeStation([]), ItemId.SmallCannon, 0, 0, 0);
  const view = open(gun);
  tap(view.bingoBtn);
  tap(view.upgradeBtn);
  expect([gun.Info.Level, tipTexts()]).toEqual([1, ['材料不足']]);
  PackageManager.AddItem([2101, 2105, 2109, 2102, 2106, 2110].map((id) => new ItemData(id, 4)));
  tap(view.upgradeBtn);
  // The second of two hurried taps pays for nothing.
  tap(view.upgradeBtn);
  expect([gun.Info.Level, view.upgradeBox.visible, view.levelLabel.text]).toEqual([2, true, '等级 2']);
  engine.step(30);
  tap(view.upgradeBtn);
  expect([gun.Info.Level, view.upgradeBox.visible]).toEqual([3, false]);
  tap(view.bingoBtn);
  expect([view.upgradeBox.visible, tipTexts().at(-1)]).toEqual([false, '已达满级']);
  expect(PackageManager.GetPackageItemById(2101).Num).toBe(1);
});

test('a dome takes the hits for the cells around it, and goes with its building', () => {
  const station = makeStation([]);
  const shield = place(station, ItemId.EnergyShield, 0, 0, 0);
  const [inside, outside] = [place(station, ItemId.Block, 1, 1, 1), place(station, ItemId.Block, 2, 0, 0)];
  const whole = [shield.Hp, inside.Hp, outside.Hp];
  for (const block of [inside, outside]) block.hit(1, AttackerType.Enemy);
  expect([shield.Hp, inside.Hp, outside.Hp]).toEqual([whole[0] - 1, whole[1], whole[2] - 1]);
  const domes = () => LevelScene.Ins?.mScene?.nodes.filter(({ name }) => name === 'EShield1').length;
  shield.EnableDisplay();
  expect(domes()).toBe(1);
  shield.ConvertToDrop();
  expect(domes()).toBe(0);
});

test('whoever raids a base is burnt, slowed down and blown up once; at home nothing happens', () => {
  const suffer = (type: SceneType) => {
    const station = makeStation([], type);
    const player = { position: new Vector3(2, 0, 0), HitPos: new Vector3(2, 1, 0), canBeHit: true };
    const challenger = { ...player, Hit: vi.fn(), addBuff: vi.fn() };
    Object.assign(LevelScene.Ins ?? {}, { mPlayerEntity: challenger });
    const traps = [ItemId.Landmine, ItemId.FlameTrap, ItemId.SlowField].map((id, z) => place(station, id, 0, 0, z));
    for (const trap of traps) trap.EnableDisplay();
    for (let frame = 0; frame < 40; frame++) {
      engine.step();
      for (const trap of traps) trap.onUpdate();
    }
    return [challenger.Hit.mock.calls.map(([damage]) => damage), challenger.addBuff.mock.calls.length];
  };
  expect(suffer(SceneType.Challenge)).toEqual([[50, 5, 5], 40]);
  expect(suffer(SceneType.SpaceArea)).toEqual([[], 0]);
});
