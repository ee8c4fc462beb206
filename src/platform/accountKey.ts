import { check, parseRecord } from '../base/check';
import type { LocalStore } from '../engine';

const KEY = 'accounts';

/** The accounts that have played on this device, in the order in which they came. */
export const accountsIn = (store: LocalStore): string[] =>
  check.list(check.text)(parseRecord(store.getItem(KEY) ?? '')?.ids) ?? [];

/**
 * The key of a text of which each account on this device has its own. The first one's are plain, as they were when there
 * was but one, and so is what nobody has signed in for yet: the next who does takes it over.
 */
export function accountKey(store: LocalStore, account: string, name: string): string {
  if (!account) return name;
  const ids = accountsIn(store);
  if (!ids.includes(account)) store.setItem(KEY, JSON.stringify({ ids: [...ids, account] }));
  return (ids[0] ?? account) === account ? name : `${name}@${account}`;
}
