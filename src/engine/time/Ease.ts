const OVERSHOOT = 1.70158;

const backIn = (t: number) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT);

/** Curves from 0 to 1. */
export const Ease = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t)),
  backIn,
  backOut: (t: number) => 1 - backIn(1 - t),
  expoOut: (t: number) => (t >= 1 ? 1 : 1 - 2 ** (-10 * t)),
};

export type EaseName = keyof typeof Ease;
