import { TimelinessType } from '../base/TimelinessType';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemSlotInfo } from '../core/ItemSlotInfo';
import { CreateState } from './CreateState';
import { type CreateItemInfo, CreateItemTable } from './tables/CreateItemTable';
import type { CreatePageType } from './tables/CreatePageType';

const openFirst = (entries: CreateItemInfo[]) => {
  const isOpen = ({ Id }: CreateItemInfo) => CreateState.ItemIsUnlock(Id);
  return [...entries.filter(isOpen), ...entries.filter((entry) => !isOpen(entry))];
};

/** The catalogue of what can be placed in create mode. */
export class CreateItemConfig {
  static GetItemConfigById(id: number | null): CreateItemInfo | undefined {
    return CreateItemTable.find((entry) => entry.Id === id);
  }

  static GetItemConfigByPage(page: CreatePageType): CreateItemInfo[] {
    return openFirst(CreateItemTable.filter((entry) => entry.Page === page));
  }

  static GetItemConfigBySearch(text: string): CreateItemInfo[] {
    const isFound = ({ ItemId }: CreateItemInfo) => ItemConfig.GetItemConfigById(ItemId)?.Name.includes(text);
    return openFirst(CreateItemTable.filter(isFound));
  }

  /** What nothing but a gift unlocks. */
  static GetItemWithTimeLimit(): number[] {
    const isGift = ({ Id, Gold, AdNum }: CreateItemInfo) => !Gold && !AdNum && !CreateState.ItemIsUnlock(Id);
    return CreateItemTable.filter(isGift).map(({ Id }) => Id);
  }

  /**
   * A cell of the hot bar, from 0, as the rest of the game knows cells: with the item, not its number in the catalogue.
   * It never ends.
   */
  static itemAt(index: number): ItemSlotInfo | undefined {
    const slot = CreateState.CreateItemArray[index];
    const Itemid = CreateItemConfig.GetItemConfigById(slot?.Itemid ?? null)?.ItemId ?? null;
    return slot && { ...slot, Itemid, Timeliness: TimelinessType.Forever };
  }
}
