import { beforeEach, expect, test } from 'vitest';
import { startAdapter } from '../../tests/adapter';
import { makeStation, place } from '../../tests/station';
import { GameData } from '../core/GameData';
import { Mailbox } from '../core/Mailbox';
import { componentTable } from '../game/tables/componentTable';
import { FriendModel } from '../online/FriendModel';
import type { BuildingSystem } from './BuildingSystem';
import { ComponentFactory } from './ComponentFactory';
import { GivenBuildings } from './GivenBuildings';

const [CANNON, PORTAL, BLOCK, BARN] = [1603, 10002, 1101, 1210];
let station: BuildingSystem;
const count = (id: number) => station.getBuildingCountByConfigID(id);
const mailed = () => Mailbox.Mails.map(({ Items }) => Items.map(({ Id, Num }) => [Id, Num]));

beforeEach(() => {
  startAdapter();
  ComponentFactory.Table = componentTable;
  station = makeStation();
});

test('the broken cannon comes with the second area, once, and mails back what stood in its way', () => {
  GivenBuildings.place(station);
  expect(count(CANNON)).toBe(0);
  place(station, BLOCK, -6, 0, -5);
  const inTheWay = place(station, BARN, -7, 1, -4);
  inTheWay.setLevel(3);
  GameData.FarId = 9002;
  GivenBuildings.place(station);
  const cannon = station.getBuildigByConfigId(CANNON);
  expect([cannon?.Info.Grid, cannon?.Info.Level]).toEqual([{ x: -6, y: 1, z: -5 }, 0]);
  expect([cannon?.cells.every((cell) => station.FindBuildingByGrid(cell) === cannon), count(PORTAL)]).toEqual([
    true,
    0,
  ]);
  // The barn and its two upgrades; the block may stay.
  expect([mailed()[0], mailed().length]).toEqual([[[BARN, 1]], 3]);
  const blocks = count(BLOCK);
  GivenBuildings.place(station);
  expect([count(CANNON), count(BLOCK), mailed().length]).toEqual([1, blocks, 3]);
});

test('who comes to the third area with a cannon of their own gets the portal alone', () => {
  place(station, CANNON, 9, 1, 9);
  place(station, BLOCK, 0, 2, -11);
  GameData.FarId = 9003;
  GivenBuildings.place(station);
  expect([count(CANNON), count(PORTAL), FriendModel.UnlockFriend]).toEqual([1, 1, true]);
  expect(mailed()).toEqual([[[BLOCK, 1]]]);
});
