import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';
import { soon } from './soon';

let page: StagePage;
beforeAll(async () => {
  page = await StagePage.open('platform', { width: 400, height: 225 });
});
afterAll(() => page.close());

const report = (name: 'blur' | 'focus', tab = page) =>
  tab.page.evaluate((event) => window.dispatchEvent(new Event(event)), name);

/** The game hears at once that the player has left, and a moment after the return that the player is back. */
async function comeBack() {
  await report('focus');
  const isAway = () => page.page.evaluate("import('/src/platform/GetSDK.ts').then(({ GetSDK }) => GetSDK().IsHide)");
  await soon(async () => expect(await isAway()).toBe(false));
}

/** Whether game time goes on. */
async function runs(): Promise<boolean> {
  const before = await page.read('clock', 'text');
  await page.frames(10);
  return (await page.read('clock', 'text')) !== before;
}

test('the game stands still while another window is in front', async () => {
  expect(await runs()).toBe(true);
  await report('blur');
  expect(await runs()).toBe(false);
  await comeBack();
  expect(await runs()).toBe(true);
});

test('a pause outlasts everything but its own button', async () => {
  await page.tap('pauseBtn');
  expect(await runs()).toBe(false);
  await report('blur');
  await comeBack();
  await page.page.touchscreen.tap(20, 210);
  expect(await runs()).toBe(false);
  await page.tap('continueBtn');
  expect(await runs()).toBe(true);
  expect(page.errors).toEqual([]);
});

test('a player is the same one at the next start', async () => {
  const id = () => page.page.evaluate(() => localStorage.getItem('openId'));
  const first = await id();
  expect(first).toMatch(/^[0-9a-f]{32}$/);
  await page.reload(() => page.page.evaluate(() => location.reload()));
  expect(await id()).toBe(first);
});

test('of two tabs none writes over the other, and the one that is looked at again goes on where the other was', async () => {
  const save = (tab: StagePage) =>
    tab.page.evaluate("import('/src/core/GameStorage.ts').then(({ GameStorage }) => GameStorage.Save())");
  await page.tap('goldBtn');
  await report('blur');
  const other = await page.openTab();
  await other.tap('goldBtn');
  // The first one wakes up out of sight.
  await save(page);
  await report('blur', other);
  await page.reload(() => report('focus'));
  expect(await page.read('goldBtn', 'text')).toBe('2');
  // A press there is not lost on an old save either.
  const { x, y } = await other.place('goldBtn');
  await other.reload(() => other.page.touchscreen.tap(x, y));
  expect(await other.read('goldBtn', 'text')).toBe('2');
});
