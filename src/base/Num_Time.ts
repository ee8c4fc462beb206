/** The local calendar date of a time as the number yyyymmdd. */
export function Num_Time(ms: number): number {
  const date = new Date(ms);
  return date.getFullYear() * 10000 + (date.getMonth() + 1) * 100 + date.getDate();
}
