import { MathUtil } from './MathUtil';

/** Any element of a list, each as likely; nothing of an empty one. */
export function RandomArray<T>(list: readonly T[]): T | undefined {
  return list[MathUtil.RandomInt(0, list.length)];
}
