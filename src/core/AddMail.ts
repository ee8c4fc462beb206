import { DeepCopy } from '../base/DeepCopy';
import type { ItemData } from './ItemData';
import { Mailbox } from './Mailbox';

/** Puts items into the mailbox: the way in for all that the backpack cannot take. */
export function AddMail(title: string, items: ItemData[] | null) {
  if (!items) return;
  const mail = { IsCheck: false, Title: title, nData: Date.now(), Items: DeepCopy(items) };
  Mailbox.Mails = [...Mailbox.Mails, mail];
}
