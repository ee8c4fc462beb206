import { expect, test } from 'vitest';
import { Vector3 } from '../engine';
import { isInReach } from './isInReach';

const FROM = new Vector3(0.3, 1.5, -0.2);
const HEIGHT = 2;
const RANGE = 3;

/** All ways to look by steps of 15 degrees, straight up and down too. */
const views = Array.from({ length: 13 * 24 }, (_, i) => {
  const [pitch, yaw] = [((i % 13) - 6) * 15, Math.floor(i / 13) * 15].map((degrees) => (degrees * Math.PI) / 180);
  return new Vector3(Math.cos(pitch) * Math.sin(yaw), Math.sin(pitch), Math.cos(pitch) * Math.cos(yaw));
});

test.each([22.5, 50, 80])(
  'who stands within %d degrees of a view is found whatever part of them that is',
  (degrees) => {
    for (const x of [0.3, 1, 2.5]) {
      for (const y of [-3, -1.2, 0, 1, 3]) {
        const parts = Array.from({ length: 401 }, (_, i) => new Vector3(x, y + (HEIGHT * i) / 400, 0.4).sub(FROM));
        const near = parts.filter((part) => part.length() <= RANGE);
        for (const view of views) {
          const angle = (Math.min(...near.map((part) => part.angleTo(view))) * 180) / Math.PI;
          // Between two of the parts may lie a slightly nearer one.
          if (Math.abs(angle - degrees) < 0.5) continue;
          const isFound = isInReach(FROM, RANGE, { position: { x, y, z: 0.4 }, height: HEIGHT }, view, degrees);
          expect([x, y, view, isFound]).toEqual([x, y, view, angle < degrees]);
        }
      }
    }
  },
);
