import type { MiniHost } from '../../src/engine/mini/host';

const withLayout = ({ getMenuButtonBoundingClientRect: getMenuButtonLayout }: MiniHost) => ({ getMenuButtonLayout });

/** The hosts that have a package, each with what it spells in its own way of all that the engine asks. */
export const ownCalls = {
  wx: ({ getUserCryptoManager, getMenuButtonBoundingClientRect }: MiniHost) => {
    return { getUserCryptoManager, getMenuButtonBoundingClientRect };
  },
  tt: withLayout,
  ks: withLayout,
};

export type PackagedHost = keyof typeof ownCalls;
