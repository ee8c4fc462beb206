import { expect, test } from 'vitest';
import { checkBuildings } from './checkBuildings';
import { ItemId } from './tables/ItemId';

const WHOLE = {
  ConfigID: ItemId.Block,
  Grid: { x: 1, y: 2, z: -3 },
  RotDir: 90,
  Level: 2,
  ComponentData: { Num: 5 },
  OnlyId: 0,
};
const BARE = { ConfigID: ItemId.Block, Grid: { x: 1, y: 2, z: -3 }, RotDir: 0, Level: 1, ComponentData: null };

test.each([
  ['a whole one', { ...WHOLE, OnlyId: 8, Damage: true }, { ...WHOLE, OnlyId: 8, Damage: true }],
  ['one with nothing but its place', { ConfigID: ItemId.Block, Grid: { x: 1, y: 2, z: -3 } }, BARE],
  [
    'one full of nonsense',
    { ...BARE, RotDir: 'x', Level: 1e300, ComponentData: [1], OnlyId: -1, Damage: 3, more: 1 },
    BARE,
  ],
  ['null', null, undefined],
  ['a number', 7, undefined],
  ['one of no kind', { ...BARE, ConfigID: null }, undefined],
  ['one nowhere', { ...BARE, Grid: { x: 1, y: 2 } }, undefined],
  ['one too far away', { ...BARE, Grid: { x: 1e9, y: 0, z: 0 } }, undefined],
  ['one between two cells', { ...BARE, Grid: { x: 0.5, y: 0, z: 0 } }, undefined],
])('of a list with %s the sound part is taken', (_, building, sound) => {
  expect(checkBuildings([WHOLE, building])).toEqual(sound ? [WHOLE, sound] : [WHOLE]);
});

test('an id belongs to one building', () => {
  expect(checkBuildings([WHOLE, WHOLE]).map(({ OnlyId }) => OnlyId)).toEqual([0, undefined]);
});
