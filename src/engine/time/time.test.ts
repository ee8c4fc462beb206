import { expect, test, vi } from 'vitest';
import { upTo } from '../../../tests/chance';
import { EngineTimer, timer } from './EngineTimer';
import { FrameClock } from './FrameClock';
import { PicturePace } from './PicturePace';
import { Tween } from './Tween';

const run = (clock: EngineTimer, frames: number) => {
  for (let i = 0; i < frames; i++) clock.advance(1000 / 60);
};

test('registrations are kept by owner and handler', () => {
  const clock = new EngineTimer();
  const owner = {};
  const once = vi.fn();
  const loop = vi.fn();
  const separate = vi.fn();
  clock.after(50, owner, once);
  clock.after(500, owner, once);
  clock.every(100, owner, loop);
  clock.after(50, owner, separate);
  clock.after(60, owner, separate, { separate: true });
  run(clock, 12);
  expect([once, loop, separate].map((fn) => fn.mock.calls.length)).toEqual([0, 2, 2]);
  clock.clear(owner);
  run(clock, 60);
  expect(once).not.toHaveBeenCalled();
  expect(clock.count).toBe(0);
});

test('a fault in one handler leaves the others running, and what begins in a frame waits for the next', () => {
  const clock = new EngineTimer();
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const next = vi.fn();
  const good = vi.fn(() => clock.nextFrame(good, next));
  clock.nextFrame(clock, () => {
    throw new Error('broken');
  });
  clock.nextFrame(good, good);
  run(clock, 1);
  expect([log.mock.calls.length, good.mock.calls.length, next.mock.calls.length]).toEqual([1, 1, 0]);
  run(clock, 1);
  expect(next).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('tweens start from where the target stands after the delay and can be cleared', () => {
  const ball = { x: 0, y: 5 };
  const done = vi.fn();
  Tween.to(ball, { x: 10 }, 100, { delay: 100, onDone: done });
  run(timer, 3);
  ball.x = 4;
  run(timer, 6);
  expect(ball.x).toBeCloseTo(7, 5);
  run(timer, 4);
  expect(ball).toEqual({ x: 10, y: 5 });
  expect(done).toHaveBeenCalledOnce();
  Tween.to(ball, { y: 0 }, 100);
  Tween.clear(ball);
  run(timer, 10);
  expect(ball.y).toBe(5);
  expect(timer.count).toBe(0);
});

test.each([30, 59.94, 60, 75, 120, 144])('a display of %s Hz gets 60 logic frames a second', (rate) => {
  const clock = new FrameClock();
  let frames = 0;
  for (let i = 0; i < rate * 10; i++) frames += clock.framesDue((i * 1000) / rate);
  expect(Math.abs(frames - 600)).toBeLessThanOrEqual(2);
});

test.each([50, 60, 75, 120, 144])('on a display of %s Hz something that moves evenly is shown so', (rate) => {
  const clock = new FrameClock();
  let frames = 0;
  const places = Array.from({ length: rate * 3 }, (_, i) => {
    frames += clock.framesDue((i * 1000) / rate + Math.random() * 0.3);
    return frames - 1 + clock.share;
  }).slice(rate);
  const steps = places.slice(1).map((place, i) => (place - places[i]) * (rate / 60));
  expect(Math.max(...steps)).toBeLessThan(1.1);
  expect(Math.min(...steps)).toBeGreaterThan(0.9);
});

test('a display of 30 Hz shows two logic frames a picture, also after a hitch', () => {
  const clock = new FrameClock();
  const play = (from: number, seconds: number) =>
    Array.from({ length: seconds * 30 }, (_, i) => clock.framesDue(from + ((i + upTo(100) / 1000) * 1000) / 30));
  play(0, 4);
  const steady = play(4000, 5);
  const late = play(9400, 5).slice(1);
  expect(new Set([...steady, ...late])).toEqual(new Set([2]));
});

test('after a long stop only a few frames are caught up', () => {
  const clock = new FrameClock();
  clock.framesDue(0);
  expect(clock.framesDue(60000)).toBe(5);
  expect(clock.framesDue(60016.7)).toBe(1);
});

test.each([
  { display: 60, playing: 60 },
  { display: 90, playing: 90 },
  { display: 100, playing: 100 },
  { display: 120, playing: 60 },
  { display: 144, playing: 72 },
])('of $display pictures a second $playing are drawn, in a pause ten', ({ display, playing }) => {
  const pace = new PicturePace();
  // Browsers round the display's times to whole ms.
  const times = Array.from({ length: display * 10 }, (_, i) => Math.round((i * 1000) / display));
  const drawn = (isStill: boolean) => times.filter((time) => pace.isDue(time, isStill)).length / 10;
  expect(drawn(false)).toBeCloseTo(playing, 0);
  pace.hurry();
  expect(drawn(true)).toBeCloseTo(10, 0);
  // A touch is answered at once.
  expect([pace.isDue(11_000, true), pace.isDue(11_010, true)]).toEqual([true, false]);
  pace.hurry();
  expect(pace.isDue(11_020, true)).toBe(true);
});
