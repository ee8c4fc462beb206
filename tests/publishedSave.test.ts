import { readFileSync } from 'node:fs';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GameStorage } from '../src/core/GameStorage';
import { SavedFields, type SaveRecord } from '../src/core/SavedFields';
import { CreateSaveFields } from '../src/create/CreateSaveFields';
import { CreateStorage } from '../src/create/CreateStorage';
import { MemoryStore } from '../src/engine';
import { componentTable } from '../src/game/tables/componentTable';
import { MainSaveFields } from '../src/game/tables/MainSaveFields';
import { ComponentFactory } from '../src/station/ComponentFactory';
import { HomeBuildingSave } from '../src/station/HomeBuildingSave';
import './save';
import { makeStation } from './station';

const FILE = 'tests/published.save';
/** By their keys in the storage, what a player of the published game has there: no field is as a new player has it. */
const published: Record<string, SaveRecord> = JSON.parse(readFileSync(FILE, 'utf8'));
const { GameSave_vorlenia: main, GameSaveL_vorlenia: create } = published;

/** Whether all of a saved value is still there. Tables grow, and lists with them. */
function holds(value: unknown, saved: unknown): boolean {
  if (Array.isArray(saved))
    return Array.isArray(value) && saved.every((one) => value.some((other) => holds(other, one)));
  if (typeof saved !== 'object' || saved === null) return value === saved;
  return Object.entries(saved).every(([name, member]) => holds(Reflect.get(Object(value), name), member));
}

beforeAll(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: Number(main.DailyRefreshDate) });
  SavedFields.Local = new MemoryStore();
  for (const [key, save] of Object.entries(published)) SavedFields.Local.setItem(key, JSON.stringify(save));
  GameStorage.Load();
  CreateStorage.Save();
});
afterAll(() => {
  vi.useRealTimers();
});

test.each(Object.keys(published))('nothing that players have saved in %s is lost', (key) => {
  // It counts the saves.
  const { StorageVersion, BuildingChanges = [], ...saved } = published[key];
  const loaded = JSON.parse(SavedFields.Local.getItem(key) ?? '');
  const lost = Object.keys(saved).filter((name) => !holds(loaded[name], saved[name]));
  expect(lost.map((name) => `${name}: players have saved it by this name, and like this`)).toEqual([]);
  if (key === 'GameSave_vorlenia') {
    expect(GameStorage.StorageVersion).toBeGreaterThan(Number(StorageVersion));
    expect(holds(loaded.BuildingSave, BuildingChanges)).toBe(true);
  }
});

test('nothing that buildings keep is lost', () => {
  ComponentFactory.Table = componentTable;
  const buildings = HomeBuildingSave.BuildingSave;
  const station = makeStation(structuredClone(buildings));
  const lost = buildings.flatMap(({ ConfigID, Grid, ComponentData }) => {
    const kept = {};
    station.FindBuildingByGrid(Grid)?.mComponent?.Save(kept);
    return Object.entries(ComponentData ?? {})
      .filter(([name, saved]) => !holds(Reflect.get(kept, name), saved))
      .map(([name]) => `${name} of building ${ConfigID}`);
  });
  expect(lost).toEqual([]);
});

test('every saved field stands in the published save, and none as a new player has it', () => {
  const fields = [...MainSaveFields(), ...CreateSaveFields()];
  SavedFields.Local.clear();
  GameStorage.Load();
  const saved = { ...create, ...main };
  const silent = fields.filter(({ FeildName, DefaultValue }) => {
    const value = typeof DefaultValue === 'function' ? DefaultValue() : DefaultValue;
    return !(FeildName in saved) || JSON.stringify(saved[FeildName]) === JSON.stringify(value);
  });
  expect(silent.map(({ FeildName }) => `${FeildName}: ${FILE} needs a value of it that no new player has`)).toEqual([]);
});
