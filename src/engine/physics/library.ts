import type RAPIER from '@dimforge/rapier3d-compat';
import { connection } from '../io/connection';
import { files } from '../io/Files';
import type { ResourceReader } from '../io/Loader';

declare module '@dimforge/rapier3d-compat' {
  /** Where the library's program is a file of its own, as on a website, the build lets the game read it. */
  const program: { size: number; read(url: string): Promise<ArrayBuffer> } | undefined;
}

let loaded: typeof RAPIER | null = null;
let loading: Promise<void> | undefined;
/** How much of the program is here, from 0 to 1. */
let arrived = 0;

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
  const { default: rapier, program } = await import('@dimforge/rapier3d-compat');
  if (program) {
    program.read = (url) =>
      files.read(
        url,
        (bytes) => {
          arrived = bytes / program.size;
        },
        program.size,
      );
  }
  await rapier.init();
  // The first step of all takes long, since it makes the program ready. Here it does so while other files are on their way.
  const world = new rapier.World({ x: 0, y: 0, z: 0 });
  world.step();
  world.free();
  loaded = rapier;
}

/** The path by which scenes load the physics with their files. It stays for all that come. */
export const PHYSICS = 'physics';

export const physicsReader: ResourceReader = {
  reads: (path) => path === PHYSICS,
  has: () => loaded !== null,
  load: loadLibrary,
  arrived: () => arrived,
  release() {},
};
