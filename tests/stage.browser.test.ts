import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { StagePage } from './page';
import { soon } from './soon';

const SIZE = { width: 1334, height: 750 };
let page: StagePage;
beforeAll(async () => {
  page = await StagePage.open('stage', SIZE);
});
afterAll(() => page.close());
beforeEach(async () => {
  await page.page.setViewportSize(SIZE);
  await page.page.reload();
  await page.ready();
});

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
  // A tap puts the cursor between two letters.
  await page.tap('nameInput', 0.01);
  await page.page.keyboard.type('Super');
  expect(await page.read('nameInput', 'text')).toBe('SuperNova 7');

  await page.tap('closeBtn');
  expect(await page.read('closeBtn', 'text')).toBeUndefined();
  expect(page.errors).toEqual([]);
});

test('at a desk the wheel scrolls, and the pointer tells what can be done', async () => {
  const { mouse } = page.page;
  const pointAt = async (name: string) => {
    const { x, y } = await page.place(name);
    await mouse.move(x, y);
    return page.page.evaluate(() => document.querySelector('canvas')?.style.cursor);
  };
  expect([await pointAt('closeBtn'), await pointAt('nameInput'), await pointAt('textPanel')]).toEqual([
    'pointer',
    'text',
    '',
  ]);
  await mouse.wheel(0, 30);
  await soon(async () => expect(await page.read('textPanel', 'scrollY')).toBeGreaterThan(20));
  await pointAt('itemList');
  await mouse.wheel(0, 50);
  await mouse.wheel(0, 50);
  await soon(async () => expect(await page.read('itemList', 'scrollPosition')).toBeCloseTo(100, 0));

  // The first button also counts while another one is held.
  await pointAt('soundBox');
  await mouse.down({ button: 'right' });
  expect(await page.read('soundBox', 'selected')).toBe(false);
  await mouse.down();
  await mouse.up();
  expect(await page.read('soundBox', 'selected')).toBe(true);
  await mouse.up({ button: 'right' });
  expect(await page.read('soundBox', 'selected')).toBe(true);
});

test('a keyboard that takes its room from the window leaves the game as large, and the field in sight', async () => {
  const look = () =>
    page.page.evaluate(() => {
      const { testStage: stage } = window;
      const field = stage.topmost('nameInput');
      const top = document.querySelector('canvas')?.getBoundingClientRect().top ?? 0;
      return {
        isWhole: stage.width < 1400,
        fieldTop: top + (field ? stage.toScreen(field.toStagePoint({ x: 0, y: 0 })).y : 0),
      };
    });
  await page.tap('nameInput');
  const low = 100;
  await page.page.setViewportSize({ ...SIZE, height: low });
  await soon(async () => expect((await look()).fieldTop).toBeLessThan(low - 20));
  expect(await look()).toMatchObject({ isWhole: true, fieldTop: expect.toSatisfy((top: number) => top >= 0) });
  // A window that stays so low is no keyboard's doing.
  await page.page.evaluate(() => document.querySelector('input')?.blur());
  await soon(async () =>
    expect(await page.page.evaluate(() => document.querySelector('canvas')?.style.height)).toBe(''),
  );
});

test('an upright window turns the stage', async () => {
  await page.page.setViewportSize({ width: 400, height: 800 });
  await page.page.reload();
  await page.ready();
  await page.tap('item1');
  expect(await page.read('pageTab', 'selectedIndex')).toBe(1);
});
