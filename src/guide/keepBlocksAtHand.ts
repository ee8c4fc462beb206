import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { PackageManager } from '../core/PackageManager';
import { ItemId } from '../core/tables/ItemId';
import { giveNewBlocks } from './giveNewBlocks';

/** While the opening wants its pattern built, the first cell of the hot bar holds blocks: the player's own, or new ones. */
export function keepBlocksAtHand() {
  if (GameData.guideStep !== GuideStep.BuildPattern || PackageManager.SetItemToItemArrayFirst(ItemId.Block)) return;
  giveNewBlocks();
}
