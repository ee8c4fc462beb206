import { DeepCopy } from '../base/DeepCopy';
import type { ItemData } from './ItemData';
import { Mailbox } from './Mailbox';

export interface MailInfo {
  IsCheck: boolean;
  Title: string;
  /** When it came, ms since the epoch. */
  nData: number;
  Items: ItemData[];
}

/** Puts items into the mailbox: the way in for all that the backpack cannot take. */
export function AddMail(title: string, items: ItemData[] | null) {
  if (items) Mailbox.Mails.push({ IsCheck: false, Title: title, nData: Date.now(), Items: DeepCopy(items) });
}
