/*
 * Reads the two .ttf files that the content build leaves on disk, so that build must have run
 * first, and checks their family names and whole-file sums, which wrap at 32 bits.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { FontNames } from './FontNames';

test('the letters of both weights are families of their own, and their files add up as phones want it', () => {
  const fonts = ['font', 'font_bold'].map((name) => readFileSync(`build/content/GameLoading/${name}.ttf`));
  expect(fonts.map((font) => new FontNames(font).family)).toEqual(['Noto Sans SC Thin', 'Noto Sans SC Bold']);
  for (const font of fonts) {
    let sum = 0;
    for (let at = 0; at < font.length; at += 4) sum += font.readUInt32BE(at);
    expect(sum >>> 0).toBe(0xb1b0afba);
  }
});
