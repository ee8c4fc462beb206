import { host } from '../host';

/** ms that the game waits for them. */
const PATIENCE = 1000;

let drawn = new Uint8Array(0);

/** Hosts draw later, and the game wants its few numbers at once: they are drawn before it starts. */
export function drawNumbers(): Promise<void> {
  return new Promise((done) => {
    const manager = host.getUserCryptoManager?.();
    if (!manager) {
      done();
      return;
    }
    const success = ({ randomValues }: { randomValues: ArrayBuffer }) => {
      drawn = new Uint8Array(randomValues);
      done();
    };
    manager.getRandomValues({ length: 1024, success, fail: () => done() });
    setTimeout(done, PATIENCE);
  });
}

/** Whoever guesses a player's id is that player, so there is no id rather than one of `Math.random`. */
export const crypto = {
  getRandomValues(bytes: Uint8Array) {
    if (drawn.length < bytes.length) throw new Error('The host has drawn too few random numbers');
    bytes.set(drawn.subarray(0, bytes.length));
    drawn = drawn.subarray(bytes.length);
    return bytes;
  },
};
