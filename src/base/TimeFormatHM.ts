import { MathUtil } from './MathUtil';

const DAY = 86400000;
const HOUR = 3600000;

/** A duration as hh:mm:ss, or mm:ss under an hour; whole days are dropped. */
export function TimeFormatHM(ms: number): string {
  const ofDay = ms % DAY;
  return ofDay >= HOUR ? MathUtil.changeTimeStr(ofDay / 1000) : MathUtil.showTimeStr(ofDay / 1000);
}
