import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';
import { soon } from './soon';

let game: StagePage;

beforeAll(async () => {
  game = await StagePage.open('', { width: 400, height: 225 });
  await game.see('bingoBtn');
});

afterAll(() => game.close());

/** Waits until the button can't be pressed, or can. */
const turnsOff = (isOff: boolean) =>
  game.page.waitForFunction(
    (wanted) => Reflect.get(window.testStage.topmost('bingoBtn') ?? {}, 'disabled') === wanted,
    isOff,
  );
const name = () => game.read('nameInput', 'text');

test('a new player gets from the first screen to the station by touch alone', async () => {
  // The woman stands to the right, behind the man.
  await Promise.all([turnsOff(true), game.page.touchscreen.tap(262, 129)]);
  await turnsOff(false);
  await soon(async () => expect(await game.read('girlsm', 'right')).toBe(20));

  const drawn = await name();
  await game.tap('randomBtn');
  expect(await name()).not.toBe(drawn);
  await game.tap('nameInput');
  await game.page.keyboard.press('Control+A');
  await game.page.keyboard.type('Wanderer');
  await game.tap('bingoBtn');
  expect(await game.read('TXT', 'text')).toBe('名字过长');
  await game.tap('nameInput');
  // The tap has put the cursor where it was.
  await game.page.keyboard.press('End');
  await game.page.keyboard.press('Backspace');
  expect(await name()).toBe('Wandere');
  await game.tap('bingoBtn');

  await game.see('startBtn');
  await game.tap('startBtn');
  await game.see('cartonBox');
  // The story takes twenty seconds where nothing else runs.
  await game.see('imgJoystickBar', 180_000);
  expect(game.errors).toEqual([]);

  await game.page.reload();
  await game.ready();
  await game.see('startBtn');
}, 400000);
