import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import type { MVec3 } from '../../base/MVec3';
import { GameData } from '../../core/GameData';
import type { GameRoot } from '../../core/GameRoot';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { engine, Vector3 } from '../../engine';
import type { MonsterBase } from '../../world/monsters/MonsterBase';
import { SpaceAreaScene } from '../../world/SpaceAreaScene';
import { BuildingConfig } from '../BuildingConfig';
import type { BuildingEntity } from '../BuildingEntity';
import { HomeBuildingSave } from '../HomeBuildingSave';

const [SMALL, HEAVY, BLOCK, RAIDER] = [1223, 1225, 1101, 9];
/** Away from the station, where nothing else stands. */
const POST = { x: 0, y: 8, z: 0 };

let root: GameRoot;
let scene: SpaceAreaScene;

beforeAll(async () => {
  root = await startWith(settled);
});

beforeEach(async () => {
  vi.restoreAllMocks();
  Object.assign(GameData, { FarId: 9001, CurSpaceAreaId: 9001, DestroyTime: 0 });
  HomeBuildingSave.BuildingSave = HomeBuildingSave.FirstBuildings();
  root.onEnterSpaceAreaScene();
  await playUntil(() => root._ModleLevelScene?.isInit === true);
  const level = root._ModleLevelScene;
  if (!(level instanceof SpaceAreaScene && level.Raids)) throw new Error('No station');
  scene = level;
  level.Raids.isEnemyCreate = false;
  if (scene.mPlayerEntity) scene.mPlayerEntity.position = new Vector3(-5, 1, -2);
  engine.step(5);
});

function build(id: number, { x, y, z }: MVec3): BuildingEntity {
  const config = BuildingConfig.GetBuildingConfigWithID(id);
  const building = config && scene.BuildingSys?.DoCreateBuiding({ x, y, z }, config);
  if (!building) throw new Error(`No building ${id}`);
  return building;
}

/** A raider that stands still on a block beside the gun. */
function land(x: number, z: number): MonsterBase {
  const roof = { x: POST.x + x, y: POST.y - 1, z: POST.z + z };
  build(BLOCK, roof);
  scene.Raids?.CreateEnemy_Guide(RAIDER, roof, false);
  const raider = scene.EnemyManager?.Enemys.at(-1);
  if (!raider) throw new Error('Nobody has come');
  return raider;
}

/** How many volleys the raider takes. */
function volleys(raider: MonsterBase): number {
  let count = 0;
  let hp = raider.HpValue;
  for (let frame = 0; frame < 900 && !raider.isDie; frame++) {
    engine.step();
    if (raider.HpValue < hp) count++;
    hp = raider.HpValue;
  }
  return raider.isDie ? count : Number.NaN;
}

test.each([
  [SMALL, 1, 8, 0, 3],
  [SMALL, 1, 0, -8, 3],
  [SMALL, 1, -5, 5, 3],
  [SMALL, 3, -8, 0, 1],
  [HEAVY, 1, 0, 8, 1],
])('gun %d of level %d fells a raider at %d, %d with volley %d, and is paid once', (id, level, x, z, count) => {
  build(id, POST).setLevel(level);
  PlayerAttribute.Exp = 0;
  expect(volleys(land(x, z))).toBe(count);
  engine.step(60);
  expect(PlayerAttribute.Exp).toBe(3);
});

test('shots end at a wall, and a damaged gun is still', () => {
  const gun = build(SMALL, POST);
  for (const z of [-1, 0, 1]) for (const y of [0, 1, 2]) build(BLOCK, { x: 3, y: POST.y + y, z });
  if (scene.mPlayerEntity) scene.mPlayerEntity.position = new Vector3(0, POST.y + 1, 0);
  const raider = land(8, 0);
  const shots = vi.spyOn(scene.BulletManager ?? expect.fail(), 'createBullet2');
  engine.step(240);
  expect(raider.HpValue).toBe(9);
  expect(shots.mock.calls.length).toBeGreaterThan(2);
  gun.Info.Damage = true;
  shots.mockClear();
  engine.step(120);
  expect(shots).not.toHaveBeenCalled();
});
