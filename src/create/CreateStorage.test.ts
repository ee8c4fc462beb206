import { expect, test } from 'vitest';
import { loadSave } from '../../tests/save';
import { BuildConfig } from '../base/BuildConfig';
import { SavedFields } from '../core/SavedFields';
import { ItemId } from '../core/tables/ItemId';
import { CreateMapBuildingSave } from './CreateMapBuildingSave';
import { CreateState } from './CreateState';
import { CreateStorage } from './CreateStorage';

test('of the maps only the damaged ones begin anew, and no cell is missing', () => {
  loadSave();
  const block = { ConfigID: ItemId.Block, Grid: { x: 1, y: 0, z: 2 } };
  const save = {
    Version: BuildConfig.VersionL,
    CreateBuildSaveArray: [null, [block, null], [{}]],
    CreateItemArray: [null, { Itemid: 48 }],
  };
  SavedFields.Local.setItem('GameSaveL_vorlenia', JSON.stringify(save));
  CreateStorage.Load();
  expect(CreateMapBuildingSave.CreateBuildSaveArray.map((map) => map.length)).toEqual([121, 1, 121]);
  expect(CreateState.CreateItemArray.map(({ Itemid }) => Itemid)).toEqual([null, 48, ...Array(6).fill(null)]);
});
