import { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { GuideConfig } from './GuideConfig';

/** The last block is gone before the opening's pattern is done: others lie in the first cell of the hot bar. */
export function giveNewBlocks() {
  const blocks = [new ItemData(ItemId.Block, GuideConfig.Blocks)];
  Screens.Bring('GetRewardsView', blocks, undefined, PackageManager.mailedOf(blocks));
  PackageManager.AddItemOrMail('礼包奖励', blocks);
  PackageManager.SetItemToItemArrayFirst(ItemId.Block);
}
