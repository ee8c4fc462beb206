import { check } from '../../base/check';
import { ItemData } from '../../core/ItemData';
import { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { BuildingComponent } from '../BuildingComponent';

/** Holds items, cell by cell. */
export class CmpLocker extends BuildingComponent {
  /** Cells, by building. */
  static readonly GridAmount: Partial<Record<number, number>> = {
    [ItemId.SmallLocker]: 5,
    [ItemId.Locker]: 10,
    [ItemId.LargeLocker]: 15,
  };

  readonly saved = this.keep({
    Num: check.or(check.whole(), 0),
    Item: check.or(ItemSlotInfo.checkCells, []),
  });

  /** A new locker has no cells yet, and a damaged save may have lost some. */
  override LoadDataCompeled() {
    const { saved } = this;
    saved.Num = CmpLocker.GridAmount[this.mBuilding.Config.Id] ?? 0;
    ItemSlotInfo.fillUp(saved.Item, saved.Num);
  }

  override OnOpenUI() {
    return Screens.Open('GameLockerView', this);
  }

  override GetAllItem(): ItemData[] {
    return this.OnRemoved().map(({ Id, Num }) => new ItemData(Id, Num));
  }

  override OnRemoved(): ItemData[] {
    return this.saved.Item.flatMap(({ Itemid, Num, Durability }) =>
      Itemid === null ? [] : Object.assign(new ItemData(Itemid, Num ?? 0), { Durability }),
    );
  }
}
