import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startLevel } from '../../../tests/level';
import { CampType } from '../../base/CampType';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { engine, Node3D, timer, Vector3 } from '../../engine';
import { EnemyManager } from '../monsters/EnemyManager';
import type { SpaceAreaScene } from '../SpaceAreaScene';
import type { BombManager } from './BombManager';
import type { BulletManager } from './BulletManager';

const PISTOL = 101;
const GRENADE = 103;
const SPARK = 1;
const SKY = new Vector3(0, 40, 0);

let scene: SpaceAreaScene;
let bullets: BulletManager;
let bombs: BombManager;

beforeEach(async () => {
  scene = await startLevel();
  if (!scene.BulletManager || !scene.BombManager) throw new Error('Nothing to shoot with');
  bullets = scene.BulletManager;
  bombs = scene.BombManager;
});

afterEach(() => {
  vi.restoreAllMocks();
  scene.onUninit();
  timer.clear(scene);
});

const beside = (x: number) => new Vector3(x, 0, 0).add(SKY);

test('a shot arrives once, straight or in an arc, and is used again without what it was to do', () => {
  const arrived = vi.fn();
  bullets.createBullet2(PISTOL, SKY, beside(25), arrived);
  engine.step(29);
  expect(arrived).not.toHaveBeenCalled();
  engine.step(2);
  expect(arrived).toHaveBeenCalledTimes(1);

  bullets.createBullet2(GRENADE, SKY, beside(10));
  engine.step(30);
  expect(bullets.mBullets[0].position?.y).toBeCloseTo(SKY.y + 2, 1);
  engine.step(60);
  expect(arrived).toHaveBeenCalledTimes(1);
  expect([bullets.mBullets.length, bullets.mBullets[0].isInit]).toEqual([1, false]);

  bullets.createBullet2(PISTOL, SKY, SKY, arrived);
  engine.step();
  expect(arrived).toHaveBeenCalledTimes(2);
});

test('shots of enemies hurt the player whom they come near, while there are enemies', () => {
  const shoot = (camp: CampType) => {
    const target = scene.mPlayerEntity?.HitPos ?? SKY;
    bullets.createBullet(SPARK, camp, 5, target.clone().setY(4), target.clone().setY(-4));
    const { Hp } = PlayerAttribute;
    engine.step(60);
    return Hp - PlayerAttribute.Hp;
  };
  expect(shoot(CampType.Enemy)).toBe(0);
  vi.spyOn(EnemyManager.prototype, 'HaveEnemy', 'get').mockReturnValue(true);
  expect([shoot(CampType.Player), shoot(CampType.Target), shoot(CampType.Enemy)]).toEqual([0, 0, 5]);
});

test('bombs go off where their throw ends, or after three seconds on a wall', () => {
  const hits = vi.spyOn(scene, 'HitRange');
  const model = new Node3D('Bomb');
  bombs.CreateGrenadeBomb(model, 20, 3, SKY, beside(10), 10);
  engine.step(62);
  expect(hits.mock.calls).toEqual([[CampType.Player, beside(10), 3, 20]]);

  const wall = new Vector3(1, 0, 0);
  bombs.CreateC4Bomb(model, 150, 3, SKY, wall);
  const placed = scene.mScene?.nodes.at(-1);
  expect(new Vector3(0, 1, 0).applyQuaternion(placed?.quaternion ?? model.quaternion).distanceTo(wall)).toBeLessThan(
    1e-6,
  );
  engine.step(178);
  expect(hits).toHaveBeenCalledTimes(1);
  engine.step(4);
  expect(hits.mock.lastCall).toEqual([CampType.Player, SKY, 3, 150]);
  expect([bombs.Entitys.length, placed?.destroyed]).toEqual([0, true]);
});
