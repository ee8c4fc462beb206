import { afterEach, expect, test, vi } from 'vitest';
import { BrowserStore, MemoryStore } from './LocalStore';

afterEach(() => vi.unstubAllGlobals());

test('of several tabs the last to open the storage has it alone', () => {
  vi.stubGlobal('localStorage', new MemoryStore());
  const first = new BrowserStore();
  expect([first.setItem('save', 'old'), first.isTaken]).toEqual([true, false]);
  const second = new BrowserStore();
  expect([first.setItem('save', 'older'), first.isTaken]).toEqual([false, true]);
  first.removeItem('save');
  first.clear();
  expect(second.getItem('save')).toBe('old');
  second.clear();
  expect([second.setItem('save', 'new'), first.setItem('save', 'old')]).toEqual([true, false]);
});
