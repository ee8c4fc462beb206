import { ItemId } from '../../core/tables/ItemId';
import '../../../tests/save';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearStage, startAdapter, tap, tipTexts } from '../../../tests/adapter';
import { config, makeStation, place } from '../../../tests/station';
import { GuideStep } from '../../base/GuideStep';
import { GameData } from '../../core/GameData';
import { ItemConfig } from '../../core/ItemConfig';
import { ItemData } from '../../core/ItemData';
import { LevelScene } from '../../core/LevelScene';
import { Mailbox } from '../../core/Mailbox';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { stage, timer } from '../../engine';
import { componentTable } from '../../game/tables/componentTable';
import { BaseSDK } from '../../platform/BaseSDK';
import { SkinConfig } from '../../progression/skins/SkinConfig';
import { SkinView } from '../../progression/skins/screens/SkinView';
import { BusinessmanManager } from '../../world/BusinessmanManager';
import { BuildingEntity } from '../BuildingEntity';
import type { BuildingSystem } from '../BuildingSystem';
import { BuildingUtil } from '../BuildingUtil';
import { ComponentFactory } from '../ComponentFactory';
import { HomeBuildingSave } from '../HomeBuildingSave';
import { ExchangeView } from '../screens/ExchangeView';

const { Axe, Block, PowerCube, Merchant } = ItemId;

/** Its fragments lie on the shelf now and then. */
const SKIN = 104;
/** Rows: one for a cube, one for a video, five pieces of wood for a video. */
const [PICKAXE, CUBES, WOOD] = [3, 0, 14];
let station: BuildingSystem;

beforeEach(() => {
  startAdapter();
  Screens.Table = { ExchangeView: { View: ExchangeView } };
  ComponentFactory.Table = componentTable;
  station = makeStation();
});
afterEach(() => {
  vi.restoreAllMocks();
  clearStage();
  LevelScene.Ins?.BuildingSys?.onUninit();
  ComponentFactory.Table = { byType: {}, byDefense: {} };
});

/** The trades with the merchant whose shelf holds these rows of the table. */
function visit(...rows: number[]): ExchangeView {
  const info = BuildingUtil.CreateBuildingInfo(config(Merchant), { x: 2, y: 1, z: 1 });
  const ComponentData = { other: [[1, 1, 1], 200, 1, rows] };
  return open(new BuildingEntity(config(Merchant), { ...info, ComponentData }));
}

function open({ OnClickBuilding }: BuildingEntity): ExchangeView {
  OnClickBuilding?.();
  const top = stage.root.getChildAt(stage.root.numChildren - 1);
  if (!(top instanceof ExchangeView)) throw new Error('No shelf');
  return top;
}

const held = (id: number) => PackageManager.GetPackageItemById(id).Num;
const choose = ({ itemList }: ExchangeView, place: number) => tap(itemList.cells[place]);

function play(seconds: number) {
  for (let frame = 0; frame < seconds * 10; frame++) {
    timer.advance(100);
    station.mBuildingData.onUpdate();
  }
}

test('a thing costs its price and is there once', () => {
  const shelf = visit(PICKAXE, CUBES, PICKAXE);
  const marks = () => shelf.itemList.cells.map(({ parts }) => parts.outImg.visible);
  expect(shelf.buyBtn.disabled).toBe(true);
  choose(shelf, 0);
  tap(shelf.buyBtn);
  expect([tipTexts().at(-1), marks()]).toEqual(['能量方块不足', [false, false, false]]);
  PackageManager.AddItem([new ItemData(PowerCube, 2)]);
  tap(shelf.buyBtn);
  expect([held(PowerCube), held(2203), marks(), shelf.buyBtn.disabled]).toEqual([1, 1, [true, false, false], true]);
  choose(shelf, 0);
  expect([tipTexts().at(-1), shelf.buyBtn.disabled]).toEqual(['该物品已售罄', true]);
  // The table stays as it is, whatever the backpack does with what it is given.
  expect(ItemConfig.GetNpcItem(1, PICKAXE)?.item).toMatchObject({ Id: Axe, Num: 1 });
});

test('what was paid with a video is what lay where the button was pressed, and finds room in the mailbox', () => {
  const videos: ((ended: boolean, failed: boolean) => void)[] = [];
  vi.spyOn(BaseSDK.prototype, 'ShowVideoAd').mockImplementation((_, done) => videos.push(done));
  for (const cell of [...PackageManager.ItemArray, ...PackageManager.PackageAllItemArray])
    Object.assign(cell, { Itemid: Block, Num: 99 });
  const shelf = visit(CUBES, PICKAXE, WOOD);
  choose(shelf, 2);
  tap(shelf.buyBtn);
  tap(shelf.buyBtn);
  choose(shelf, 1);
  videos[0](false, false);
  videos[1](true, false);
  expect(Mailbox.Mails.at(-1)?.Items).toMatchObject([{ Id: 2009, Num: 5 }]);
  tap(shelf.refreshBtn);
  shelf.onLeave();
  videos[2](true, false);
  expect(Mailbox.Mails).toHaveLength(1);
});

test('after five minutes of play it is gone, and leaves the others and nothing behind', () => {
  const before = JSON.stringify(HomeBuildingSave.BuildingSave);
  const stay = place(station, Merchant, 2, 1, 1);
  play(100);
  stay.Info.Damage = true;
  play(300);
  stay.Info.Damage = false;
  const shelf = open(stay);
  play(100);
  expect(shelf.timeLabel.text).toBe('00:01:40');
  play(101);
  expect([shelf.destroyed, tipTexts().at(-1)]).toEqual([true, '商人已离开']);
  for (let visits = 0; visits < 100; visits++) place(station, Merchant, visits % 3, 1, 5 + visits);
  play(301);
  expect(station.getBuildingCountByConfigID(Merchant)).toBe(0);
  expect(JSON.stringify(HomeBuildingSave.BuildingSave)).toBe(before);
});

test('the skins that it sells lead to it while it is there', () => {
  const go = () => {
    const skins = stage.addChild(new SkinView());
    tap(skins.skinList.cells[SkinConfig.SkinTable.findIndex(({ Id }) => Id === SKIN)]);
    tap(skins.goBtn);
    return stage.root.numChildren > 0 && stage.root.getChildAt(stage.root.numChildren - 1) instanceof ExchangeView;
  };
  expect([go(), tipTexts().at(-1)]).toEqual([false, '请耐心等待太空商人的到来']);
  place(station, Merchant, 2, 1, 1);
  expect(go()).toBe(true);
});

test('it comes ten minutes after the opening at the earliest, and then again and again', () => {
  GameData.guideStep = GuideStep.End - 1;
  const visits = new BusinessmanManager({ BuildingSys: station });
  const times: number[] = [];
  const start = timer.now;
  for (let minute = 0; minute < 200; minute++) {
    if (minute === 40) GameData.guideStep = GuideStep.End;
    timer.advance(60_000);
    visits.onUpdate();
    if (station.getBuildingCountByConfigID(Merchant) > times.length) times.push((timer.now - start) / 60_000);
  }
  const waits = times.map((time, i) => time - (times[i - 1] ?? 40));
  expect(waits.length).toBeGreaterThan(4);
  expect(Math.min(...waits)).toBeGreaterThanOrEqual(10);
  expect(Math.max(...waits)).toBeLessThanOrEqual(31);
});
