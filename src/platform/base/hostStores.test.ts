import { afterEach, expect, test, vi } from 'vitest';
import { webStore } from './hostStores';

afterEach(() => vi.unstubAllGlobals());

test('a browser that refuses its storage lets the game play on, and it knows', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('localStorage', undefined);
  Object.defineProperty(globalThis, 'localStorage', {
    configurable: true,
    get: () => {
      throw new DOMException('The operation is insecure', 'SecurityError');
    },
  });
  const store = webStore();
  expect([store.setItem('a', 'b'), store.getItem('a')]).toEqual([false, 'b']);
});
