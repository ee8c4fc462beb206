import { BoxGeometry, Color, MeshLambertMaterial, SkinnedMesh, Vector3 } from 'three';
import { afterEach, expect, test } from 'vitest';
import { files } from '../io/Files';
import { loader } from '../io/Loader';
import { timer } from '../time/EngineTimer';
import { Camera3D } from './Camera3D';
import { Copies } from './Copies';
import { countResources } from './countResources';
import type { Gltf } from './Glb';
import { MeshRenderer } from './MeshRenderer';
import { clonePrefab, openScene, spaceReaders } from './models';
import { settleNodes } from './movedNodes';
import { Node3D } from './Node3D';
import { Scene3D } from './Scene3D';
import { Script } from './Script';
import { updateSpace } from './updateSpace';

const geometry = new BoxGeometry();
const material = new MeshLambertMaterial();

function addBlock(scene: Node3D, x = 0): Node3D {
  const block = new Node3D('Block');
  block.addPart(new MeshRenderer(block, geometry, material));
  block.position.x = x;
  scene.add(block);
  return block;
}

function frames(count: number) {
  for (let i = 0; i < count; i++) {
    timer.advance(1000 / 60);
    updateSpace();
  }
}

/** What the renderer would draw. */
function draw(scene: Scene3D) {
  const camera = scene.camera ?? new Camera3D();
  camera.position.set(25, 0, 60);
  scene.prepare(camera, camera.aim(1.5));
  return scene.drawing.root.children;
}

/** A binary glTF file of one triangle bent by a bone, with two clips. */
function barModel(): ArrayBuffer {
  const numbers = [
    0,
    0,
    0,
    1,
    0,
    0,
    0,
    1,
    0,
    ...Array(12).fill(0),
    1,
    0,
    0,
    0,
    1,
    0,
    0,
    0,
    1,
    0,
    0,
    0,
    0,
    1,
    0,
    0,
    0,
    2,
    0,
  ];
  const binary = new Float32Array(numbers);
  const view = (byteOffset: number, count: number, type: string) => ({ byteOffset: byteOffset * 4, count, type });
  const clip = (name: string, loop: boolean) => ({
    name,
    channels: [{ sampler: 0, target: { node: 3, path: 'translation' } }],
    samplers: [{ input: 3, output: 4 }],
    extras: { loop },
  });
  const json: Gltf = {
    scenes: [{ name: 'Bar', nodes: [0], extras: { ambient: [0.1, 0.2, 0.3] } }],
    nodes: [
      { name: 'Bar', children: [1, 4] },
      { name: 'Body', children: [2, 3], extras: { animator: true } },
      { name: 'Skin', mesh: 0, skin: 0 },
      { name: 'Point', translation: [0, 0, 0] },
      { name: 'Point', translation: [5, 0, 0], extras: { colliders: [{ shape: 'box', size: [1, 1, 1] }] } },
    ],
    meshes: [{ primitives: [{ attributes: { POSITION: 0, JOINTS_0: 1, WEIGHTS_0: 2 } }] }],
    skins: [{ joints: [3] }],
    animations: [clip('Body/Stand', true), clip('Body/Attack1', false)],
    accessors: [
      view(0, 3, 'VEC3'),
      view(9, 3, 'VEC4'),
      view(21, 3, 'VEC4'),
      view(33 - 2, 2, 'SCALAR'),
      view(33, 2, 'VEC3'),
    ].map((one) => ({ ...one, bufferView: 0, componentType: 5126 })),
    bufferViews: [{ byteLength: binary.byteLength }],
  };
  // Times 0 and 1, places (0, 0, 0) and (0, 2, 0).
  binary.set([0, 1, 0, 0, 0, 0, 2, 0], 31);
  const text = new TextEncoder().encode(JSON.stringify(json));
  const padded = Math.ceil(text.length / 4) * 4;
  const bytes = new Uint8Array(28 + padded + binary.byteLength).fill(32);
  new Uint32Array(bytes.buffer, 0, 5).set([0x46546c67, 2, bytes.length, padded, 0x4e4f534a]);
  bytes.set(text, 20);
  new Uint32Array(bytes.buffer, 20 + padded, 2).set([binary.byteLength, 0x004e4942]);
  bytes.set(new Uint8Array(binary.buffer), 28 + padded);
  return bytes.buffer;
}

