import { TextureSource } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Control } from '.';
import { foresight } from './Foresight';
import { Sheet } from './Sheet';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Room is for two of these out of view. */
const makeSheet = () => new Sheet('', async () => new TextureSource({ width: 1000, height: 1000 }));
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

async function show(sheet: Sheet) {
  await sheet.open();
  sheet.join();
  await pass(5);
}

test('sheets that nobody has shown for a minute close, except for those that are shown most', async () => {
  const [unseen, rare, common, frequent, shown] = Array.from({ length: 5 }, makeSheet);
  const open = () => [unseen, rare, common, frequent, shown].map(({ source }) => source !== null);
  await unseen.open();
  for (const sheet of [frequent, shown, rare, common, frequent, common, frequent]) {
    await show(sheet);
    if (sheet !== shown) sheet.leave();
  }
  await pass(20);
  expect(open()).toEqual([true, true, true, true, true]);
  await pass(60);
  expect(open()).toEqual([false, false, true, true, true]);
  // What is shown again takes no room from the others.
  await show(rare);
  await pass(100);
  expect(open()).toEqual([false, true, true, true, true]);
});

test('a press opens what came into view after the last one on the same control', async () => {
  const [button, other] = [new Control(), new Control()];
  const [first, second, later] = Array.from({ length: 3 }, makeSheet);
  foresight.press(button);
  for (const sheet of [first, second]) {
    await sheet.open();
    sheet.join();
  }
  await pass(5);
  await show(later);
  for (const sheet of [first, second, later]) {
    sheet.leave();
    sheet.close();
  }
  const open = () => [first, second, later].map(({ source }) => source !== null);
  foresight.press(other);
  await pass(1);
  expect(open()).toEqual([false, false, false]);
  foresight.press(button);
  await pass(1);
  expect(open()).toEqual([true, true, false]);
});
