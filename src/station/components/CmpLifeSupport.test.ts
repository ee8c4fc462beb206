import { beforeEach, expect, test } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { makeStation, place } from '../../../tests/station';
import { LevelScene } from '../../core/LevelScene';
import { PackageManager } from '../../core/PackageManager';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { Screens } from '../../core/Screens';
import { engine } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { AttackerType } from '../AttackerType';
import type { BuildingEntity } from '../BuildingEntity';
import { BuildingSystem } from '../BuildingSystem';
import { ComponentFactory } from '../ComponentFactory';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { ProductionConfig } from '../ProductionConfig';
import { GameMaintainView } from '../screens/GameMaintainView';
import { CmpLifeSupport } from './CmpLifeSupport';

beforeEach(() => {
  clearStage();
  startAdapter();
  ComponentFactory.Table = componentTable;
  Screens.Table = { GameMaintainView: { View: GameMaintainView } };
});

function open({ mComponent }: BuildingEntity) {
  if (!(mComponent instanceof CmpLifeSupport)) throw new Error('No life support');
  return mComponent.OnOpenUI();
}

test.each([
  ['HpMaxNum', 1210, '玩家生命上限+'],
  ['SatietyMaxNum', 1211, '玩家饱食度上限+'],
] as const)('%s is higher as long as building %d stands', (name, id, gain) => {
  const maximum = () => PlayerAttribute[name];
  let station = makeStation();
  const find = () => station.getBuildigByConfigId(id) ?? place(station, id, 3, 1, 0);
  const steps = [maximum()];
  const view = open(find());
  steps.push(maximum());
  expect([view.lab_produceSpeed1.text, view.lab_produceSpeed2.text]).toEqual([`${gain}20`, `${gain}40`]);
  for (let level = 1; level < 5; level++) {
    PackageManager.AddItem(ProductionConfig.GetProductionUpgrateRequireItems(id)[level].map((cost) => ({ ...cost })));
    tap(view.btn_upgrade);
    engine.step(30);
    steps.push(maximum());
  }
  expect([view.btn_upgrade.disabled, view.lab_produceSpeed1.text]).toEqual([true, '']);
  expect(tipTexts().at(-1)).toContain('建筑升级成功！');

  station.onUninit();
  station = new BuildingSystem();
  if (LevelScene.Ins) LevelScene.Ins.BuildingSys = station;
  station.onInit(new HomeBuildingSave());
  steps.push(maximum());

  station.PlayerRemoveBuiding(find());
  steps.push(maximum());
  find().hit(1000, AttackerType.Enemy);
  steps.push(maximum());
  station.ForceRemoveBuilding(find());
  steps.push(maximum());
  expect(steps).toEqual([100, 120, 140, 160, 180, 200, 200, 100, 100, 100]);
});
