import { beforeAll, expect, test, vi } from 'vitest';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import type { GameRoot } from '../../core/GameRoot';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { ItemId } from '../../core/tables/ItemId';
import { engine, Vector3 } from '../../engine';
import { ChallengeScene } from '../../raids/ChallengeScene';
import type { BuildingInfo } from '../BuildingInfo';
import { CmpDefense } from './CmpDefense';

const { GuardPlane, Block, HeavyCannon, SmallCannon } = ItemId;

const WIDTH = 17;

let root: GameRoot;

beforeAll(async () => {
  root = await startWith(settled);
  // The first strike comes after 3 seconds.
  vi.spyOn(Math, 'random').mockReturnValue(0.3);
});

const building = (ConfigID: number, x: number, y: number, z: number): BuildingInfo => ({
  ConfigID,
  Grid: { x, y, z },
  RotDir: 0,
  Level: 1,
  ComponentData: null,
});
const floor = () =>
  Array.from({ length: WIDTH ** 2 }, (_, i) => building(Block, (i % WIDTH) - 8, 0, Math.floor(i / WIDTH) - 8));
const wall = [0, 1, 2, 3].flatMap((y) => [-1, 0, 1].map((x) => building(Block, x, y + 1, -3)));
const pilot = (hours: number) => ({ other: ['00000001', '', 1, '', 9, Date.now() + hours * 3_600_000] });

interface Raid {
  with?: Partial<BuildingInfo>;
  around?: BuildingInfo[];
  from?: number;
  jam?: number;
}

/** What each blow takes from a player who stands before a defended base for 11 seconds. */
async function raid(id: number, { with: more, around = [], from = -6, jam }: Raid): Promise<number[]> {
  root.onEnterChallengeScene([...floor(), ...around, { ...building(id, 0, 1, 0), ...more }]);
  await playUntil(() => root._ModleLevelScene instanceof ChallengeScene && root._ModleLevelScene.isInit);
  const { mPlayerEntity: player, BuildingSys } = root._ModleLevelScene ?? expect.fail();
  if (player) player.position = new Vector3(0, 1, from);
  const { mComponent } = BuildingSys?.getBuildigByConfigId(id) ?? expect.fail();
  if (jam && mComponent instanceof CmpDefense) mComponent.setInterference(jam);
  const blows: number[] = [];
  for (let frame = 0; frame < 11 * 60; frame++) {
    PlayerAttribute.Hp = PlayerAttribute.HpMaxNum;
    engine.step();
    if (PlayerAttribute.Hp < PlayerAttribute.HpMaxNum) blows.push(PlayerAttribute.HpMaxNum - PlayerAttribute.Hp);
  }
  return blows;
}

test.each<[string, number, Raid, number[]]>([
  ['a gun with two muzzles', SmallCannon, {}, Array(11).fill(4)],
  [
    'a gun that is far away',
    SmallCannon,
    { around: [building(Block, 0, 1, -8)], with: { Grid: { x: 0, y: 1, z: 8 } } },
    [],
  ],
  ['a gun behind a wall', SmallCannon, { around: wall }, []],
  ['a damaged gun', SmallCannon, { with: { Damage: true } }, []],
  ['a gun that is jammed for a while', SmallCannon, { jam: 5500 }, Array(6).fill(4)],
  ['a heavy gun', HeavyCannon, { with: { Level: 2 } }, Array(5).fill(40)],
  ['an airplane with its pilot', GuardPlane, { with: { ComponentData: pilot(1) }, jam: 15000 }, [50]],
  ['an airplane whose pilot is tired', GuardPlane, { with: { ComponentData: pilot(-1) } }, []],
])('who raids a base meets %s', async (_, id, circumstances, blows) => {
  expect(await raid(id, circumstances)).toEqual(blows);
});
