import { expect, test, vi } from 'vitest';
import { drawCount } from './drawCount';
import { FloatConfig } from './FloatConfig';

test('of 288 draws two are rare', () => {
  const counts = new Map<string, number>();
  for (const { Mesh } of FloatConfig.RandomGen_Default) counts.set(Mesh, (counts.get(Mesh) ?? 0) + 1);
  expect([...counts]).toEqual([
    ['Float12', 96],
    ['Float13', 96],
    ['Float9', 48],
    ['Float5', 20],
    ['Float7', 20],
    ['Float10', 6],
    ['Float6', 2],
  ]);
  expect([531, 534, 530, undefined].map((task) => FloatConfig.getFloatNum(task))).toEqual([30, 25, 20, 20]);
});

test.each([
  [1.2, 1.19, 2],
  [1.2, 1.2, 1],
  [4, 5.09, 4],
  [0.07, 0.5, 0],
])('of %d fall, when %d is drawn, %d', (num, drawn, count) => {
  const whole = Math.floor(num);
  vi.spyOn(Math, 'random').mockReturnValueOnce((drawn - whole) / 1.1);
  expect(drawCount(num)).toBe(count);
});