async function loadBar() {
  files.read = async (url) =>
    url.endsWith('.json') ? new TextEncoder().encode('{"bars":{"size":1,"models":["Bar"]}}').buffer : barModel();
  if (!loader.has('Resources/Bar')) for (const reader of spaceReaders) loader.addReader(reader);
  expect(await loader.loadOne('Resources/Bar')).toBe(true);
}

afterEach(() => {
  for (const scene of Scene3D.all) scene.destroy();
  settleNodes();
  loader.release('Resources/Bar');
});

test('blocks of one shape are one draw call, and a tint colours one of them', () => {
  const scene = new Scene3D();
  const blocks = Array.from({ length: 50 }, (_, i) => addBlock(scene, i));
  const mesh = draw(scene).find((child) => child instanceof Copies);
  expect(draw(scene).filter((child) => child instanceof Copies)).toHaveLength(1);
  expect(mesh?.count).toBe(50);

  blocks[7].renderers[0].tint = new Color(1, 0, 0);
  blocks[0].destroy();
  blocks[8].position.y = 3;
  draw(scene);
  const seen = Array.from({ length: mesh?.count ?? 0 }, (_, i) => {
    const color = mesh?.instanceColor?.array.slice(i * 3, i * 3 + 3).join();
    return [mesh?.instanceMatrix.array[i * 16 + 12], mesh?.instanceMatrix.array[i * 16 + 13], color];
  });
  expect(seen.filter(([, , color]) => color !== '1,1,1')).toEqual([[7, 0, '1,0,0']]);
  expect(seen.filter(([, y]) => y !== 0)).toEqual([[8, 3, '1,1,1']]);
  expect(seen).toHaveLength(49);

  blocks[9].renderers[0].alpha = 0.5;
  blocks[10].active = false;
  draw(scene);
  expect(mesh?.count).toBe(47);
  blocks[9].renderers[0].alpha = 1;
  draw(scene);
  expect(mesh?.count).toBe(48);
  const camera = new Camera3D();
  scene.add(camera);
  camera.eulerY = 180;
  draw(scene);
  expect(mesh?.count).toBe(0);
});

test('far blocks have a simpler shape, wherever they have moved to', () => {
  const scene = new Scene3D();
  geometry.userData.farShape = new BoxGeometry();
  const [still, moved] = [addBlock(scene, 20), addBlock(scene, 25)];
  const shown = () => draw(scene).map((child) => (child instanceof Copies ? child.count : null));
  const counts = () => shown().filter((count) => count !== null);
  expect(counts()).toEqual([0, 2]);
  moved.position.z = 55;
  expect(counts()).toEqual([1, 1]);
  moved.position.z = 0;
  still.destroy();
  expect(counts()).toEqual([0, 1]);
  moved.destroy();
  expect(counts()).toEqual([]);
  geometry.userData = {};
});

test('places and angles are right as soon as they are read', () => {
  const parent = new Node3D();
  const child = new Node3D();
  parent.add(child);
  parent.position.set(0, 0, 10);
  child.position.set(1, 0, 0);
  parent.eulerY = 90;
  expect(child.worldPosition.distanceTo(new Vector3(0, 0, 9))).toBeLessThan(1e-6);
  parent.eulerX = 120;
  expect([parent.eulerX, parent.eulerY, parent.eulerZ].map(Math.round)).toEqual([120, 90, 0]);
  child.worldPosition = new Vector3(3, 4, 5);
  expect(child.worldPosition.distanceTo(new Vector3(3, 4, 5))).toBeLessThan(1e-6);
  child.lookAt(new Vector3(3, 4, 50));
  expect(child.forward.distanceTo(new Vector3(0, 0, 1))).toBeLessThan(1e-6);
});

