import { EventCenter } from '../../base/EventCenter';
import { ItemConfig } from '../../core/ItemConfig';
import type { ItemData } from '../../core/ItemData';
import type { GetChestView } from './GetChestView';

/** Fills an offer's list with what it holds; a tap on a gift tells of it. */
export function showGifts(list: GetChestView['itemList'], gifts: readonly ItemData[], size: number, widest: number) {
  list.width = Math.min(widest, size * gifts.length + list.spaceX * (gifts.length - 1));
  // It may have shown more gifts before.
  list.array = [];
  list.renderHandler = ({ parts: { itemIcon, numLabel } }, index) => {
    const { Id, Num } = gifts[index];
    const item = ItemConfig.GetItemConfigById(Id);
    itemIcon.skin = item?.Icon ?? '';
    numLabel.visible = Num > 1 || item?.StackedNum !== 1;
    numLabel.text = String(Num);
  };
  list.clickHandler = (index) => EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [gifts[index].Id]);
  list.array = gifts;
}
