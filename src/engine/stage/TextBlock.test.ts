import { DOMAdapter } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { TextBlock } from './TextBlock';

test('a text on a small screen is as large on the canvas of one that has gone', () => {
  const draw = () => {
    const block = new TextBlock();
    block.runs = [{ text: 'Space', color: '#ffffff' }];
    block.draw(0, 0, 100, 'left', null, 0.5, null);
    const { width } = block.node.texture;
    block.destroy();
    return width;
  };
  const width = draw();
  expect([width > 0, draw()]).toEqual([true, width]);
});

test.each([
  ['ends in dots', true, '银河...'],
  ['is cut by the canvas alone', false, '银河旅人夜航员'],
])('a line without enough room %s', (_, hasDots, written) => {
  const fillText = vi.spyOn(Object.getPrototypeOf(DOMAdapter.get().createCanvas(1, 1).getContext('2d')), 'fillText');
  const block = new TextBlock();
  block.style.fontSize = 20;
  block.runs = [{ text: '银河旅人夜航员', color: '#ffffff' }];
  block.draw(0, 0, 70, 'left', { x: 0, y: 0, width: 70, height: 24, hasDots }, 1, null);
  block.destroy();
  expect(fillText.mock.calls.map(([text]) => text)).toEqual([written]);
  fillText.mockRestore();
});

test.each([
  ['a lone letter takes its mate along', '搭建基地的材料。', ['搭建基地的', '材料。']],
  ['two stay as they are', '搭建基地的好材料', ['搭建基地的好', '材料']],
  ['no word is torn', '搭建基地Space料', ['搭建基地', 'Space料']],
])('at the end of a text, %s', (_, text, lines) => {
  const block = new TextBlock();
  block.style.fontSize = 20;
  block.wrapWidth = 125;
  block.runs = [{ text, color: '#ffffff' }];
  expect(block.lines.map(({ runs }) => runs.map((run) => run.text).join(''))).toEqual(lines);
});
