import { MathUtil } from '../../base/MathUtil';

/** More than the whole way to the next number, so that a part of an item is a little rarer than it looks. */
const SPAN = 1.1;

/** How many fall: of 1.5 sometimes 1, sometimes 2; a whole number is that many. */
export function drawCount(num: number): number {
  const whole = Math.floor(num);
  return MathUtil.RandomNum(whole, whole + SPAN) >= num ? whole : whole + 1;
}
