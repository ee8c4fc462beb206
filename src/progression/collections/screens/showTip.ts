import { EventCenter } from '../../../base/EventCenter';
import { ItemConfig } from '../../../core/ItemConfig';
import type { Screen } from '../../../core/Screens';
import type { Point } from '../../../engine';
import { bindButtons } from '../../../windows/bindButtons';
import { CollectionManager } from '../CollectionManager';
import type { CollectionTip2UI } from '../ui/CollectionTip2UI';

/** Fills a tip about a page, with its middle at a point of the stage. The next one takes its place. */
export function showTip(tip: InstanceType<typeof CollectionTip2UI> & Screen, itemId: number, { x, y }: Point) {
  const page = CollectionManager.GetCollectionItem(itemId);
  tip.x = x;
  tip.y = y;
  tip.itemImg.skin = ItemConfig.iconOf(itemId);
  tip.itemName.text = page?.Name ?? '';
  tip.itemTime.text = page?.GetUrl ?? '';
  bindButtons(tip, [[tip.backBtn, () => tip.onLeave()]]);
  EventCenter.Ins.on(EventCenter.kCloseCollTip, tip, tip.onLeave);
}
