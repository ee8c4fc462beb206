import { Mailbox } from '../core/Mailbox';
import type { ShopVideoInfo } from './ShopVideoInfo';

/** The shop, and the mailbox that its goods come to. */
export class ShopManager extends Mailbox {
  declare static ShopVideoCountList: ShopVideoInfo[];
}
