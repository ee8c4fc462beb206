import type { SignInfo } from '../SignConfig';

// biome-ignore format: a row a line
export const SignTable: SignInfo[] = [
  { Id: 1, ItemId: 9527, Num: 100 },
  { Id: 2, ItemId: 8009, Num: 35 },
  { Id: 3, ItemId: 2211, Num: 3 },
  { Id: 4, ItemId: 2010, Num: 30 },
  { Id: 5, ItemId: 8010, Num: 35 },
  { Id: 6, ItemId: 9527, Num: 1000 },
  { Id: 7, ItemId: 8005, Num: 50 },
];
