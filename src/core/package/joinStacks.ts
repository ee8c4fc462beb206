import type { ItemData } from '../ItemData';

/** The same items in fewer stacks: those that differ in nothing but their count become one. */
export function joinStacks(stacks: readonly ItemData[]): ItemData[] {
  const joined = new Map<string, ItemData>();
  for (const stack of stacks) {
    const { Num, ...kind } = stack;
    const key = JSON.stringify(Object.entries(kind).sort());
    const same = joined.get(key);
    if (same) same.Num += Num;
    else joined.set(key, { ...stack });
  }
  return [...joined.values()];
}
