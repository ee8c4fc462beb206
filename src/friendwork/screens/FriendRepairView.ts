import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import type { Control } from '../../engine';
import { GameUseView } from '../../hud/GameUseView';
import { CellBoard } from '../../hud/package/CellBoard';
import { showPrice } from '../../hud/showPrice';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { VideoSpot } from '../../platform/VideoSpot';
import type { CmpFriendWork } from '../CmpFriendWork';
import { RepairMaterials } from '../RepairMaterials';
import { FriendRepairUI } from '../ui/FriendRepairUI';

const LOCKED_ALPHA = 0.3;

/** Puts the materials into the broken gravity cannon, and mends it. */
export class FriendRepairView extends FriendRepairUI {
  private readonly board = new CellBoard(
    () => this.pointPos,
    () => {},
  );

  constructor(private readonly Data: CmpFriendWork) {
    super();
    this.mainBox.centerY = BuildConfig.ShowBanner ? -35 : 35;
    const { PackageAllItemArray, PackageLatticeArray } = PackageManager;
    const showLock = (cell: Control, index: number) => {
      cell.mouseEnabled = PackageLatticeArray[index].Unlock;
      cell.alpha = cell.mouseEnabled ? 1 : LOCKED_ALPHA;
    };
    this.board.add(this.packageList, PackageAllItemArray, showLock, PackageLatticeArray);
    this.press(this.backBtn, () => this.onLeave());
    this.press(this.putBtn, () => this.PutIn());
    this.press(this.freeBtn, () => this.GetFree());
    this.press(this.repairBtn, () => this.Repair());
    const bus = EventCenter.Ins;
    bus.on(EventCenter.kPackageIndexNowNull, this, () => this.board.drop());
    bus.on(EventCenter.kLevelUIRefresh, this, () => this.board.refresh());
    bus.on(EventCenter.kPackageUIRefresh, this, () => this.board.refresh());
    GetSDK()?.ShowBannerAd(BuildConfig.ShowBanner);
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open22 });
    this.refresh();
  }

  private press(button: Control, act: () => void) {
    button.events.on('click', this, () => {
      SoundManager.PlaySound('Button');
      act();
    });
  }

  private refresh() {
    const materials = this.Data.FriendDataArray;
    this.board.refresh();
    showPrice(this.needList, materials, (index) => materials[index].Now);
    const isShort = RepairMaterials.short(materials).length > 0;
    for (const control of [this.putBtn, this.freeBtn, this.freeLabel]) control.visible = isShort;
    this.repairBtn.visible = !isShort;
  }

  private PutIn() {
    GameUseView.Ins.onLeave();
    GetSDK()?.ShowTips(this.Data.PutIn() ? '已置入所有可用材料！' : '没有可用的材料！');
    this.refresh();
  }

  private GetFree() {
    GetSDK()?.ShowVideoAd(VideoSpot.Video29, (ended) => {
      if (!ended || this.destroyed) return;
      const gift = RepairMaterials.gift(this.Data.FriendDataArray);
      Screens.Open('GetRewardsView', gift, () => {
        PackageManager.AddItemOrMail('礼包奖励', gift);
        if (!this.destroyed) this.refresh();
      });
    });
  }

  private Repair() {
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83025);
    const { Data } = this;
    Data.Repair();
    this.onLeave();
    Data.OnOpenUI();
  }

  onLeave() {
    GameUseView.Ins.onLeave();
    Screens.Close(this);
  }
}
