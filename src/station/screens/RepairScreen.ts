import { BuildConfig } from '../../base/BuildConfig';
import { EventCenter } from '../../base/EventCenter';
import { ItemConfig } from '../../core/ItemConfig';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GameUseView } from '../../hud/GameUseView';
import { CellBoard } from '../../hud/package/CellBoard';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import type { PopupViewType } from '../../platform/PopupViewType';
import type { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { colourHeld } from '../../windows/showPrice';
import type { Repairable } from '../components/Repairable';
import { GameRepairUI } from '../ui/GameRepairUI';

interface Look {
  titleImg: string;
  buildingImg: string;
  name: string;
  /** What the repair is good for. */
  wish?: string;
  video: VideoSpot;
  /** What its opening is reported as. */
  popup: PopupViewType;
}

/** Puts materials into a broken building until it can be repaired. */
export abstract class RepairScreen<Building extends Repairable> extends GameRepairUI {
  private readonly board = new CellBoard(() => this.pointPos);

  constructor(
    protected readonly Data: Building,
    private readonly look: Look,
  ) {
    super();
    this.mainBox.centerY = BuildConfig.windowY;
    this.titleImg.skin = look.titleImg;
    this.buildingImg.skin = look.buildingImg;
    this.nameLabel.text = look.name;
    this.wishLabel.text = look.wish ?? '';
    const { PackageAllItemArray, PackageLatticeArray } = PackageManager;
    const showLock = (cell: RepairScreen<Building>['packageList']['cells'][number], index: number) => {
      const isOpen = PackageLatticeArray[index].Unlock;
      cell.mouseEnabled = isOpen;
      cell.parts.lockImg.visible = !isOpen;
      cell.parts.bgImg.alpha = isOpen ? 1 : 0.3;
    };
    this.board.add(this.packageList, PackageAllItemArray, showLock, PackageLatticeArray);
    this.rocketItem.renderHandler = ({ parts }, index) => {
      const { Id, Now, Num } = Data.materials.list[index];
      parts.itemImg.skin = ItemConfig.iconOf(Id);
      parts.nowLabel.text = String(Now);
      colourHeld(parts.nowLabel, Now >= Num);
      parts.numLabel.text = `/${Num}`;
    };
    this.rocketItem.clickHandler = (index) =>
      EventCenter.Ins.event(EventCenter.kShowItemInfoPop, [Data.materials.list[index].Id]);
    bindButtons(this, [
      [this.putBtn, () => this.putIn()],
      [this.adBtn, () => this.watchVideo()],
      [this.repairBtn, () => this.repair()],
      [this.backBtn, () => this.onLeave()],
    ]);
    EventCenter.Ins.on(EventCenter.kLevelUIRefresh, this, this.RefreshUI);
    EventCenter.Ins.on(EventCenter.kPackageUIRefresh, this, this.RefreshUI);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    GetSDK().eportAnalytics(AnalyticsEventType.Id83012, { v10: look.popup });
    this.RefreshUI();
  }

  private RefreshUI() {
    const { isComplete, list } = this.Data.materials;
    this.board.refresh();
    this.rocketItem.array = list;
    this.repairBtn.visible = isComplete;
    for (const control of [this.putBtn, this.adBtn, this.txtLabel]) control.visible = !isComplete;
  }

  /** What is put in is saved together with the backpack that it came from. */
  protected putIn() {
    const hasPut = this.Data.materials.PutIn();
    GetSDK().ShowTips(hasPut ? '已置入所有可用材料！' : '没有可用的材料！');
    this.Data.mBuilding.tellChange();
    this.RefreshUI();
  }

  private watchVideo() {
    GetSDK().watchVideo(this, this.look.video, () => PackageManager.GiveReward(this.Data.materials.drawGift()));
  }

  protected repair() {
    this.Data.Repair();
    SoundManager.PlaySound('mended');
    this.onLeave();
  }

  onLeave() {
    GameUseView.Ins.onLeave();
    Screens.Close(this);
  }
}
