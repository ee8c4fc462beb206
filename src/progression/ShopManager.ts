import type { MailInfo } from '../core/MailInfo';
import type { ShopVideoInfo } from './ShopVideoInfo';

export class ShopManager {
  /** Oldest first. */
  declare static Mails: MailInfo[];
  declare static ShopVideoCountList: ShopVideoInfo[];
}
