import { reportFault } from './reportFault';

/** The host's own clock: it goes on while the engine is paused. */
export const hostTimer = {
  /** Answers a function that cancels the call. */
  after(ms: number, handler: () => void): () => void {
    const id = setTimeout(() => {
      try {
        handler();
      } catch (fault) {
        reportFault(fault);
      }
    }, ms);
    return () => clearTimeout(id);
  },
};
