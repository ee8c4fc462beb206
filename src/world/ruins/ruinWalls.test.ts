import { beforeAll, expect, test } from 'vitest';
import { playUntil, startWith } from '../../../tests/game';
import { settled } from '../../../tests/settled';
import { HitResult, physics, Vector3 } from '../../engine';
import type { Game } from '../../game/Game';
import { PlayerLegs } from '../player/PlayerLegs';
import { isAbyss, isWall, RuinMaps, TILE, tilesOf } from '../tables/RuinMaps';
import { TranscriptTable } from '../tables/TranscriptTable';

let root: Game;

beforeAll(async () => {
  root = await startWith(settled);
});

test.each(TranscriptTable.map((row) => [row.Id, row] as const))(
  'ruin %i is level where monsters walk, and its walls keep the player in',
  async (id, row) => {
    root.onLeaveScene();
    root.onEnterTranscriptScene(id);
    await playUntil(() => root._ModleLevelScene?.isInit === true);
    const { Cols, Rows, OffsetX, OffsetZ, WalkMap } = row.AStarCfg;
    const blocked = new Set(WalkMap);
    const taken = new Set(
      [...row.Building, ...row.Enemy]
        .map(({ Grid }) => `${Grid.x},${Grid.z}`)
        .concat(`${row.PlayerPosition.x},${row.PlayerPosition.z}`),
    );
    const hit = new HitResult();
    const edges: [number, number, number, number][] = [];
    for (let cell = 0; cell < Cols * Rows; cell++) {
      const [x, z] = [Math.floor(cell / Rows) + OffsetX, (cell % Rows) + OffsetZ];
      if (blocked.has(cell) || taken.has(`${x},${z}`)) continue;
      physics.rayCast(new Vector3(x, 20, z), new Vector3(x, -5, z), undefined, hit);
      if (Math.abs(hit.point.y - 1) > 0.15) throw new Error(`Not level at ${x}, ${z}: ${hit.point.y}`);
      if (blocked.has(cell + Rows)) edges.push([x, z, 1, 0]);
      if (blocked.has(cell - 1)) edges.push([x, z, 0, -1]);
      // The grid ends there, and the floor goes on to the wall.
      if (cell % Rows === 0) edges.unshift([x, z, 0, -1]);
    }

    const legs: unknown = Reflect.get(Object(root._ModleLevelScene?.mPlayerEntity), 'legs');
    if (!(legs instanceof PlayerLegs)) throw new Error('Nobody plays');
    const { mController: body } = legs;
    let highest = 0;
    for (const [x, z, dx, dz] of edges.filter((_, i) => i % 16 === 0)) {
      body.teleport(new Vector3(x, 1.05, z));
      for (let frame = 0; frame < 240; frame++) {
        legs.jump();
        body.move(new Vector3(dx * 0.055, 0, dz * 0.055));
        body.advance(1 / 60);
        if (body.isOnGround) highest = Math.max(highest, body.node.worldPosition.y);
      }
    }
    expect(highest).toBeLessThan(2.2);
  },
);

/** Eyes are between these heights, also in a jump. */
const EYES = [2.4, 3.6];
const maps: Record<string, readonly string[]> = RuinMaps;

test.each(TranscriptTable.filter(({ Id }) => Id in maps).map(({ Id }) => Id))(
  'nothing on the walls of ruin %i gets into the eye of who stands against them',
  async (id) => {
    root.onLeaveScene();
    root.onEnterTranscriptScene(id);
    await playUntil(() => root._ModleLevelScene?.isInit === true);
    const tiles = tilesOf(maps[id]);
    const others = tiles.filter(({ mark }) => isWall(mark) || isAbyss(mark));
    const [behind, ahead] = [tiles[0], tiles[tiles.length - 1]];
    const place = new Vector3();
    let farthest = 0;
    for (const { node, geometry } of root._ModleLevelScene?.mScene?.find('Scenery')?.allRenderers() ?? []) {
      const { position } = geometry.attributes;
      for (let i = 0; i < position.count; i++) {
        place.fromBufferAttribute(position, i).applyMatrix4(node.worldMatrix());
        const { x, y, z } = place;
        if (y < EYES[0] || y > EYES[1]) continue;
        // Nobody stands outside.
        if (x < behind.x || x > ahead.x || z < behind.z || z > ahead.z) continue;
        const beyond = others.map((tile) => Math.max(Math.abs(x - tile.x), Math.abs(z - tile.z)) - TILE / 2);
        farthest = Math.max(farthest, Math.min(...beyond));
      }
    }
    expect(farthest).toBeLessThan(0.26);
  },
);
