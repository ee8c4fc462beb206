/*
 * Checks the seeded bases in the real game. One test counts their buildings against the limits of
 * BuildingConfig. The other raids each base: it finds a way over the cells, walks the player along
 * it frame by frame and strikes the altar until it falls, the player dies or time runs out. All
 * cases share the one game started in beforeAll.
 */
import { beforeAll, expect, test } from 'vitest';
import { CampType } from '../../../src/base/CampType';
import { PlayerAttribute } from '../../../src/core/PlayerAttribute';
import { ItemId } from '../../../src/core/tables/ItemId';
import { engine, Vector3 } from '../../../src/engine';
import type { Game } from '../../../src/game/Game';
import { ChallengeScene } from '../../../src/raids/ChallengeScene';
import { LoadBuildingSystem } from '../../../src/server/BuildingList';
import { BuildingConfig } from '../../../src/station/BuildingConfig';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import { neighbours } from './neighbours';

/** Frames of a blow, and of a raid. */
const [BLOW, RAID] = [27, 300 * 60];
/** Each base, with the level of its least experienced owner. */
const bases = [...new Map(neighbours().map(([, { builddata, level }]) => [builddata, level]))];

let root: Game;
beforeAll(async () => {
  root = await startWith(settled);
});

test.each(bases)('neighbours have a rift, and only what the game lets them build', (base, level) => {
  const ids = (LoadBuildingSystem(base) ?? []).map(({ ConfigID }) => ConfigID);
  const isTooMany = (id: number) => {
    // A negative number means that there is no limit.
    const most = BuildingConfig.IsCanBuildOnlyOne(id);
    return most >= 0 && ids.filter((one) => one === id).length > most;
  };
  // Neighbours come with the most experienced first, and a Map keeps the last value for a key, so
  // level is the lowest among a base's owners: 20, 14 and 8 for the three bases.
  const isTooNew = (id: number) => (BuildingConfig.GetBuildingConfigWithID(id)?.NeedPlayerLevel ?? 0) > level;
  expect(ids).toContain(ItemId.Rift);
  expect([ids.filter(isTooMany), ids.filter(isTooNew)]).toEqual([[], []]);
});

/** The cells that lead from the player to the altar. Mines on the way are gone once somebody comes. */
function wayToAltar({ BuildingSys, mPlayerEntity }: ChallengeScene, altar: Vector3): Vector3[] {
  // An empty cell is taken for a mine, so one comparison lets both pass.
  const isFree = (x: number, y: number, z: number) =>
    (BuildingSys?.FindBuildingByGrid({ x, y, z })?.Config.Id ?? ItemId.Landmine) === ItemId.Landmine;
  // Something solid below and two free cells above it, on the ground or one block up. A wall fills
  // heights 1 and 2, so nobody stands in it or on it.
  const canStand = ({ x, z }: Vector3) =>
    [0, 1].some((y) => !isFree(x, y, z) && isFree(x, y + 1, z) && isFree(x, y + 2, z));
  // The loop below also visits the ways pushed while it runs. Shorter ones come first, which makes
  // this a breadth-first search whose first hit is a shortest way.
  const ways = [[(mPlayerEntity?.position ?? altar).setY(0).round()]];
  const seen = new Set<string>();
  for (const way of ways) {
    const [end] = way.slice(-1);
    // The way ends beside the altar, at a distance of 1 or diagonally about 1.41, because the
    // altar fills its own cell.
    if (end.distanceTo(altar) < 2) return way;
    for (const [x, z] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ]) {
      const next = new Vector3(end.x + x, 0, end.z + z);
      const cell = next.toArray().join();
      if (!seen.has(cell) && canStand(next)) ways.push([...way, next]);
      seen.add(cell);
    }
  }
  throw new Error('Nobody gets there');
}

/** With the weapon and the armour of the owners' level. Armour is hurt before its wearer. */
const raiders = [
  { damage: 60, defence: 18, health: 100 + 1140 },
  { damage: 40, defence: 9, health: 100 + 460 },
  { damage: 12, defence: 4, health: 100 + 165 },
];
test.each(raiders.map((raider, i) => [i, raider] as const))(
  'whoever storms base %i fells the altar, hurt',
  async (i, raider) => {
    // Raiders are listed in the order of the bases, from the strongest to the weakest, so the same
    // index pairs a base with a raider of its owners' level.
    root.onEnterChallengeScene(LoadBuildingSystem(bases[i][0]) ?? []);
    await playUntil(() => root._ModleLevelScene instanceof ChallengeScene && root._ModleLevelScene.isInit);
    const scene = root._ModleLevelScene;
    const player = scene?.mPlayerEntity;
    const altar = scene?.BuildingSys?.getBuildigByConfigId(ItemId.OxygenTotem);
    if (!(scene instanceof ChallengeScene) || !player || !altar) throw new Error('No raid');
    Object.assign(PlayerAttribute, { Defense: raider.defence, HpMaxNum: raider.health, Hp: raider.health });
    const way = wayToAltar(scene, altar.position.clone().setY(0));
    let frame = 0;
    for (; !altar.isDie && !scene.isPlayerDie && frame < RAID; frame++) {
      // Once the last cell is reached, way is empty and step undefined: the player stands still
      // and strikes on each frame that 27 divides.
      const step = way[0]?.clone().sub(player.position).setY(0);
      if (step && step.length() < 0.2) way.shift();
      player.MoveDirection.copy(step?.normalize() ?? new Vector3());
      if (!step && frame % BLOW === 0) scene.HitRange(CampType.Player, altar.position, 0.5, raider.damage);
      engine.step();
    }
    // A base has to be beatable, yet neither harmless nor deadly for its raider. If the frames run
    // out first, the altar still stands and this line fails.
    expect(altar.isDie).toBe(true);
    expect(PlayerAttribute.Hp).toBeLessThan(raider.health);
    expect(PlayerAttribute.Hp).toBeGreaterThan(0);
  },
);
