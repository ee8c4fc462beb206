const two = (value: number) => String(value).padStart(2, '0');

/** Local time as the server writes it: "2021-03-29 00:00:00". */
export function Num_TimeStr(ms: number): string {
  const date = new Date(ms);
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}

/** The way back, in ms; NaN for any other text. With a T in the middle every browser reads it. */
export const TStr_Num = (text: string): number => Date.parse(text.replace(' ', 'T'));
