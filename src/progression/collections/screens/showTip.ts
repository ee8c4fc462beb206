import { EventCenter } from '../../../base/EventCenter';
import { ItemConfig } from '../../../core/ItemConfig';
import type { Screen } from '../../../core/Screens';
import type { Control } from '../../../engine';
import { bindButtons } from '../../../windows/bindButtons';
import { standAt } from '../../../windows/standAt';
import { CollectionManager } from '../CollectionManager';
import type { CollectionTip2UI } from '../ui/CollectionTip2UI';

/** Fills a tip about a page, which stands in the middle of its window. The next one takes its place. */
export function showTip(tip: InstanceType<typeof CollectionTip2UI> & Screen, itemId: number, middle: Control) {
  const page = CollectionManager.GetCollectionItem(itemId);
  standAt(tip, middle);
  tip.itemImg.skin = ItemConfig.iconOf(itemId);
  tip.itemName.text = page?.Name ?? '';
  tip.itemTime.text = page?.GetUrl ?? '';
  bindButtons(tip, [[tip.backBtn, () => tip.onLeave()]]);
  EventCenter.Ins.on(EventCenter.kCloseCollTip, tip, tip.onLeave);
}
