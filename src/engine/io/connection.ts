/** ms between two attempts, and how many fail before a file counts as missing. */
const PAUSE = 1000;
const ATTEMPTS = 30;

/** A phone loses its network for a while: in a lift, in a tunnel. */
export const connection = {
  /** Somebody waits for it to come back. */
  isLost: false,

  /** Asks again for what did not come because there was no connection. */
  async outlast<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
    for (let attempt = 1; ; attempt++) {
      try {
        const answer = await ask();
        connection.isLost = false;
        return answer;
      } catch (fault) {
        // This is what browsers throw then.
        connection.isLost = fault instanceof TypeError && attempt < ATTEMPTS;
        if (!connection.isLost) throw fault;
      }
      await new Promise((next) => setTimeout(next, PAUSE));
    }
  },
};
