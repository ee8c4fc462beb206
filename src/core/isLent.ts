import { TimelinessType } from '../base/TimelinessType';

/** Whether a thing stays for a while only. */
export const isLent = (item?: { Timeliness?: TimelinessType | null }) =>
  (item?.Timeliness ?? TimelinessType.Forever) !== TimelinessType.Forever;
