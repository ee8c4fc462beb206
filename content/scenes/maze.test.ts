/*
 * Casts rays into the finished geometry of Ruins10 to check what an eye there would meet. The
 * meshes are made once, as the module loads, and both tests share them. Each keeps the sidedness
 * of its material, since a ray passes through the back of a one-sided face. Red, read at one
 * corner of the face that was hit, tells fire from rock.
 */
import {
  BufferGeometry,
  DoubleSide,
  Float32BufferAttribute,
  FrontSide,
  Mesh,
  MeshBasicMaterial,
  Raycaster,
  Vector3,
} from 'three';
import { expect, test } from 'vitest';
import { place } from './places/Ruins10';

const surfaces = place().roots.flatMap((root) => root.branch().flatMap((part) => part.surfaces));
const meshes = surfaces.map(({ positions, colors, indices, material }) => {
  const geometry = new BufferGeometry().setIndex([...indices]);
  geometry.setAttribute('position', new Float32BufferAttribute(positions, 3));
  geometry.setAttribute('color', new Float32BufferAttribute(colors, 4));
  return new Mesh(geometry, new MeshBasicMaterial({ side: material.doubleSided ? DoubleSide : FrontSide }));
});

/** All that lies in a direction, the nearest first: how far off it is, and how red. */
const look = (from: Vector3, to: Vector3) =>
  new Raycaster(from, to.normalize()).intersectObjects(meshes).map(({ distance, object, face }) => ({
    distance,
    red: object instanceof Mesh && face ? object.geometry.attributes.color.getX(face.a) : 0,
  }));

test('lava that runs down the volcano never flickers with the rock behind it', () => {
  const gaps: number[] = [];
  for (let x = -1.4; x < 1.5; x += 0.1) {
    for (let y = 1.25; y < 4; y += 0.25) {
      const [first, second] = look(new Vector3(x, y, -21), new Vector3(0, 0, -1));
      if (first && second && Math.abs(first.red - second.red) > 0.3) gaps.push(second.distance - first.distance);
    }
  }
  // Rays that miss the lava would leave no gaps, and Math.min of nothing is Infinity, which would
  // pass the next check.
  expect(gaps.length).toBeGreaterThan(20);
  expect(Math.min(...gaps)).toBeGreaterThan(0.001);
});

test('who sinks into the fire sees no stars below it, and nothing hang in it behind the cliffs', () => {
  const gaps: string[] = [];
  for (let y = 0; y > -9; y -= 1) {
    for (let yaw = 0; yaw < 360; yaw += 5) {
      for (const rise of [-2, -0.5, 0, 0.5, 2]) {
        const angle = (yaw * Math.PI) / 180;
        const seen = look(new Vector3(-6, y, 9), new Vector3(Math.sin(angle), rise, Math.cos(angle)));
        // A ray that hits nothing has an undefined distance, which compares as false, so the empty
        // case needs its own test below.
        const isDark = seen[0]?.distance > 25 && seen[0].red < 0.2;
        if (seen.length === 0 || isDark) gaps.push(`${y} ${yaw} ${rise}`);
      }
    }
  }
  expect(gaps).toEqual([]);
});
