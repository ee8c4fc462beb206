import { expect, onTestFinished, test } from 'vitest';
import { loadSave } from '../../tests/save';
import { GameData } from '../core/GameData';
import { GameStorage } from '../core/GameStorage';
import { ProbeState } from '../progression/exploring/ProbeState';
import { SpaceAreaData } from '../progression/exploring/SpaceAreaData';
import { SpaceAreaTable } from '../progression/exploring/tables/SpaceAreaTable';
import { SkinTable } from '../progression/skins/tables/SkinTable';
import { BuildingsCfgList } from '../station/tables/BuildingsCfgList';

/** An update puts a row like this one behind it. */
function grow<Row extends { Id: number }>(table: Row[], id: number, news: Partial<Row>) {
  const place = table.findIndex(({ Id }) => Id === id) + 1;
  table.splice(place, 0, { ...table[place - 1], ...news });
  onTestFinished(() => void table.splice(place, 1));
}

test('an update brings a skin, an area and a building, and takes nothing', () => {
  const { Lock, Unlock, Probeing, ProbeComplete } = ProbeState;
  const [newFragment, newArea, newBuilding] = [8888, 9009, 1999];
  loadSave();
  const count = (fragment: number) => GameData.GetFragmentNum(fragment)?.Num;
  const states = () =>
    SpaceAreaData.SpaceAreaStateList.slice(3, 9).map(({ Id, SpaceProbeState }) => [Id, SpaceProbeState]);
  GameData.AddFragment(8012, 7);
  SpaceAreaData.ProbeSpaceComplete(9003);
  SpaceAreaData.ProbeSpaceArea(9004);
  const researched = BuildingsCfgList.filter(({ UnlockNeed }) => UnlockNeed)[0].Id;
  GameData.AddBuildUnlock(researched);
  GameStorage.Save();
  // Many have opened the save before.
  GameStorage.Load();

  grow(SkinTable, 109, { Id: 110, FragmentId: newFragment });
  grow(SpaceAreaTable, 9002, { Id: newArea });
  grow(BuildingsCfgList, 1201, { Id: newBuilding, UnlockNeed: false });
  GameStorage.Load();
  GameData.AddFragment(newFragment, 30);
  expect([newFragment, 8012].map(count)).toEqual([30, 7]);
  expect([newBuilding, researched].map(GameData.GetBuildUnlock)).toEqual([true, true]);
  expect(states()).toEqual([
    [9001, ProbeComplete],
    [9002, ProbeComplete],
    [newArea, Unlock],
    [9003, ProbeComplete],
    [9004, Probeing],
    [9005, Lock],
  ]);
  SpaceAreaData.ProbeSpaceComplete(newArea);
  expect(states()[3]).toEqual([9003, ProbeComplete]);
});
