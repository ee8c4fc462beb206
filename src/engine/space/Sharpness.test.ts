import { expect, test } from 'vitest';
import { Sharpness } from './Sharpness';

const FRAME = 1000 / 60;

interface Phone {
  /** ms of each picture that don't depend on its pixels. */
  script: number;
  /** ms of a picture with one pixel a point. */
  drawing: number;
}

/** Plays for so many minutes; tells for each second how many pixels there were, and the share of seconds on time. */
function play(sharpness: Sharpness, { script, drawing }: Phone, minutes: number) {
  const ratios: number[] = [];
  let onTime = 0;
  let now = 1e6;
  for (let second = 0; second < minutes * 60; second++) {
    for (const end = now + 1000; now < end; ) {
      const { ratio } = sharpness;
      const took = Math.max(script, drawing * ratio ** 2);
      now += Math.ceil(took / FRAME) * FRAME;
      sharpness.see(now);
      if (took <= FRAME) onTime += FRAME / 1000;
    }
    ratios.push(sharpness.ratio);
  }
  const changes = ratios.slice(1).filter((ratio, i) => ratio !== ratios[i]).length;
  return { last: ratios[ratios.length - 1], changes, onTime: onTime / ratios.length };
}

function sharpnessOf(most: number): Sharpness {
  return Object.assign(new Sharpness(), { most });
}

test('a phone keeps the pixels that it can draw in time', () => {
  const fast = play(sharpnessOf(2), { script: 5, drawing: 4 }, 10);
  expect(fast).toMatchObject({ last: 2, changes: 0 });

  const slow = sharpnessOf(2);
  const first = play(slow, { script: 5, drawing: 7 }, 10);
  expect(first.last).toBe(1.5);
  expect(first.onTime).toBeGreaterThan(0.9);
  // It tries more, ever more rarely.
  expect(play(slow, { script: 5, drawing: 7 }, 20).changes).toBeLessThan(12);
  // Cooler again, or in a smaller station.
  expect(play(slow, { script: 5, drawing: 4 }, 60).last).toBe(2);
});

test('where fewer pixels are no help there are as many as before', () => {
  const { last, changes, onTime } = play(sharpnessOf(2), { script: 20, drawing: 3 }, 30);
  expect([last, onTime]).toEqual([2, 0]);
  expect(changes).toBeLessThan(30);
  // Even so few are too many, yet they help.
  expect(play(sharpnessOf(2), { script: 5, drawing: 20 }, 10).last).toBe(1);
  // There are none to spare.
  expect(play(sharpnessOf(1), { script: 5, drawing: 20 }, 10).changes).toBe(0);
});
