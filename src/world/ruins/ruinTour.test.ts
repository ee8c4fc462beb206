import { beforeAll, expect, test, vi } from 'vitest';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { engine, type Vector3 } from '../../engine';
import type { Game } from '../../game/Game';
import type { BuildingEntity } from '../../station/BuildingEntity';
import type { MonsterBase } from '../monsters/MonsterBase';
import { TranscriptInfoTable } from '../tables/TranscriptInfoTable';
import { TranscriptScene } from './TranscriptScene';

/** How near the player goes to strike or to mine. */
const REACH = 2.6;
/** Frames of eight minutes. */
const LONGEST = 8 * 60 * 60;

let root: Game;

beforeAll(async () => {
  root = await startWith(settled);
});

/** Walks through a ruin on foot, and fells, opens and mines whatever is nearest. */
class Visitor {
  private path: number[] = [];

  constructor(private readonly ruin: TranscriptScene) {}

  private distance({ position }: MonsterBase | BuildingEntity): number {
    return this.ruin.mPlayerEntity?.position.distanceTo(position) ?? 0;
  }

  /** To the thing or beside it. */
  private wayTo({ x, z }: Vector3): number[] {
    const from = this.ruin.mPlayerEntity?.position;
    const beside = [
      [0, 0],
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ];
    for (const [dx, dz] of beside) {
      const way = from && this.ruin.transcriptFindPath(from.x, from.z, x + dx, z + dz);
      if (way) return way;
    }
    return [];
  }

  private walk() {
    const { mPlayerEntity: player } = this.ruin;
    if (!player) return;
    const { x, z } = player.position;
    while (Math.hypot(this.path[0] - x, this.path[1] - z) < 0.5) this.path.splice(0, 2);
    const [toX, toZ] = this.path;
    player.MoveDirection.set(0, 0, this.path.length > 0 ? 1 : 0);
    player.mPlayer.turn(0, (Math.atan2(toX - x, toZ - z) * 180) / Math.PI || 0, 0);
  }

  /** False when nothing is left. */
  act(): boolean {
    const { EnemyManager, BuildingSys } = this.ruin;
    const guards = EnemyManager?.Enemys ?? [];
    const goods = this.ruin.mConfig?.Building.flatMap(({ Id }) => BuildingSys?.GetBuildById(Id) ?? []) ?? [];
    const [guard] = guards.filter((one) => this.distance(one) < REACH);
    const [good] = goods.filter((one) => this.distance(one) < REACH);
    guard?.Hit(999);
    if (good) this.ruin.takeDownBuilding(good);
    if (guard || good) this.path = [];
    else if (this.path.length === 0) {
      const ways = [...guards, ...goods].map(({ position }) => this.wayTo(position)).filter(({ length }) => length > 0);
      this.path = ways.reduce((best, way) => (way.length < best.length ? way : best), ways[0] ?? []);
    }
    this.walk();
    return guards.length + goods.length > 0;
  }
}

test.each(TranscriptInfoTable.map(({ Id }) => Id))(
  'ruin %i can be walked through, and all in it be had',
  async (id) => {
    root.onLeaveScene();
    const errors = vi.spyOn(console, 'error').mockClear();
    root.onEnterTranscriptScene(id);
    await playUntil(() => root._ModleLevelScene?.isInit === true);
    const ruin = root._ModleLevelScene;
    if (!(ruin instanceof TranscriptScene)) throw new Error('No ruin');
    const visitor = new Visitor(ruin);
    let frames = 0;
    for (; visitor.act() && frames < LONGEST; frames++) {
      PlayerAttribute.Hp = PlayerAttribute.HpMaxNum;
      engine.step();
    }
    const { x, y, z } = ruin.mPlayerEntity?.position ?? {};
    expect(frames, `The visitor stands at ${x}, ${y}, ${z}`).toBeLessThan(LONGEST);
    // A slow machine takes long enough to ask for a server, which tests have none of.
    expect(errors.mock.calls.filter(([what]) => !`${what}`.startsWith('No answer'))).toEqual([]);
  },
);
