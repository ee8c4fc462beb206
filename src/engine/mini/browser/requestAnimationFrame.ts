import { askForFrame } from '../host';
import { performance } from './performance';

/** Hosts tell the time in units of their own, or not at all. */
export const requestAnimationFrame = (draw: (time: number) => void) => askForFrame(() => draw(performance.now()));
