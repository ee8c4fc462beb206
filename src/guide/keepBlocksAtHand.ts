import { GuideStep } from '../base/GuideStep';
import { GameData } from '../core/GameData';
import { PackageManager } from '../core/PackageManager';
import { ItemId } from '../core/tables/ItemId';
import { GuideConfig } from './GuideConfig';

/** While the opening wants its pattern built, the first cell of the hot bar holds blocks: the player's own, or new ones. */
export function keepBlocksAtHand() {
  const { Blocks } = GuideConfig;
  if (GameData.guideStep !== GuideStep.BuildPattern || PackageManager.SetItemToItemArrayFirst(ItemId.Block)) return;
  PackageManager.GetItemWithId(ItemId.Block, Blocks);
}
