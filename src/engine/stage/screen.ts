import { NO_NOTCH } from './Axis';
import type { Control } from './Control';
import { NO_MENU } from './safeArea';

/** How the stage lies on the screen. */
export const screen = {
  /** Canvas pixels per stage unit. */
  pixelsPerUnit: 1,
  /** In stage units. */
  notch: NO_NOTCH,
  menu: NO_MENU,
};

/** Most times a text is drawn larger than the stage shows it, for enlarged controls. */
const MOST_ENLARGED = 4;

/** Pixels per unit for a sharp text. It grows in steps, so that a growing control doesn't draw its texts every frame. */
export function textResolution(control: Control): number {
  let enlarged = 1;
  for (let one: Control | null = control; one; one = one.parent) {
    enlarged *= Math.max(Math.abs(one.scaleX), Math.abs(one.scaleY));
  }
  const step = enlarged <= 1 ? 1 : 2 ** Math.ceil(Math.log2(enlarged) - 0.01);
  return screen.pixelsPerUnit * Math.min(step, MOST_ENLARGED);
}
