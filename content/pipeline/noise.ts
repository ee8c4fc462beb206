/** A number from 0 to 1 that belongs to three whole numbers and a seed. */
export function scatter(x: number, y: number, z: number, seed: number): number {
  let h = Math.imul(x, 0x27d4eb2d) ^ Math.imul(y, 0x165667b1) ^ Math.imul(z, 0x9e3779b1) ^ Math.imul(seed, 0x85ebca6b);
  h = Math.imul(h ^ (h >>> 15), 0x2c1b3c6d);
  h = Math.imul(h ^ (h >>> 12), 0x297a2d39);
  return ((h ^ (h >>> 15)) >>> 0) / 4294967296;
}

/** Smooth noise from 0 to 1. */
export function noise(x: number, y: number, z: number, seed: number): number {
  const ix = Math.floor(x);
  const iy = Math.floor(y);
  const iz = Math.floor(z);
  const fx = smooth(0, 1, x - ix);
  const fy = smooth(0, 1, y - iy);
  const fz = smooth(0, 1, z - iz);
  const nearLow = between(ix, iy, iz, fx, seed);
  const farLow = between(ix, iy, iz + 1, fx, seed);
  const near = nearLow + (between(ix, iy + 1, iz, fx, seed) - nearLow) * fy;
  const far = farLow + (between(ix, iy + 1, iz + 1, fx, seed) - farLow) * fy;
  return near + (far - near) * fz;
}

function between(x: number, y: number, z: number, part: number, seed: number): number {
  const from = scatter(x, y, z, seed);
  return from + (scatter(x + 1, y, z, seed) - from) * part;
}

/** Several layers of noise, each finer and weaker. */
export function clouds(x: number, y: number, z: number, layers: number, seed: number): number {
  let sum = 0;
  let most = 0;
  let weight = 1;
  let scale = 1;
  for (let layer = 0; layer < layers; layer++) {
    sum += noise(x * scale + layer * 7.3, y * scale, z * scale, seed + layer) * weight;
    most += weight;
    weight *= 0.52;
    scale *= 2.07;
  }
  return sum / most;
}

/** Rises from 0 to 1 between two values, softly at both ends. */
export function smooth(from: number, to: number, value: number): number {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
}
