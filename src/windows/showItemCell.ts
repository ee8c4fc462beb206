import { ItemType } from '../base/ItemType';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemSlotInfo } from '../core/ItemSlotInfo';
import { isLent } from '../core/isLent';
import { type Control, type Image, type Label, type ProgressBar, Tween } from '../engine';

/** The parts of an `itemCell`. */
export interface ItemMarks {
  itemImg: Image;
  durPro: ProgressBar;
  numLabel: Label;
  timeImg: Control;
  dotImg: Control;
}

const NEVER_WEARS = -1;
/** What arrives jumps up for a moment. */
const JUMP = { size: 1.4, ms: 260 };

/** Shows what a cell holds. */
export function showItemCell({ itemImg, durPro, numLabel, timeImg, dotImg }: ItemMarks, slot: ItemSlotInfo) {
  const item = ItemConfig.GetItemConfigById(slot.Itemid);
  itemImg.visible = item !== undefined;
  itemImg.skin = item?.Icon ?? '';
  numLabel.visible = item !== undefined && item.StackedNum !== 1 && slot.Num !== null;
  numLabel.text = String(slot.Num ?? '');
  durPro.visible = item !== undefined && item.Durability > 1 && slot.Durability !== NEVER_WEARS;
  if (item && durPro.visible) durPro.value = (slot.Durability ?? 0) / item.Durability;
  timeImg.visible = item !== undefined && isLent(slot);
  dotImg.visible = item !== undefined && slot.Type === ItemType.Collision;
}

export function jumpUp(icon: Control) {
  Tween.clear(icon);
  icon.scaleX = JUMP.size;
  icon.scaleY = JUMP.size;
  Tween.to(icon, { scaleX: 1, scaleY: 1 }, JUMP.ms, { ease: 'backOut' });
}
