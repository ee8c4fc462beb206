import { fading, glow } from '../models/effects/emitters';
import { bake, type ModelNode, node, type Shape } from '../models/kit';
import { type Place, sunlight } from './Place';
import { farIslands, type Ground, type Strewing, strewn, valley } from './valley';

type Color = [number, number, number];

/** What makes a ruin different from the others. */
interface Ruin extends Omit<Ground, 'seed'>, Pick<Place, 'ambient' | 'fog'> {
  sun: Color;
  brightness?: number;
  /** What is big. */
  rim: Around;
  /** What one walks through. */
  ground: Omit<Around, 'from' | 'to'> & { from?: number; to?: number };
  /** What floats in the air. */
  air: ModelNode;
}

type Around = Omit<Strewing, 'seed'> & { shapes: readonly (() => Shape)[] };

/** An island with a flat floor under a sky of its own, others far around it. */
export function ruin(number: number, { sun, brightness, floor, cliff, rim, ground, air, ambient, fog }: Ruin): Place {
  const around = ({ shapes, ...how }: Around, seed: number) => strewn(shapes, { ...how, seed });
  const island = [valley({ seed: number, floor, cliff }), node('Scenery', {}, around(rim, number * 2 + 3))];
  // The island's parts shade each other.
  bake(node('Island', {}, ...island), { reach: 1.6 });
  return {
    roots: [
      sunlight(sun, brightness),
      ...island,
      node('Decor', { castShadow: false }, around({ from: 3, to: 16.5, ...ground }, number * 2 + 4)),
      node('Islands', { castShadow: false, receiveShadow: false }, farIslands(cliff, floor[2], 9, number)),
      air,
    ],
    sky: `Ruins${number}`,
    ambient,
    fog,
  };
}

/** Dust in the light. */
export const motes = ([r, g, b]: Color, kind = glow, size: [number, number] = [0.05, 0.07]): ModelNode =>
  kind('Motes', {
    at: [0, 3, 0],
    rate: 12,
    life: [4, 7],
    speed: [0.1, 0.4],
    radius: 14,
    size,
    colors: fading([r, g, b, 0], [r, g, b, 0.8], [r, g, b]),
    blend: 'add',
  });
