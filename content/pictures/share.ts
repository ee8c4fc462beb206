import { view } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';

/** What a friend sees of a shared game. */
export const pictures: Pictures = Object.fromEntries(
  [1, 2, 3, 4, 5, 6, 7].map((number) => [String(number), picture(500, 400, view(`share${number}`, 0, 0, 500, 400))]),
);
