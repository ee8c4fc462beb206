/*
 * Renders two glowing boxes, one behind the other along z, from opposite sides to check view
 * direction and depth together.
 */
import { expect, test } from 'vitest';
import { box, node } from '../../models/kit';
import { writeGlb } from '../gltf/GlbWriter';
import { renderGlb } from './renderGlb';

const orange = box(1, 1, 0.2).glow('#ff8000').at(0, 0, -1);
const blue = box(1, 1, 0.2).glow('#0080ff').at(0, 0, 1);
const glb = writeGlb([node('Pair', {}, orange, blue)]);

test.each([
  ['the front', 0, 'orange'],
  ['the back', 180, 'blue'],
])('from %s the nearer of two boxes hides the other', async (_, yaw, nearer) => {
  const { data, width } = await renderGlb(glb, { size: 32, view: { yaw, pitch: 0 } });
  const pixel = (x: number, y: number) => [...data.slice((y * width + x) * 4, (y * width + x) * 4 + 4)];
  const [red, , blueness, cover] = pixel(16, 16);
  // The middle must be fully covered, while the corner, with no background given, must stay clear.
  expect(cover).toBe(255);
  expect(red > blueness ? 'orange' : 'blue').toBe(nearer);
  expect(pixel(0, 0)[3]).toBe(0);
});
