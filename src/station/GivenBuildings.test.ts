import { beforeEach, expect, test, vi } from 'vitest';
import { startAdapter } from '../../tests/adapter';
import { makeStation, place } from '../../tests/station';
import { GameData } from '../core/GameData';
import { GameStorage } from '../core/GameStorage';
import { Mailbox } from '../core/Mailbox';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { ItemId } from '../core/tables/ItemId';
import { FriendModel } from '../friends/FriendModel';
import { openFriends } from '../friends/openFriends';
import { componentTable } from '../game/tables/componentTable';
import { openRift } from '../raids/openRift';
import { HttpApi } from '../server/HttpApi';
import type { BuildingSystem } from '../station/BuildingSystem';
import { ComponentFactory } from '../station/ComponentFactory';

const { Block, GravityCannon, LifeSupport, Rift } = ItemId;

let station: BuildingSystem;
const count = (id: number) => station.getBuildingCountByConfigID(id);
const mailed = () => Mailbox.Mails.map(({ Items }) => Items.map(({ Id, Num }) => [Id, Num]));

function comeFarther() {
  openRift(station);
  openFriends(station);
}

beforeEach(() => {
  startAdapter();
  ComponentFactory.Table = componentTable;
  station = makeStation();
});

test('the broken cannon comes with the second area, once, and mails back what stood in its way', () => {
  comeFarther();
  expect(count(GravityCannon)).toBe(0);
  place(station, Block, -6, 0, -5);
  const inTheWay = place(station, LifeSupport, -7, 1, -4);
  inTheWay.setLevel(3);
  GameData.FarId = 9002;
  comeFarther();
  const cannon = station.getBuildigByConfigId(GravityCannon);
  expect([cannon?.Info.Grid, cannon?.Info.Level]).toEqual([{ x: -6, y: 1, z: -5 }, 0]);
  expect([cannon?.cells.every((cell) => station.FindBuildingByGrid(cell) === cannon), count(Rift)]).toEqual([true, 0]);
  // The barn and its two upgrades; the block may stay.
  expect([mailed()[0], mailed().length]).toEqual([[[LifeSupport, 1]], 3]);
  const blocks = count(Block);
  comeFarther();
  expect([count(GravityCannon), count(Block), mailed().length]).toEqual([1, blocks, 3]);
});

test('whoever gets the portal can be raided from then on', () => {
  const upload = vi.spyOn(HttpApi, 'SynBuildingSystem').mockReturnValue();
  Object.assign(PlayerAttribute, { Level: 3 });
  GameStorage.ServerCopySeen = true;
  GameData.FarId = 9003;
  comeFarther();
  const [[buildings]] = upload.mock.calls;
  expect(buildings.some(({ ConfigID }) => ConfigID === Rift)).toBe(true);
});

test('who comes to the third area with a cannon of their own gets the portal alone', () => {
  place(station, GravityCannon, 9, 1, 9);
  place(station, Block, 0, 2, -11);
  GameData.FarId = 9003;
  comeFarther();
  expect([count(GravityCannon), count(Rift), FriendModel.UnlockFriend]).toEqual([1, 1, true]);
  expect(mailed()).toEqual([[[Block, 1]]]);
});
