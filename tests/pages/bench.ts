/*
 * Measures in the browser what 3,000 blocks, a HUD of 300 labels and 500 particles cost, and
 * offers the result as window.bench. Each case is a function for one round, which measure calls
 * again and again in turn with the others of its group. The space cases run first; then the stage
 * renderer starts on the same canvas and WebGL context. The labels stay on the stage afterwards,
 * so the particle figure includes drawing them.
 */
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
import { type Figure, measure } from './measure';

const BLOCKS = 3000;
const SIDE = 25;
const CONTROLS = 300;
const PARTICLES = 500;
const KINDS = 12;
/**
 * Fills rows along x, then z, then layers upwards. Block 700 lies at x 0, y 1, z 3, since 700 / 25
 * = 28 and 28 % 25 = 3. The 3,000 blocks make four full layers of 625 and a fifth with 500.
 */
const place = (i: number) => [i % SIDE, Math.floor(i / SIDE / SIDE), Math.floor(i / SIDE) % SIDE] as const;

const eye = new Vector3(-6, 12, -6);
/**
 * Shared by all turning cameras: it holds the point that the last one to turn looks at.
 */
const seen = new Vector3();

/** A camera that turns a little with each picture, as a player's does. */
function turning(camera: { lookAt(point: Vector3): void }) {
  let picture = 0;
  return () => {
    picture++;
    // The point runs on a circle of radius 6 around the middle of the field, once in about 63
    // pictures. Each camera keeps its own count.
    camera.lookAt(seen.set(12 + 6 * Math.sin(picture / 10), 0, 12 + 6 * Math.cos(picture / 10)));
  };
}

const geometry = new BoxGeometry();
const materials = Array.from({ length: KINDS }, (_, i) => new MeshLambertMaterial({ color: i * 0x101008 + 0x505050 }));

/** The least that so many blocks can cost, with shadows as the game has them. */
function bareFrame() {
  const { webgl } = spaceRenderer;
  const scene = new Scene();
  const blocks = new InstancedMesh(geometry, materials[0].clone(), BLOCKS);
  for (let i = 0; i < BLOCKS; i++) blocks.setMatrixAt(i, new Matrix4().makeTranslation(...place(i)));
  blocks.castShadow = true;
  blocks.receiveShadow = true;
  const sun = new DirectionalLight();
  const { shadow, target } = sun;
  sun.castShadow = true;
  shadow.mapSize.setScalar(1024);
  // The sun's view is 42 units wide, so the map of 1024 gives about 24 texels to a unit.
  Object.assign(shadow.camera, { left: -21, right: 21, top: 21, bottom: -21, near: 0, far: 82 });
  // From here on three.js draws the shadow map only when needsUpdate is set.
  shadow.autoUpdate = false;
  scene.add(blocks, sun, target, new HemisphereLight());
  const camera = new PerspectiveCamera(60, 1334 / 750, 0.1, 300);
  camera.position.copy(eye);
  const turn = turning(camera);
  return (round: number) => {
    // Has to come before the next two lines: it writes the point that the sun is moved to.
    turn();
    target.position.copy(seen);
    sun.position.copy(seen).add(new Vector3(20, 50, 30));
    // measure runs each case with an even and then an odd round, so each timed pair holds one
    // picture with new shadows and one without.
    shadow.needsUpdate = round % 2 === 0;
    // It would have to share the canvas with the stage, too.
    webgl.resetState();
    webgl.clear();
    webgl.render(scene, camera);
  };
}

function cloneBlock(kind: number): Node3D {
  const block = clonePrefab(`Resources/Block${kind}`);
  if (!block) throw new Error('No such block');
  return block;
}

/** The same blocks as the game has them: a node with its mesh in a child and a collider, of several kinds. */
function station(kinds: number) {
  const scene = new Scene3D('station');
  const camera = new Camera3D();
  camera.position.copy(eye);
  const sun = new DirectionalLight3D();
  sun.turn(-50, 30, 0);
  scene.add(camera, sun);
  // Prefabs are registered before the cloning below, which picks i % kinds and so asks only for
  // names from this loop. With 12 kinds, block 13 is a clone of Block1.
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
  const turn = turning(camera);
  const frame = () => {
    // Two stations exist at once and are measured in turn, so each has to bring its own scene
    // forward first.
    scene.show();
    turn();
    // Game time moves by a fixed sixtieth of a second, however long the picture really took.
    timer.advance(1000 / 60);
    updateSpace();
    spaceRenderer.render();
  };
  return { scene, blocks, frame };
}

async function bench(): Promise<Figure[]> {
  const canvas = document.querySelector('canvas');
  if (!canvas) throw new Error('no canvas');
  await physics.init();
  spaceRenderer.init(canvas);
  // Small, since the processor draws the pixels too.
  spaceRenderer.resize(266, 150);

  const plain = station(1);
  const { scene, blocks, frame } = station(KINDS);
  const spaceFigures = await measure([
    { label: '3,000 blocks, one bare instanced mesh', run: bareFrame(), draws: true },
    { label: '3,000 blocks of the game', run: plain.frame, draws: true },
    { label: 'the same of 12 kinds', run: frame, draws: true },
    {
      label: '  while 100 of them move',
      run(round) {
        // Rounds go from 0 to 179, so these blocks rise from 0 to 1.79. The case before draws the
        // same scene while they stand still.
        for (const block of blocks.slice(0, 100)) block.position.y = round / 100;
        frame();
      },
      draws: true,
    },
    {
      label: '  one block added and removed',
      run(round) {
        const block = cloneBlock(round % KINDS);
        // Height 9 is above the field, whose top layer is at 4. No frame is drawn here: the time
        // is that of cloning, adding and destroying alone.
        block.position.set(round % SIDE, 9, 3);
        scene.add(block);
        block.destroy();
      },
    },
  ]);
  plain.scene.destroy();
  scene.destroy();

  if (!(spaceRenderer.context instanceof WebGL2RenderingContext)) throw new Error('no WebGL 2');
  await stageRenderer.init(canvas, spaceRenderer.context);
  const labels = Array.from({ length: CONTROLS }, (_, i) => {
    const label = new Label();
    label.text = `${i}`;
    // Twenty labels to a row: label 45 comes to x 300, y 90.
    label.x = (i % 20) * 60;
    label.y = Math.floor(i / 20) * 45;
    stage.addChild(label);
    return label;
  });
  const stageFigures = await measure([
    { label: 'HUD of 300 controls', run: () => stageRenderer.render() },
    {
      label: '  while 10 texts change',
      run(round) {
        // The round differs with each run, so the texts really change each time.
        for (const label of labels.slice(0, 10)) label.text = `${round}`;
        stageRenderer.render();
      },
    },
  ]);
  pictures.addDrawn('spark.png', document.createElement('canvas'));
  // The runs below advance the timer by 180 / 60 = 3 seconds in all.
  const sparks = new UIParticleData({ texturePath: 'spark.png', rate: 0, bursts: PARTICLES, parLife: 3600 });
  UIEffectManager.instance.createEffect('sparks').creatPar(sparks, 600, 300, stage.root);
  const particleFigures = await measure([
    {
      label: '  while 500 particles fly',
      run() {
        timer.advance(1000 / 60);
        stageRenderer.render();
      },
    },
  ]);
  return [...spaceFigures, ...stageFigures, ...particleFigures];
}

Object.assign(window, { bench });
