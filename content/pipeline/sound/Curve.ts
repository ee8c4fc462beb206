import { RATE } from './rate';

/** A value over time: one number, numbers spread evenly over the whole length, or a function of the seconds. */
export type Curve = number | readonly number[] | ((seconds: number) => number);

/** The curve's value at each sample. Between positive numbers it moves by ratio, as the ear hears it. */
export function follow(curve: Curve, samples: number): (sample: number) => number {
  if (typeof curve === 'number') return () => curve;
  if (typeof curve === 'function') return (sample) => curve(sample / RATE);
  const parts = curve.length - 1;
  return (sample) => {
    const place = Math.min(parts, Math.max(0, (sample / samples) * parts));
    const part = Math.min(parts - 1, Math.floor(place));
    const from = curve[part];
    const to = curve[part + 1] ?? from;
    return from > 0 && to > 0 ? from * (to / from) ** (place - part) : from + (to - from) * (place - part);
  };
}
