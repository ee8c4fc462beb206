import { afterEach, expect, test } from 'vitest';
import { timer } from '../time';
import { Image, jumps, keys, Timeline } from '.';

const image = new Image();
const frames = (count: number) => {
  for (let i = 0; i < count; i++) timer.advance(1000 / 60);
};
let timeline: Timeline;
const play = (keyframes: Record<string, ReturnType<typeof keys>>, rate = 60) => {
  timeline = new Timeline(
    Object.entries(keyframes).map(([property, list]) => ({ target: image, property, keys: list })),
    rate,
  );
};
afterEach(() => timeline.stop());

test('numbers and colours run into each other, other values jump, and the last ones stay', () => {
  play({
    x: keys([0, 0], [10, 100]),
    bgColor: keys([0, '#000000'], [10, '#ff8000']),
    skin: jumps([0, 'a.png'], [5, 'b.png']),
    right: keys([0, 4], [10, null]),
    visible: jumps([0, true], [10, false]),
  });
  const done: boolean[] = [];
  timeline.onComplete = () => done.push(timeline.isPlaying);
  timeline.play();
  frames(4);
  expect(image).toMatchObject({ x: expect.closeTo(40, 0), skin: 'a.png', right: 4, visible: true, bgColor: '#663300' });
  frames(6);
  expect(image).toMatchObject({ x: 100, skin: 'b.png', right: null, visible: false, bgColor: '#ff8000' });
  frames(5);
  expect([image.x, done]).toEqual([100, [false]]);
});

test('a slow timeline loops at its own rate until it is stopped', () => {
  play({ y: jumps([0, 0], [1, 1], [2, 2], [24, 0]) }, 24);
  timeline.play(0, true);
  frames(3);
  expect(image.y).toBe(1);
  frames(60);
  expect(image.y).toBe(1);
  timeline.stop();
  frames(30);
  expect([image.y, timeline.isPlaying]).toEqual([1, false]);
});
