import { askForFrame } from '../host';
import { performance } from './performance';

/** ms after which it is plain in what the host counts. */
const TRIAL = 500;
/** How many of its units a ms may have. */
const UNITS = [1, 1000];

let first: { now: number; told: number } | undefined;
/** 0: what it tells is no time. */
let unit: number | undefined;

/** When the display shows the picture, in ms. Some hosts tell that time in other units, or none. */
function timeOf(told = 0): number {
  const now = performance.now();
  first ??= { now, told };
  if (unit === undefined && now - first.now > TRIAL) {
    const speed = (told - first.told) / (now - first.now);
    unit = UNITS.find((one) => Math.abs(speed / one - 1) < 0.1) ?? 0;
  }
  return unit ? first.now + (told - first.told) / unit : now;
}

export const requestAnimationFrame = (draw: (time: number) => void) => askForFrame((told) => draw(timeOf(told)));
