/*
 * Runs rays and walking characters against the real Rapier library, in scenes built from boxes
 * whose faces follow from centre and half size. The library has to be loaded before the first
 * test, since without it a cast returns false. Ray tests change a node and cast at once, with no
 * frame between, while walker tests run a number of frames at 60 a second and compare the
 * positions reached. Casts share one result, so it must be read before the next cast.
 */
import { Vector3 } from 'three';
import { afterEach, beforeAll, expect, test } from 'vitest';
import { Node3D } from '../space/Node3D';
import { Scene3D } from '../space/Scene3D';
import { groupBit } from './groups';
import { HitResult } from './HitResult';
import { physics } from './Physics';

const DOWN = new Vector3(0, -1, 0);
const hit = new HitResult();

beforeAll(() => physics.init());
afterEach(() => {
  for (const scene of Scene3D.all) scene.destroy();
});

function addBox(scene: Scene3D, center: [number, number, number], size: [number, number, number] = [1, 1, 1]): Node3D {
  const box = new Node3D(center.join());
  box.position.fromArray(center);
  box.addCollider({ shape: 'box', size });
  scene.add(box);
  return box;
}

function newScene(): Scene3D {
  const scene = new Scene3D();
  scene.show();
  return scene;
}

/**
 * The ray starts at height 50, so a hit at distance 49.5 means a top at 0.5. The returned flag
 * decides, because a miss leaves the old distance in the result.
 */
const heightBelow = (x: number, z: number, mask?: number) =>
  physics.rayCastDir(new Vector3(x, 50, z), DOWN, 100, mask, hit) ? 50 - hit.distance : null;

test('a ray sees every change of this very frame', () => {
  const scene = newScene();
  // With the box below these make 101 new colliders, more than the 48 asked one by one, so the
  // first cast steps the world. Later casts find only the one changed box outside the search tree.
  for (let i = 0; i < 100; i++) addBox(scene, [i, 0, 0]);
  const box = addBox(scene, [5, 0, 5]);
  expect(heightBelow(5, 5)).toBeCloseTo(0.5);
  expect(hit.node).toBe(box);
  expect(hit.normal.y).toBeCloseTo(1);
  box.position.set(5, 2, 9);
  expect([heightBelow(5, 5), heightBelow(5, 9)]).toEqual([null, 2.5]);
  const [collider] = box.colliders;
  collider.enabled = false;
  expect(heightBelow(5, 9)).toBe(null);
  collider.enabled = true;
  collider.isTrigger = true;
  collider.group = groupBit(3);
  expect([heightBelow(5, 9, groupBit(3)), heightBelow(5, 9, groupBit(2) | groupBit(0))]).toEqual([2.5, null]);
  // Twice the scale gives a half height of 1, so the top rises from 2.5 to 3.
  box.scale.setScalar(2);
  expect(heightBelow(5, 9)).toBeCloseTo(3);
  box.destroy();
  expect(heightBelow(5, 9)).toBe(null);
  // The box at the origin has its top at 0.5: a ray of length 2 from height 3 ends above it, one
  // of length 3 reaches it.
  expect(physics.rayCast(new Vector3(0, 3, 0), new Vector3(0, 1, 0), undefined, hit)).toBe(false);
  expect(physics.rayCast(new Vector3(0, 3, 0), new Vector3(0, 0, 0), undefined, hit)).toBe(true);
});

/** A walker on a floor of single tiles whose top is at height 0. */
function walkerOnTiles(scene: Scene3D, blockedBy?: number) {
  for (let x = -3; x < 12; x++) for (let z = -2; z < 3; z++) addBox(scene, [x, -0.5, z]);
  const node = new Node3D('Walker');
  scene.add(node);
  const walker = node.addCharacterController({
    radius: 0.45,
    height: 1.8,
    center: [0, 0.9, 0],
    group: groupBit(10),
    blockedBy,
  });
  walker.gravity.set(0, -2.94, 0);
  // Speeds are in units a second: 3.3 becomes 0.055 a frame. The path holds the position after
  // each frame.
  const walk = (frames: number, x: number, z = 0) => {
    const path: Vector3[] = [];
    for (let i = 0; i < frames; i++) {
      walker.move(new Vector3(x / 60, 0, z / 60));
      scene.update(1 / 60);
      path.push(node.worldPosition);
    }
    return path;
  };
  return { node, walker, walk };
}

