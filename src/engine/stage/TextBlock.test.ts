import { expect, test } from 'vitest';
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
