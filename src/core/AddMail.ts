import type { ItemData } from './ItemData';
import { Mailbox } from './Mailbox';
import { joinStacks } from './package/joinStacks';
import { splitToFit } from './package/splitToFit';

/** Puts items into the mailbox: the way in for all that the backpack cannot take. */
export function AddMail(title: string, items: readonly ItemData[] | null) {
  if (!items) return;
  const mails = splitToFit(joinStacks(items)).map((Items) => ({
    IsCheck: false,
    Title: title,
    nData: Date.now(),
    Items,
  }));
  Mailbox.Mails = [...Mailbox.Mails, ...mails];
}
