import { DeepCopy } from '../base/DeepCopy';
import type { ItemData } from './ItemData';
import { Mailbox } from './Mailbox';

/** Puts items into the mailbox: the way in for all that the backpack cannot take. */
export function AddMail(title: string, items: ItemData[] | null) {
  if (items) Mailbox.Mails.push({ IsCheck: false, Title: title, nData: Date.now(), Items: DeepCopy(items) });
}
