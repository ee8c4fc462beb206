import { afterEach, beforeAll, expect, test } from 'vitest';
import { Box, type Control, engine, loader, ParticleLayer, pictures, stage, timer } from '../../engine';
import { UIEffectManager } from './UIEffectManager';
import { UIEffectMotion } from './UIEffectMotion';
import { UIParticle } from './UIParticle';
import { UIParticleData } from './UIParticleData';

const STAR = 'UI/p_star1.png';
const YELLOW = 'subpkg/GameUI/yellow_par.png';
const manager = UIEffectManager.instance;
const { root } = stage;

beforeAll(() => Promise.all([STAR, YELLOW].map((path) => loader.loadOne(path))));
afterEach(() => {
  while (root.numChildren > 0) root.getChildAt(0).destroy();
});

const particlesIn = (layer: Control): number =>
  Array.from({ length: layer.numChildren }, (_, i) => layer.getChildAt(i)).reduce(
    (sum, child) => sum + (child instanceof ParticleLayer ? child.count : 0),
    0,
  );

// After 6, 7, 30, 60, 75, 100 and 150 frames; each lives for an hour.
test.each<[string, Partial<UIParticleData>, number[]]>([
  ['evenly, once more than one is owed', { rate: 10 }, [0, 1, 4, 9, 12, 16, 24]],
  [
    'with a burst and a pause in each cycle',
    { rate: 0, bursts: 5, burstsTime: 0.2, waitTime: 0.5 },
    [0, 0, 5, 5, 5, 5, 10],
  ],
  ['once', { rate: 0, bursts: 5, looping: false }, [5, 5, 5, 5, 5, 5, 5]],
  [
    'never, when the burst comes after the end',
    { rate: 0, bursts: 5, burstsTime: 2, looping: false },
    [0, 0, 0, 0, 0, 0, 0],
  ],
])('an emitter spawns %s', (_, settings, counts) => {
  const layer = stage.addChild(new Box());
  manager
    .createEffect('test')
    .creatPar(new UIParticleData({ texturePath: STAR, parLife: 3600, ...settings }), 0, 0, layer);
  let passed = 0;
  const seen = [6, 7, 30, 60, 75, 100, 150].map((frame) => {
    engine.step(frame - passed);
    passed = frame;
    return particlesIn(layer);
  });
  expect(seen).toEqual(counts);
});

function makeParticle(settings: Partial<UIParticleData> = {}) {
  const texture = pictures.get(STAR);
  if (!texture) throw new Error('No picture');
  return new UIParticle(new UIParticleData(settings), stage.addChild(new ParticleLayer(texture)));
}

test.each([
  [0, 0, 0],
  [100, 96, 50],
])('forces bend a flight, but what lies still stays: at %s px/s', (parMoveSpeed, x, y) => {
  const forces = { gravity: 100, centralForce: 9 };
  const particle = makeParticle({ parMoveSpeed, alongCenter: false, direction: 90, ...forces });
  particle.singleParticleAnim(root, null, false);
  engine.step(60);
  expect([particle.sprite.x, particle.sprite.y]).toEqual([expect.closeTo(x, 0), expect.closeTo(y, 0)]);
});

test('a curve jumps where two entries share a key', () => {
  const particle = makeParticle();
  particle.life = 1;
  const curve = [
    { key: 0, value: 0.7 },
    { key: 0, value: 1.2 },
    { key: 0.5, value: 0.2 },
  ];
  const values = [0, 0.25, 0.5, 1].map((age) => {
    particle.curLife = age;
    return particle.getValue(curve);
  });
  expect(values).toEqual([0.7, expect.closeTo(0.7), 0.2, 0.2]);
});

test.each([
  [30, 50, -13.4],
  [-30, 50, 13.4],
  [0, 50, 0],
])('a flight at %s degrees passes (%s, %s) halfway', (angle, x, y) => {
  const flight = UIEffectMotion.creatAcrMovementSprite(0, 0, 100, 0, 1000, angle, root);
  engine.step(30);
  expect([flight.x, flight.y]).toEqual([expect.closeTo(x, 1), expect.closeTo(y, 1)]);
  engine.step(31);
  expect(flight.destroyed).toBe(true);
});

test('a thousand effects need no more records than ten, and none outlives its trail or its layer', () => {
  const records = new Set<object>();
  const play = (times: number) => {
    for (let i = 0; i < times; i++) {
      manager.StarTrail(0, 0, 300, 200, 50, 30, root);
      manager.playTrailing(0, 0, 300, 200, 50, 30, STAR, root);
      const button = stage.addChild(new Box());
      records.add(manager.ButtonYellowParticle(0, 0, 50, button, 20));
      engine.step(8);
      button.destroy();
      engine.step(2);
    }
    return records.size;
  };
  const first = play(10);
  expect(play(990)).toBe(first);
  engine.step(60);
  // Only the manager's own frames go on.
  expect([root.numChildren, timer.count]).toEqual([0, 1]);
});
