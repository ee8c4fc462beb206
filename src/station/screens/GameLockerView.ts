import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import type { ItemSlotInfo } from '../../core/ItemSlotInfo';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { GameUseView } from '../../hud/GameUseView';
import { CellBoard } from '../../hud/package/CellBoard';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import type { CmpLocker } from '../components/CmpLocker';
import { GameLockerUI } from '../ui/GameLockerUI';

/** Moves things between the backpack and a locker, and sorts either. */
export class GameLockerView extends GameLockerUI {
  private readonly board: CellBoard;

  constructor(private readonly Data: CmpLocker) {
    super();
    const { Item } = Data.saved;
    const pointFor = (cells: ItemSlotInfo[]) => (cells === Item ? this.lockerPointPos : this.pointPos);
    this.board = new CellBoard(
      pointFor,
      () => this.tellChange(),
      () => {
        GameUseView.Ins.onLeave();
        GetSDK().ShowTips('该道具不能放入储物箱');
      },
    );
    this.board.add(this.packageList, PackageManager.PackageAllItemArray);
    this.board.add(this.lockerList, Item);
    bindButtons(this, [
      [this.arrange1Btn, () => this.sort(Item)],
      [this.arrange2Btn, () => this.sort(PackageManager.PackageAllItemArray)],
      [this.backBtn, () => this.onLeave()],
    ]);
    const bus = EventCenter.Ins;
    bus.on(EventCenter.kPackageIndexNowNull, this, () => this.board.drop());
    bus.on(EventCenter.kLevelUIRefresh, this, () => this.board.refresh());
    // The item panel has done something to a cell.
    bus.on(EventCenter.kRefreshLocker, this, () => {
      this.board.refresh();
      this.tellChange();
    });
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
  }

  /** Both sides are saved together, so that nothing is ever in both or in neither. */
  private tellChange() {
    this.Data.mBuilding.tellChange();
  }

  private sort(cells: ItemSlotInfo[]) {
    GameUseView.Ins.onLeave();
    PackageManager.Arrange(cells);
    this.board.refresh();
    this.tellChange();
  }

  onLeave() {
    GameUseView.Ins.onLeave();
    Screens.Close(this);
  }
}
