import { expect, test } from 'vitest';
import { TextDecoder as Decoder } from './TextDecoder';
import { TextEncoder as Encoder } from './TextEncoder';

test('texts become the same bytes as in a browser, and those the same texts', () => {
  for (const text of ['', 'Wanderer 7', '欢迎来到空间站，é ß', '🚀'.repeat(5000), `cut ${'🚀'[0]}`]) {
    const bytes = new TextEncoder().encode(text);
    expect(new Encoder().encode(text)).toEqual(bytes);
    expect(new Decoder().decode(bytes)).toBe(new TextDecoder().decode(bytes));
  }
  expect(new Decoder().decode(new Uint8Array([65, 255, 255, 255, 255]))).toContain('A');
});
