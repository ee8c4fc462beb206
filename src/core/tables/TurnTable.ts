import type { ItemData } from '../ItemData';
import { item } from './items';

/** A prize of the turntable. */
export interface TurnTableInfo {
  /** How likely it is beside the others. */
  Weights: number;
  item: ItemData;
}

/** A save knows them by their place alone: new ones go to the end. */
// biome-ignore format: a row a line
export const TurnTable: TurnTableInfo[] = [
  { Weights: 50, item: item(9527, 50) },
  { Weights: 100, item: item(2002, 5) },
  { Weights: 150, item: item(1101, 20) },
  { Weights: 5, item: item(2010, 2) },
  { Weights: 150, item: item(2004, 20) },
  { Weights: 3, item: item(8007, 2) },
  { Weights: 100, item: item(2124, 5) },
  { Weights: 10, item: item(2034, 4) },
  { Weights: 120, item: item(2006, 20) },
  { Weights: 3, item: item(8008, 2) },
  { Weights: 20, item: item(9527, 100) },
  { Weights: 40, item: item(2204, 1) },
];
