import { expect, test } from 'vitest';
import { WheelRun } from './WheelRun';

function roll(prizes: number, target: number) {
  const run = new WheelRun(prizes, target);
  const steps: number[] = [];
  for (let ticks = 1; !run.isOver && ticks < 1000; ticks++) if (run.tick()) steps.push(ticks / 60);
  return { stoppedOn: run.position, steps, seconds: steps[steps.length - 1] };
}

test('a full wheel gathers speed, rolls out and stops on any prize after 6 to 10 seconds', () => {
  for (let target = 0; target < 12; target++) {
    const { stoppedOn, steps, seconds } = roll(12, target);
    expect(stoppedOn).toBe(target);
    expect(seconds).toBeGreaterThan(6);
    expect(seconds).toBeLessThan(10);
    const pauses = steps.map((time, index) => time - (steps[index - 1] ?? 0));
    const fastest = Math.min(...pauses);
    expect(fastest).toBeCloseTo(1 / 60);
    expect(steps[pauses.findLastIndex((pause) => pause < fastest * 1.5)]).toBeGreaterThan(3.6);
    expect(pauses[pauses.length - 1]).toBeGreaterThan(0.2);
  }
  expect(roll(12, 5).steps).toHaveLength(137);
});

test('the last prize is reached too', () => {
  expect(roll(1, 0)).toMatchObject({ stoppedOn: 0, seconds: expect.closeTo(0.6, 0) });
});
