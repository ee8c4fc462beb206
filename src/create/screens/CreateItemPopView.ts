import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { payGold } from '../../core/payGold';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { bindButtons } from '../../windows/bindButtons';
import { showItem } from '../../windows/showItem';
import { CreateState } from '../CreateState';
import { priceAfterVideos } from '../priceAfterVideos';
import type { CreateItemInfo } from '../tables/CreateItemTable';
import { CreateItemPopUI } from '../ui/CreateItemPopUI';

/** The number by which the reports know gold spent in create mode. */
const REPORTED_AS = 2;
/** From the middle to each of two offers. */
const ASIDE = 100;

/** Tells what an entry of the catalogue is, and unlocks it. */
export class CreateItemPopView extends CreateItemPopUI {
  constructor(private readonly entry: CreateItemInfo) {
    super();
    EventCenter.Ins.on(EventCenter.kHideItemInfoPop, this, this.onLeave);
    bindButtons(this, [
      [this.btn_close, () => this.onLeave()],
      [this.btn_ok, () => this.onLeave()],
      [this.goldImg, () => this.buy()],
      [this.adImg, () => this.watchVideo()],
    ]);
    showItem(this, entry.ItemId);
    this.showOffers();
  }

  private get price(): number {
    return priceAfterVideos(this.entry.Gold ?? 0, CreateState.GetLockItemPro(this.entry.Id));
  }

  private showOffers() {
    const { Id, Gold, AdNum } = this.entry;
    const isLocked = !CreateState.ItemIsUnlock(Id);
    this.btn_ok.visible = !isLocked;
    this.goldImg.visible = isLocked && Gold !== undefined;
    this.adImg.visible = isLocked && AdNum !== undefined;
    this.lockLabel.visible = isLocked && !this.goldImg.visible && !this.adImg.visible;
    const hasTwo = this.goldImg.visible && this.adImg.visible;
    this.goldImg.centerX = hasTwo ? ASIDE : 0;
    this.adImg.centerX = hasTwo ? -ASIDE : 0;
    this.goldNum.text = MathUtil.showFloat(this.price);
    this.adNum.text = `${CreateState.GetLockItemPro(Id)}/${AdNum}`;
  }

  private buy() {
    if (payGold(this.price, REPORTED_AS, '创造模式解锁图鉴')) this.unlock();
  }

  private watchVideo() {
    const { Id, AdNum = 0 } = this.entry;
    GetSDK().watchVideo(this, VideoSpot.Video41, () => {
      CreateState.AddLockItemPro(Id);
      if (CreateState.GetLockItemPro(Id) >= AdNum) this.unlock();
      else this.onLeave();
    });
  }

  private unlock() {
    CreateState.AddBuildUnlock(this.entry.Id);
    SoundManager.PlaySound('mended');
    EventCenter.Ins.event(EventCenter.kPackageUIRefresh);
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
