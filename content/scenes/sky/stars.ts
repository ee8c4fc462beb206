import { scatter } from '../../pipeline/noise';
import type { SkyRecipe, Tone } from './SkyRecipe';
import { dot, unit, type Vector } from './vector';

export interface Star {
  at: Vector;
  bright: number;
  /** In pixels of a side 1024 wide. */
  width: number;
  tone: Tone;
}

const TONES: readonly Tone[] = [
  [1, 1, 1],
  [0.75, 0.87, 1],
  [1, 0.9, 0.72],
  [1, 0.78, 0.9],
  [0.68, 1, 0.98],
];

/** Many faint stars, some clear ones and a few that shine; more of them along the belt of gas. */
export function starsOf({ seed, stars, axis }: SkyRecipe): Star[] {
  const belt = unit(axis);
  const all: Star[] = [];
  for (let i = 0; i < 5200 * stars; i++) {
    const chance = (n: number) => scatter(i, n, 5, seed);
    const y = chance(0) * 2 - 1;
    const around = chance(1) * Math.PI * 2;
    const flat = Math.sqrt(1 - y * y);
    const at: Vector = [flat * Math.cos(around), y, flat * Math.sin(around)];
    if (Math.abs(dot(at, belt)) > 0.35 + chance(2) * 0.65) continue;
    const rank = chance(3);
    const tone = TONES[Math.floor(chance(4) ** 2 * TONES.length)];
    if (rank > 0.993) all.push({ at, tone, bright: 0.95, width: 2.4 + chance(5) * 1.8 });
    else if (rank > 0.9) all.push({ at, tone, bright: 0.7 + chance(5) * 0.3, width: 1.5 });
    else all.push({ at, tone, bright: 0.18 + chance(5) * 0.42, width: 1.05 });
  }
  return all;
}
