import { beforeAll, expect, test, vi } from 'vitest';
import { AddMail } from '../src/core/AddMail';
import type { GameRoot } from '../src/core/GameRoot';
import { GameStorage } from '../src/core/GameStorage';
import { ItemData } from '../src/core/ItemData';
import { PackageManager } from '../src/core/PackageManager';
import { SavedFields } from '../src/core/SavedFields';
import { ItemId } from '../src/core/tables/ItemId';
import { engine } from '../src/engine';
import { TaskManager } from '../src/progression/tasks/TaskManager';
import { any, upTo } from './chance';
import { playUntil, startWith } from './game';
import { settled } from './settled';

const KEY = 'GameSave_vorlenia';
const ROUNDS = 12;
const DAMAGES = 25;
const NONSENSE: unknown[] = [
  undefined,
  null,
  true,
  0,
  -1,
  1.5,
  5e7,
  1e300,
  '',
  'x',
  [],
  {},
  [null],
  [{}],
  { toString: 1 },
];
/** Each of these may change with another field that is damaged, or with any load. */
const DEPENDENT = /^(StorageVersion|DailyRefreshDate|Package.*|BuildOnlyId|EveryTask)$/;

/** Puts nonsense somewhere into a record or list, mostly deep inside, and answers the way there. */
function damage(value: object): string[] {
  const names = Object.keys(value);
  const name = any(names);
  const member: unknown = Reflect.get(value, name);
  if (typeof member === 'object' && member !== null && Object.keys(member).length > 0 && upTo(5) > 0) {
    return [name, ...damage(member)];
  }
  // A copy: it may be damaged in its turn.
  Reflect.set(value, name, structuredClone(any(NONSENSE)));
  return [name];
}

let root: GameRoot;
const stored = () => SavedFields.Local.getItem(KEY) ?? '';

beforeAll(async () => {
  root = await startWith({ ...settled, AllowMusic: false });
  PackageManager.AddItem([
    new ItemData(ItemId.Starstone, 50),
    new ItemData(ItemId.Axe, 2),
    new ItemData(ItemId.WoodHelmet, 1),
    new ItemData(ItemId.Gold, 70),
  ]);
  for (const title of ['补偿', '礼包奖励'])
    AddMail(title, [new ItemData(ItemId.Starstone, 5), new ItemData(ItemId.Axe, 1)]);
  TaskManager.nTaskProgressList = [{ Id: 530, CompleteNum: 1, IsGetAward: false }];
  GameStorage.Save();
});

test('whatever is damaged in a save, the game comes up, and the rest is as it was', async () => {
  const whole = stored();
  const errors = vi.spyOn(console, 'error');
  for (let round = 0; round < ROUNDS; round++) {
    // By its version a save is taken or left as a whole.
    const { Version, ...save } = JSON.parse(whole);
    const ways = Array.from({ length: DAMAGES }, () => damage(save));
    SavedFields.Local.clear();
    SavedFields.Local.setItem(KEY, JSON.stringify({ Version, ...save }));
    GameStorage.Load();
    const loaded = JSON.parse(stored());
    const isKept = (name: string) => !DEPENDENT.test(name) && !ways.some(([damaged]) => damaged === name);
    for (const [name, value] of Object.entries(JSON.parse(whole))) {
      if (isKept(name)) expect([name, loaded[name]]).toEqual([name, value]);
    }
    root.onEnterSpaceAreaScene();
    await playUntil(() => root._ModleLevelScene?.isInit === true);
    engine.step(20);
    // There is no server here.
    const faults = errors.mock.calls.filter(([text]) => !String(text).startsWith('No answer'));
    if (faults.length > 0) expect([ways.join('  '), faults]).toEqual([]);
  }
});
