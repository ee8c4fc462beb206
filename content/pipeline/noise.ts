/** A number from 0 to 1 that belongs to three whole numbers and a seed. */
export function scatter(x: number, y: number, z: number, seed: number): number {
  let h = Math.imul(x, 0x27d4eb2d) ^ Math.imul(y, 0x165667b1) ^ Math.imul(z, 0x9e3779b1) ^ Math.imul(seed, 0x85ebca6b);
  h = Math.imul(h ^ (h >>> 15), 0x2c1b3c6d);
  h = Math.imul(h ^ (h >>> 12), 0x297a2d39);
  return ((h ^ (h >>> 15)) >>> 0) / 4294967296;
}

/** Smooth noise from 0 to 1. */
export function noise(x: number, y: number, z: number, seed: number): number {
  const [ix, iy, iz] = [Math.floor(x), Math.floor(y), Math.floor(z)];
  const [fx, fy, fz] = [ease(x - ix), ease(y - iy), ease(z - iz)];
  const line = (dy: number, dz: number) => {
    const from = scatter(ix, iy + dy, iz + dz, seed);
    return from + (scatter(ix + 1, iy + dy, iz + dz, seed) - from) * fx;
  };
  const near = line(0, 0) + (line(1, 0) - line(0, 0)) * fy;
  const far = line(0, 1) + (line(1, 1) - line(0, 1)) * fy;
  return near + (far - near) * fz;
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

const ease = (t: number) => t * t * (3 - 2 * t);
