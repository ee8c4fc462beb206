import { beforeAll, expect, test } from 'vitest';
import type { Control } from '../src/engine';
import { fillWorld } from '../tools/look/fillWorld';
import { enterStation, openSample, screenNames } from '../tools/look/sampleScreens';
import { buttonsOf, covered } from './buttons';
import { playUntil, startWith } from './game';
import { startServer } from './server';
import { settled } from './settled';
import { overlap, textsOf } from './texts';

/** Half as many pixels on a phone. */
const SMALLEST = 20;
/** Letters have some air around them, and round buttons have corners. */
const [AIR, CORNER] = [3, 8];
/** They lie behind buttons, and take the touches around them. */
const AREAS = ['turnArea', 'joyArea', 'rotateBox', 'closeBox', 'bg', 'nameInput'];

beforeAll(async () => {
  const server = await startServer();
  await startWith({ ...settled, FarId: 9004 });
  await playUntil(() => server.world.lastLogin !== '');
  fillWorld(server);
  await enterStation();
});

function faultsOf(view: Control): string[] {
  const texts = textsOf(view);
  const buttons = buttonsOf(view).filter(({ name }) => !AREAS.includes(name));
  return [
    ...texts.filter(({ size }) => size < SMALLEST - 0.01).map(({ text, size }) => `${text} is only ${size} large`),
    ...texts.filter(({ isCut }) => isCut).map(({ text }) => `${text} is cut off`),
    ...texts.filter(({ over }) => over > AIR).map(({ text, over }) => `${text} runs over by ${over}`),
    ...texts.flatMap((one, i) =>
      texts.slice(i + 1).flatMap((other) => (overlap(one, other) > AIR ? `${one.text} lies on ${other.text}` : [])),
    ),
    ...covered(buttons, CORNER).map(([one, other]) => `${one} and ${other} cover each other`),
  ];
}

test.each(screenNames)('with the longest names and numbers %s can be read and touched', async (name) => {
  const { view, close } = await openSample(name);
  expect(faultsOf(view)).toEqual([]);
  close();
});
