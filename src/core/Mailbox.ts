import type { MailInfo } from './MailInfo';

/** The player's mail; `ShopManager` has it too. */
export class Mailbox {
  /** Oldest first. */
  declare static Mails: MailInfo[];
}