test('scripts run while their node is active and end with it', () => {
  const log: string[] = [];
  class Walker extends Script {
    override onStart() {
      log.push('start');
    }
    override onUpdate() {
      log.push('update');
      if (log.length > 4) this.node.destroy();
    }
    override onDestroy() {
      log.push('destroy');
    }
  }
  const scene = new Scene3D();
  const node = new Node3D();
  expect(node.addScript(Walker)).toBe(node.getScript(Walker));
  frames(1);
  scene.add(node);
  frames(1);
  node.active = false;
  frames(5);
  node.active = true;
  frames(9);
  expect(log).toEqual(['start', 'update', 'update', 'update', 'update', 'destroy']);
});

test('a copy of a prefab has names, bones, clips and colliders of its own', async () => {
  await loadBar();
  const scene = new Scene3D();
  const [one, other] = [clonePrefab('Resources/Bar'), clonePrefab('Resources/Bar')];
  if (!one || !other) throw new Error('no prefab');
  scene.add(one, other);
  expect(one.nodes.map(({ name }) => name)).toEqual(['Body', 'Point']);
  expect(one.find('Point')).toBe(one.child('Body/Point'));
  expect(one.child('Point')?.collider?.owner).toBe(one.child('Point'));

  const animator = one.child('Body')?.animator;
  if (!animator) throw new Error('no animator');
  animator.play('Attack1', 0.25);
  expect(animator.normalizedTime).toBe(0.25);
  frames(30);
  expect(one.find('Point')?.position.y).toBeCloseTo(1.5);
  expect(other.find('Point')?.position.y).toBeCloseTo(1);
  frames(60);
  expect(animator.normalizedTime).toBe(1);
  expect(other.child('Body')?.animator?.normalizedTime).toBeCloseTo(1.5);
  animator.play('Attack1');
  expect(animator.normalizedTime).toBe(0);

  const bones = draw(scene).flatMap((child) => (child instanceof SkinnedMesh ? child.skeleton.bones : []));
  expect(bones.map(({ matrixWorld }) => matrixWorld)).toEqual(
    [one, other].map((bar) => bar.find('Point')?.matrixWorld),
  );
  expect(bones[0].matrixWorld.elements[13]).toBeCloseTo(0);
  expect(bones[1].matrixWorld.elements[13]).toBeCloseTo(1);
});

test('a point seen by the camera leads back to itself', () => {
  const scene = new Scene3D();
  const camera = new Camera3D();
  const later = new Camera3D();
  scene.add(camera, later);
  expect(scene.camera).toBe(later);
  later.enabled = false;
  expect(scene.camera).toBe(camera);
  camera.position.set(1, 2, 3);
  camera.lookAt(new Vector3(4, 2, -5));
  const point = new Vector3(2, 3, -4);
  for (const flatHeight of [null, 10]) {
    camera.flatHeight = flatHeight;
    const { x, y, z, w } = camera.worldToStage(point);
    expect(camera.stageRay(x, y).distanceToPoint(point)).toBeLessThan(1e-4);
    expect(z).toBeGreaterThan(0);
    expect(z).toBeLessThan(1);
    expect(w).toBeGreaterThan(0);
  }
  expect(camera.worldToStage(new Vector3(-2, 2, 11)).w).toBeLessThan(0);
});

test('nothing is left of a destroyed scene', async () => {
  const before = countResources();
  await loadBar();
  const scene = openScene('Resources/Bar');
  if (!scene) throw new Error('no scene');
  expect(scene.ambient.b).toBe(0.3);
  const block = addBlock(scene);
  const everyFrame = () => {};
  timer.everyFrame(block, everyFrame);
  frames(2);
  draw(scene);
  loader.release('Resources/Bar');
  expect(countResources().modelFiles).toBe(before.modelFiles + 1);
  scene.destroy();
  expect(timer.has(block, everyFrame)).toBe(false);
  settleNodes();
  expect(countResources()).toEqual(before);
});
