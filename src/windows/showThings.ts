import { EventCenter } from '../base/EventCenter';
import { MathUtil } from '../base/MathUtil';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { isLent } from '../core/isLent';
import type { ClearanceUI } from '../world/ui/ClearanceUI';

/** Fills a `thingsList`; a tap on a thing tells of it. What doesn't last wears a clock. Beyond `most` one scrolls. */
export function showThings(
  list: InstanceType<typeof ClearanceUI>['itemList'],
  things: readonly ItemData[],
  most = things.length,
) {
  // The list of a row that is used again still shows other things.
  list.array = [];
  list.renderHandler = ({ parts: { itemImg, numLabel, timeImg } }, index) => {
    const { Id, Num } = things[index];
    const item = ItemConfig.GetItemConfigById(Id);
    itemImg.skin = item?.Icon ?? '';
    numLabel.text = MathUtil.showFloat(Num);
    numLabel.visible = Num > 1 || item?.StackedNum !== 1;
    timeImg.visible = isLent(things[index]);
  };
  list.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [things[index].Id]);
  list.repeatX = Math.min(things.length, most);
  list.array = things;
}
