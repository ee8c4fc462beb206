/*
 * Builds a scene of boxes, particles and a man with a character controller, and then leaves it
 * standing, since the engine is paused. A test moves it on through functions on window: walk and
 * write step the engine themselves, and lag first lowers the renderer's sharpness. Physics is
 * started before the first collider is made, and the page's title turns to "ready" only after all
 * of this is in place.
 */
import { BoxGeometry, BufferAttribute, type BufferGeometry, Color, MeshLambertMaterial, Vector3 } from 'three';
import {
  Camera3D,
  DirectionalLight3D,
  engine,
  Label,
  MeshRenderer,
  Node3D,
  ParticleEmitter,
  type ParticleOptions,
  physics,
  picturePlane,
  pictureSphere,
  pictures,
  Scene3D,
  spaceRenderer,
  stage,
} from '../../src/engine';

declare global {
  interface Window {
    /** Walks the man along x, in units a second, and tells where he is. */
    walk: (frames: number, speed: number) => number[];
    /** Writes into the lower left corner, while a picture comes into the scene. */
    write: (text: string) => void;
    /** Says that pictures come late until a point has as few pixels as can be, and tells how many. */
    lag: () => number;
  }
}

/** A small station with a walker, to look at light, shadows, particles and steps. */

function coloredBox(width: number, height: number, depth: number, color: string): BufferGeometry {
  const box = new BoxGeometry(width, height, depth);
  const { r, g, b } = new Color(color);
  const count = box.getAttribute('position').count;
  const colors = new Float32Array(count * 3);
  const positions = box.getAttribute('position');
  // Corners in the upper half get the full color and those in the lower half 0.7 of it, so the
  // sides darken downwards.
  for (let i = 0; i < count; i++)
    colors.set(
      [r, g, b].map((c) => c * (positions.getY(i) > 0 ? 1 : 0.7)),
      i * 3,
    );
  return box.setAttribute('color', new BufferAttribute(colors, 3));
}

/**
 * One material does for all boxes, as the colors are in their geometry.
 */
const material = new MeshLambertMaterial({ vertexColors: true });
const shapes = {
  floor: coloredBox(0.98, 0.98, 0.98, '#b9c7d6'),
  block: coloredBox(0.98, 0.98, 0.98, '#ff9d5c'),
  step: coloredBox(1, 0.3, 1, '#7fd37a'),
  body: coloredBox(0.7, 1.8, 0.7, '#5b8def'),
};

function add(scene: Scene3D, shape: keyof typeof shapes, position: [number, number, number], solid = true): Node3D {
  const node = new Node3D(shape);
  const geometry = shapes[shape];
  node.addPart(new MeshRenderer(node, geometry, material));
  node.position.fromArray(position);
  // The collider is a full unit wide although most boxes show 0.98: neighbors leave a thin seam to
  // be seen but no gap to walk into.
  if (solid) node.addCollider({ shape: 'box', size: [1, shape === 'step' ? 0.3 : 1, 1] });
  scene.add(node);
  return node;
}

function addEffect(scene: Scene3D, position: [number, number, number], options: Partial<ParticleOptions>) {
  const node = new Node3D('effect');
  node.position.fromArray(position);
  node.addPart(new ParticleEmitter(node, options));
  scene.add(node);
}

function drawSign() {
  const canvas = document.createElement('canvas');
  canvas.width = 64;
  canvas.height = 64;
  const context = canvas.getContext('2d');
  if (context) {
    context.font = 'bold 50px sans-serif';
    context.fillStyle = '#fff';
    context.fillText('b', 16, 50);
  }
  // Registered even without a context; the sign is then blank.
  pictures.addDrawn('sign', canvas);
}

const canvas = document.querySelector('canvas');
if (!canvas) throw new Error('No canvas');
await engine.start(canvas);
await physics.init();
// The test moves time on.
engine.pause();

const scene = new Scene3D('test');
scene.show();
scene.background.set('#7db8e8');
const sun = new DirectionalLight3D('DirectionalLight');
sun.turn(-50, 35, 0);
sun.intensity = 0.9;
sun.color.set('#fff3dc');
const camera = new Camera3D('MainCamera');
camera.position.set(4, 5.5, 10);
camera.lookAt(new Vector3(1, 0.5, 0));
scene.add(sun, camera);

