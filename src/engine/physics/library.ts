import type RAPIER from '@dimforge/rapier3d-compat';

let loaded: typeof RAPIER | null = null;

/** The physics library, once it has been loaded. */
export function library(): typeof RAPIER | null {
  return loaded;
}

export async function loadLibrary() {
  if (loaded) return;
  const { default: rapier } = await import('@dimforge/rapier3d-compat');
  await rapier.init();
  loaded = rapier;
}
