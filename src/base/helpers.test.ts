import { expect, test, vi } from 'vitest';
import { RichTextUtil } from '../core/RichTextUtil';
import { DeepCopy } from './DeepCopy';
import { MathUtil } from './MathUtil';
import { TimeFormatHM } from './TimeFormatHM';

test.each([
  [MathUtil.showFloat(999), '999'],
  [MathUtil.showFloat(1000), '1.0K'],
  [MathUtil.showFloat(12345), '12.3K'],
  [MathUtil.showFloat(100000), '100.0K'],
  [MathUtil.showFloat(1999999), '1.9M'],
  [MathUtil.showFloat(1e15), '1.0B'],
  [MathUtil.showTimeStr(3700), '61:40'],
  [MathUtil.showTimeStr(59.9), '00:59'],
  [MathUtil.changeTimeStr(3661), '01:01:01'],
  [MathUtil.changeTimeStr(360000), '100:00:00'],
  [TimeFormatHM(61000), '01:01'],
  [TimeFormatHM(3600000), '01:00:00'],
  [TimeFormatHM(25 * 3600000), '01:00:00'],
])('%s is %s', (text, expected) => expect(text).toBe(expected));

test('random numbers never reach the upper end, and a row without weight is not drawn', () => {
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.9999999);
  expect(MathUtil.RandomInt(2, 5)).toBe(4);
  expect(MathUtil.GetArrayWeights([{ Weights: 3 }, { Weights: 0 }])).toBe(0);
  random.mockReturnValue(0.75);
  expect(MathUtil.GetArrayWeights([{ Weights: 1 }, { Weights: 2 }, { Weights: 1 }])).toBe(1);
  random.mockRestore();
});

test('a copy shares nothing, keeps empty lists and turns missing members into null', () => {
  const source = { id: 3, list: [], cells: [{ n: 1 }], none: null, missing: undefined };
  const copy = DeepCopy(source);
  copy.cells[0].n = 2;
  expect(copy).toEqual({ id: 3, list: [], cells: [{ n: 2 }], none: null, missing: null });
  expect(source.cells[0].n).toBe(1);
});

test('a coloured text shows whatever somebody is called, signs of markup too', () => {
  const pieces = [{ txt: 'name' }, { txt: ' <b>& 5 < 6', color: '#ff0000' }];
  const block = RichTextUtil.SetHighlightText(pieces, 20, 600, true);
  expect(block.lines).toEqual(['name <b>& 5 < 6']);
  expect(block.runs.map(({ color }) => color)).toEqual(['#3d4546', '#ff0000']);
});
