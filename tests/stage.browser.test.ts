import { afterAll, beforeAll, expect, test } from 'vitest';
import { StagePage } from './page';

let page: StagePage;
beforeAll(async () => {
  page = await StagePage.open('stage');
});
afterAll(() => page.close());

test('every control answers to real touches', async () => {
  await page.tap('twoStateBtn');
  expect(await page.read('lifePro', 'value')).toBeCloseTo(0.75);
  await page.tap('soundBox');
  expect(await page.read('soundBox', 'selected')).toBe(true);
  await page.tap('item2');
  expect(await page.read('pageTab', 'selectedIndex')).toBe(2);
  await page.tap('itemList', 0.6, 0.1);
  expect(await page.read('titleLabel', 'text')).toBe('第 3 格');

  // A drag scrolls and selects nothing.
  await page.drag('itemList', 0, -150);
  expect(await page.read('itemList', 'scrollPosition')).toBeGreaterThan(100);
  expect(await page.read('itemList', 'selectedIndex')).toBe(2);
  await page.drag('textPanel', 0, -80);
  expect(await page.read('textPanel', 'scrollY')).toBeGreaterThan(40);

  await page.type('nameInput', 'Nova 7');
  expect(await page.read('nameInput', 'text')).toBe('Nova 7');

  await page.tap('closeBtn');
  expect(await page.read('closeBtn', 'text')).toBeUndefined();
  expect(page.errors).toEqual([]);
});

test('an upright window turns the stage', async () => {
  await page.page.setViewportSize({ width: 400, height: 800 });
  await page.page.reload();
  await page.ready();
  await page.tap('item1');
  expect(await page.read('pageTab', 'selectedIndex')).toBe(1);
});
