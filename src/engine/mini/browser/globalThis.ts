import { host, hostName } from '../host';
import { navigator } from './navigator';
import { performance } from './performance';

const { windowWidth, windowHeight, pixelRatio } = host.getSystemInfoSync();

/** The global object as the game knows it. The host's own may lack its API, and in the developer tool refuses changes. */
const page = {
  [hostName]: host,
  navigator,
  performance,
  // The game lies on its side, but some hosts measure before they have turned it.
  innerWidth: Math.max(windowWidth, windowHeight),
  innerHeight: Math.min(windowWidth, windowHeight),
  devicePixelRatio: pixelRatio,
  addEventListener(event: string, handler: () => void) {
    if (event !== 'resize') return;
    host.onWindowResize?.((size) => {
      Object.assign(page, { innerWidth: size.windowWidth, innerHeight: size.windowHeight });
      handler();
    });
  },
};

export { page as globalThis };
