import { loader, type Scene3D, skyCube } from '../engine';

/** Puts the sky's pictures back when they were freed with the scene before. */
export function refreshSkyCube({ sky }: Scene3D) {
  if (!sky?.cube?.destroyed) return;
  const path = sky.url.replace(/\.[a-z]+$/, '.cube');
  void loader.loadOne(path).then(() => {
    sky.cube = skyCube(path) ?? null;
  });
}