// 15 by 11 boxes. Their colliders reach from -1 to 0, so the ground is at height 0.
for (let x = -6; x < 9; x++) for (let z = -5; z < 6; z++) add(scene, 'floor', [x, -0.5, z]);
// Lies on the ground from 0 to 0.3, in the man's way along x.
add(scene, 'step', [2, 0.15, 0]);
// A wall across the same way. Its face is at x 4.5, so a man of radius 0.45 has room up to about x
// 4.05.
for (const z of [-1, 0, 1]) add(scene, 'block', [5, 0.5, z]);
add(scene, 'block', [5, 1.5, -1]);
const red = add(scene, 'block', [-3, 0.5, -3]);
red.renderers[0].tint = new Color(1, 0.15, 0.15);
const glass = add(scene, 'block', [-1, 0.5, -3]);
glass.renderers[0].alpha = 0.4;

addEffect(scene, [-4, 0, 2], {
  rate: 30,
  loop: true,
  life: [0.5, 1],
  speed: [1, 2],
  spread: 12,
  size: [0.5, 0.1],
  shape: 'flame',
  colors: [
    [1, 0.8, 0.3, 1],
    [1, 0.3, 0.1, 0.6],
    [0.6, 0.1, 0.1, 0],
  ],
});
addEffect(scene, [-2, 0, 3], {
  rate: 12,
  loop: true,
  life: [1, 2],
  speed: [0.5, 1],
  spread: 20,
  size: [0.3, 1.2],
  shape: 'smoke',
  blend: 'normal',
  spin: 40,
  colors: [
    [0.9, 0.9, 0.95, 0.6],
    [0.7, 0.7, 0.8, 0],
  ],
});
// One emitter for each shape, in a row from x -3 to 2.2.
for (const [i, shape] of (['soft', 'spark', 'ring', 'star', 'shard'] as const).entries()) {
  addEffect(scene, [-3 + i * 1.3, 2.5, -2], {
    rate: 4,
    loop: true,
    life: [1, 1],
    speed: [0.1, 0.2],
    size: [0.9, 0.5],
    shape,
    colors: [
      [1, 0.9, 0.4, 1],
      [0.4, 0.8, 1, 1],
    ],
  });
}

// Has to come before the plane and the sphere, which ask for this picture by name.
drawSign();
const sign = picturePlane('sign', 1.4);
sign.position.set(3.5, 2.2, 2);
const shield = pictureSphere('sign', 1);
shield.position.set(-4.5, 1.2, -1);
shield.renderers[0].tint = new Color(0, 0.5, 1);
shield.renderers[0].alpha = 0.5;
scene.add(sign, shield);

/**
 * Not solid, since a box of its own would be in the way of the man's controller. It is put under
 * the man below and then moves with him; at 0.9, half its height, its feet are at his origin.
 */
const walker = add(scene, 'body', [0, 0.9, 0], false);
const man = new Node3D('man');
scene.add(man);
man.add(walker);
/**
 * Spans 0 to 1.8 above the man's origin, just as the body does.
 */
const character = man.addCharacterController({ radius: 0.45, height: 1.8, center: [0, 0.9, 0] });

window.walk = (frames, speed) => {
  for (let i = 0; i < frames; i++) {
    // A sixtieth of the speed for each frame: walk(60, 3) asks for 60 steps of 0.05, 3 units in
    // all. What stands in the way can make it less, so the place is read from the man at the end.
    character.move(new Vector3(speed / 60, 0, 0));
    engine.step();
  }
  return man.position.toArray();
};

const caption = stage.addChild(Object.assign(new Label(), { fontSize: 100, color: '#ff0000', x: 0, y: 600 }));
window.write = (text) => {
  caption.text = text;
  // Each call adds another plane, and none is taken away again.
  scene.add(picturePlane('sign', 0.1));
  engine.step();
};
window.lag = () => {
  // Read anew at each call, as keepUp changes it in between.
  const ratio = () => Reflect.get(spaceRenderer, 'sharpness').ratio;
  const time = performance.now();
  // The times are made up, 40 ms apart as at 25 pictures a second, so nothing really waits. It
  // ends once the ratio is down to 1, or after 500 pictures, which stand for 20 seconds.
  for (let i = 0; i < 500 && ratio() > 1; i++) spaceRenderer.keepUp(time + i * 40);
  engine.step();
  return ratio();
};
// Comes last, after the awaits above, so a test can wait for this title before it calls the
// functions.
document.title = 'ready';