test('a character walks evenly over tiles, also when it rubs along a wall', () => {
  const scene = newScene();
  const { walker, walk } = walkerOnTiles(scene);
  walk(30, 0);
  expect(walker.isOnGround).toBe(true);
  const path = walk(120, 3.3);
  expect(path.at(-1)?.x).toBeCloseTo(6.6, 1);
  const heights = path.map(({ y }) => y);
  expect(Math.max(...heights) - Math.min(...heights)).toBeLessThan(0.01);

  for (let x = -3; x < 12; x++) addBox(scene, [x, 0.5, 2]);
  const along = walk(120, -3, 2);
  // The wall's face is at z 1.5, so with radius 0.45 the walker touches it at 1.05, after about 32
  // frames. The first 40 are left out, and each later step must keep nine tenths of the free 0.05.
  const steps = along.slice(40).map(({ x }, i) => along[39 + i].x - x);
  expect(Math.min(...steps)).toBeGreaterThan(0.045);
});

test('a character climbs a step of 0.3, stops at a block and jumps onto it', () => {
  const scene = newScene();
  const { node, walker, walk } = walkerOnTiles(scene);
  addBox(scene, [2, 0.15, 0], [1, 0.3, 5]);
  const block = addBox(scene, [8, 0.5, 0], [7, 1, 5]);
  walk(10, 0);
  walk(40, 3.3);
  expect(node.worldPosition.y).toBeCloseTo(0.3, 1);
  walk(100, 3.3);
  // The block begins at 8 - 3.5 = 4.5, and the radius of 0.45 holds the walker at 4.05.
  expect(node.worldPosition.x).toBeCloseTo(4.05, 1);
  expect(node.worldPosition.y).toBeCloseTo(0, 1);
  walker.jump(2.3);
  walk(90, 3.3);
  expect(node.worldPosition.y).toBeCloseTo(1, 1);
  block.active = false;
  walk(90, 0);
  expect(node.worldPosition.y).toBeCloseTo(0, 1);
});

test('a character walks through a doorway two blocks high, however it gets there', () => {
  const scene = newScene();
  const { walk } = walkerOnTiles(scene);
  // The posts leave a gap from z -0.5 to 0.5, only 0.05 wider than the walker on either side.
  for (const x of [3, 4]) for (const z of [-1, 1]) addBox(scene, [x, 1, z], [1, 2, 1]);
  for (const x of [3, 4]) addBox(scene, [x, 2.5, 0], [1, 1, 3]);
  walk(10, 0);
  const path = walk(130, 3.3);
  expect(path.at(-1)?.x).toBeCloseTo(7.15, 1);
  expect(Math.min(...path.slice(1).map(({ x }, i) => x - path[i].x))).toBeGreaterThan(0.05);
  // The slant brings the walker about 0.2 off the middle by the time it reaches the posts, so it
  // must slide along a corner to get in.
  const back = walk(150, -3.3, 0.3);
  expect(back.at(-1)?.x).toBeLessThan(2);
  expect(Math.max(...back.map(({ y }) => Math.abs(y)))).toBeLessThan(0.02);
});

test('a character passes through triggers and other groups, and falls no faster than it may', () => {
  const scene = newScene();
  const { node, walker, walk } = walkerOnTiles(scene, groupBit(0));
  addBox(scene, [1, 1, 0]).colliders[0].group = groupBit(5);
  const [gate] = addBox(scene, [2, 1, 0], [1, 2, 5]).colliders;
  gate.isTrigger = true;
  walk(5, 0);
  expect(walk(60, 3.3).at(-1)?.x).toBeCloseTo(3.3, 1);
  // No tiles lie here, so it falls freely, and the last two frames show the limit of 2 / 60 a
  // frame.
  walker.teleport(new Vector3(50, 0, 50));
  walker.fallSpeed = 2;
  const path = walk(120, 0);
  expect(path[118].y - path[119].y).toBeCloseTo(2 / 60);
  expect(node.worldPosition.x).toBeCloseTo(50);
});

test('a picture between two frames shows a walker on the way, and moves nobody', () => {
  const { node, walker, walk } = walkerOnTiles(newScene());
  walk(10, 0);
  const [before, after] = walk(2, 3.3);
  walker.showOnWay(0.25);
  expect(node.worldPosition.x).toBeCloseTo(before.x + (after.x - before.x) / 4);
  walker.arrive();
  expect(node.worldPosition).toEqual(after);
});
