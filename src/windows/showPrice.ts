import { EventCenter } from '../base/EventCenter';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import type { Box, Image, Label, List } from '../engine';

type PriceList = List<Box & { parts: { icon: Image; lab_withNum: Label; lab_needNum: Label } }>;

const CELLS = 4;
const TOO_FEW = '#ff7a68';
const ENOUGH = '#ffffff';

/** What the player has of something, written on a dark face. */
export function colourHeld(label: Label, isEnough: boolean) {
  label.color = isEnough ? ENOUGH : TOO_FEW;
}

/**
 * Shows a price in a list of `priceCell`s, red where something is missing. A tap tells what an item is. What counts as
 * there is what the player carries, if `heldOf` doesn't say otherwise.
 */
export function showPrice(
  list: PriceList,
  price: readonly Pick<ItemData, 'Id' | 'Num'>[],
  heldOf = (index: number) => PackageManager.GetPackageItemById(price[index].Id).Num,
) {
  list.renderHandler = ({ parts: { icon, lab_withNum, lab_needNum } }, index) => {
    const cost = price.at(index);
    for (const part of [icon, lab_withNum, lab_needNum]) part.visible = cost !== undefined;
    if (!cost) return;
    const held = heldOf(index);
    icon.skin = ItemConfig.iconOf(cost.Id);
    lab_withNum.text = String(held);
    colourHeld(lab_withNum, held >= cost.Num);
    lab_needNum.text = `/${cost.Num}`;
  };
  list.clickHandler = (index) => {
    const cost = price.at(index);
    if (cost) EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [cost.Id]);
  };
  list.array = Array.from({ length: Math.max(CELLS, price.length) });
}
