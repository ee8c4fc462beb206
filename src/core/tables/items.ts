import type { ItemData } from '../ItemData';

export const item = (Id: number, Num: number): ItemData => ({ Id, Num });

/** A table's list of items, each as its id and count. */
export const items = (...counts: [id: number, num: number][]): ItemData[] => counts.map(([Id, Num]) => item(Id, Num));
