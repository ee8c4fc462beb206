import {
  BoxGeometry,
  DirectionalLight,
  HemisphereLight,
  InstancedMesh,
  Matrix4,
  MeshLambertMaterial,
  PerspectiveCamera,
  Scene,
  Vector3,
} from 'three';
import { UIEffectManager } from '../../src/base/effects/UIEffectManager';
import { UIParticleData } from '../../src/base/effects/UIParticleData';
import { physics } from '../../src/engine/physics';
import {
  addPrefab,
  Camera3D,
  clonePrefab,
  DirectionalLight3D,
  MeshRenderer,
  Node3D,
  Scene3D,
  spaceRenderer,
  updateSpace,
} from '../../src/engine/space';
import { Label, pictures, stage, stageRenderer } from '../../src/engine/stage';
import { timer } from '../../src/engine/time';

const BLOCKS = 3000;
const SIDE = 25;
const CONTROLS = 300;
const PARTICLES = 500;
const KINDS = 12;
const place = (i: number) => [i % SIDE, Math.floor(i / SIDE / SIDE), Math.floor(i / SIDE) % SIDE] as const;

/** Processor time in ms, averaged without the slowest runs. The graphics card catches up between them. */
function time(run: (i: number) => void, runs = 60): number {
  const times = Array.from({ length: runs }, (_, i) => {
    const start = performance.now();
    run(i);
    const took = performance.now() - start;
    spaceRenderer.context.finish();
    return took;
  });
  const usual = times.sort((a, b) => a - b).slice(0, Math.ceil(runs * 0.8));
  return usual.reduce((sum, took) => sum + took, 0) / usual.length;
}

const geometry = new BoxGeometry();
const materials = Array.from({ length: KINDS }, (_, i) => new MeshLambertMaterial({ color: i * 0x101008 + 0x505050 }));

/** Shadows are drawn with every other picture, so the busier of two counts. */
function drawCalls(frame: () => void): number {
  const counts = [0, 0].map(() => {
    frame();
    return spaceRenderer.webgl.info.render.calls;
  });
  return Math.max(...counts);
}

function bareScene() {
  const scene = new Scene();
  const blocks = new InstancedMesh(geometry, materials[0], BLOCKS);
  for (let i = 0; i < BLOCKS; i++) blocks.setMatrixAt(i, new Matrix4().makeTranslation(...place(i)));
  blocks.castShadow = true;
  blocks.receiveShadow = true;
  const sun = new DirectionalLight();
  sun.castShadow = true;
  sun.shadow.mapSize.setScalar(1024);
  sun.position.set(1, 3, 2);
  scene.add(blocks, sun, new HemisphereLight());
  const camera = new PerspectiveCamera(60, 1334 / 750, 0.1, 300);
  camera.position.set(-6, 12, -6);
  camera.lookAt(12, 0, 12);
  return { scene, camera };
}

function cloneBlock(kind: number): Node3D {
  const block = clonePrefab(`Resources/Block${kind}`);
  if (!block) throw new Error('No such block');
  return block;
}

/** The same blocks as the game has them: a node with its mesh in a child and a collider, of several kinds. */
function station(kinds: number) {
  const scene = new Scene3D('station');
  scene.show();
  const camera = new Camera3D();
  camera.position.set(-6, 12, -6);
  camera.lookAt(new Vector3(12, 0, 12));
  const sun = new DirectionalLight3D();
  sun.turn(-50, 30, 0);
  scene.add(camera, sun);
  materials.slice(0, kinds).forEach((material, kind) => {
    const prefab = new Node3D();
    const mesh = new Node3D();
    mesh.addPart(new MeshRenderer(mesh, geometry, material));
    prefab.add(mesh);
    prefab.addCollider({ shape: 'box', size: [1, 1, 1] });
    addPrefab(`Resources/Block${kind}`, prefab);
  });
  const blocks = Array.from({ length: BLOCKS }, (_, i) => {
    const block = cloneBlock(i % kinds);
    block.position.set(...place(i));
    scene.add(block);
    return block;
  });
  return { scene, blocks };
}

async function bench() {
  const canvas = document.querySelector('canvas');
  if (!canvas) throw new Error('no canvas');
  await physics.init();
  spaceRenderer.init(canvas);
  // Small, since the processor draws the pixels too.
  spaceRenderer.resize(266, 150);
  const { webgl } = spaceRenderer;

  const bare = bareScene();
  const bareFrame = () => {
    // It would have to share the canvas with the stage, too.
    webgl.resetState();
    webgl.clear();
    webgl.render(bare.scene, bare.camera);
  };
  time(bareFrame, 60);
  const bareMs = time(bareFrame);
  const bareCalls = drawCalls(bareFrame);

  const frame = () => {
    timer.advance(1000 / 60);
    updateSpace();
    spaceRenderer.render();
  };
  const plain = station(1);
  // The browser takes a while to make the code fast.
  time(frame, 60);
  const plainMs = time(frame);
  const plainCalls = drawCalls(frame);
  plain.scene.destroy();

  const { scene, blocks } = station(KINDS);
  time(frame, 40);
  const stillMs = time(frame);
  const calls = drawCalls(frame);
  const movingMs = time((i) => {
    for (const block of blocks.slice(0, 100)) block.position.y = i / 100;
    frame();
  });
  const changeMs = time((i) => {
    const block = cloneBlock(i % KINDS);
    block.position.set(i % SIDE, 9, 3);
    scene.add(block);
    block.destroy();
  });
  scene.destroy();

  if (!(spaceRenderer.context instanceof WebGL2RenderingContext)) throw new Error('no WebGL 2');
  await stageRenderer.init(canvas, spaceRenderer.context);
  const labels = Array.from({ length: CONTROLS }, (_, i) => {
    const label = new Label();
    label.text = `${i}`;
    label.x = (i % 20) * 60;
    label.y = Math.floor(i / 20) * 45;
    stage.addChild(label);
    return label;
  });
  time(() => stageRenderer.render(), 5);
  const hudStillMs = time(() => stageRenderer.render());
  const hudMs = time((i) => {
    for (const label of labels.slice(0, 10)) label.text = `${i}`;
    stageRenderer.render();
  });
  pictures.addDrawn('spark.png', document.createElement('canvas'));
  const sparks = new UIParticleData({ texturePath: 'spark.png', rate: 0, bursts: PARTICLES, parLife: 3600 });
  UIEffectManager.instance.createEffect('sparks').creatPar(sparks, 600, 300, stage.root);
  const sparksMs = time(() => {
    timer.advance(1000 / 60);
    stageRenderer.render();
  });
  return { bareMs, bareCalls, plainMs, plainCalls, stillMs, calls, movingMs, changeMs, hudStillMs, hudMs, sparksMs };
}

Object.assign(window, { bench });
