import type { SignInfo } from '../../rewards/SignConfig';

// biome-ignore format: a row a line
export const ActivitySignTable: SignInfo[] = [
  { Id: 1, ItemId: 2503, Num: 10 },
  { Id: 2, ItemId: 9527, Num: 200 },
  { Id: 3, ItemId: 2504, Num: 30 },
  { Id: 4, ItemId: 2501, Num: 10 },
  { Id: 5, ItemId: 2504, Num: 50 },
  { Id: 6, ItemId: 9527, Num: 500 },
  { Id: 7, ItemId: 2502, Num: 20 },
];
