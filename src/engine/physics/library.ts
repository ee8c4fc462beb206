import type RAPIER from '@dimforge/rapier3d-compat';
import { connection } from '../io/connection';

let loaded: typeof RAPIER | null = null;
let loading: Promise<void> | undefined;

/** The physics library, once it has been loaded. */
export function library(): typeof RAPIER | null {
  return loaded;
}

export function loadLibrary(): Promise<void> {
  loading ??= connection.outlast(load).catch((fault) => {
    // A library that failed to load is asked for again the next time.
    loading = undefined;
    throw fault;
  });
  return loading;
}

async function load() {
  const { default: rapier } = await import('@dimforge/rapier3d-compat');
  await rapier.init();
  // The first step of all takes long, since it makes the program ready. Here it does so while other files are on their way.
  const world = new rapier.World({ x: 0, y: 0, z: 0 });
  world.step();
  world.free();
  loaded = rapier;
}
