import { BuildConfig } from '../../../base/BuildConfig';
import { ItemConfig } from '../../../core/ItemConfig';
import { PackageManager } from '../../../core/PackageManager';
import { Screens } from '../../../core/Screens';
import { Tween } from '../../../engine';
import { GetSDK } from '../../../platform/GetSDK';
import { payPrice } from '../../../station/payPrice';
import { bindButtons } from '../../../windows/bindButtons';
import { cheerLevel } from '../../../windows/cheerLevel';
import { showPrice } from '../../../windows/showPrice';
import type { CmpFriendWork } from '../CmpFriendWork';
import { FriendWorkConfig } from '../FriendWorkConfig';
import { InteractBuildUpgradeUI } from '../ui/InteractBuildUpgradeUI';
import type { InteractBuildView } from './InteractBuildView';

const namesOf = (ids: readonly number[] = []) => ids.map((id) => ItemConfig.nameOf(id)).join('\n');

/** ms in which the next level comes into sight. */
const FADE = 250;

/** Raises a friend-work building by a level, in the place of the screen of its work. */
export class InteractBuildUpgradeView extends InteractBuildUpgradeUI {
  constructor(
    private readonly Data: CmpFriendWork,
    private readonly work: InteractBuildView,
  ) {
    super();
    work.visible = false;
    this.mainBox.centerY = BuildConfig.windowY;
    this.titleImg.skin = work.titleImg.skin;
    this.nameLabel.text = ItemConfig.nameOf(Data.id);
    this.iconImg.skin = ItemConfig.iconOf(Data.id);
    this.desLabel.text = FriendWorkConfig.getCfg(Data.id)?.Range ?? '';
    bindButtons(this, [
      [this.cancelBtn, () => this.onLeave()],
      [
        this.backBtn,
        () => {
          this.onLeave();
          work.BackBtn();
        },
      ],
    ]);
    this.upgradeBtn.events.on('click', this, this.Upgrade);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
    this.draw();
  }

  private get price() {
    return FriendWorkConfig.getUpgrade(this.Data.id, this.Data.Level);
  }

  private draw() {
    const { price } = this;
    const { id, Level } = this.Data;
    const [now, next] = [Level, Level + 1].map((level) => FriendWorkConfig.getLevelInfo(id, level));
    this.lvLabel.text = `Lv ${Level}`;
    this.nextBox.visible = price !== null;
    this.topLabel.visible = price === null;
    if (!price) {
      this.cancelBtn.centerX = 0;
      return;
    }
    this.level1.text = `等级${Level}`;
    this.level2.text = `等级${Level + 1}`;
    this.icon1.skin = now?.Icon ?? '';
    this.icon2.skin = next?.Icon ?? '';
    this.gain1.text = namesOf(now?.Range);
    this.gain2.text = namesOf(next?.Range);
    showPrice(this.priceList, price);
    this.upgradeBtn.disabled = PackageManager.ItemEnough(price).length > 0;
  }

  private Upgrade() {
    if (!this.price || this.Data.Fid !== null || !payPrice(this.price)) return;
    this.Data.Level++;
    this.draw();
    cheerLevel(this.lvLabel, this.upgradeBtn);
    this.nextBox.alpha = 0;
    Tween.to(this.nextBox, { alpha: 1 }, FADE);
  }

  onLeave() {
    if (!this.work.destroyed) this.work.visible = true;
    Screens.Close(this);
  }
}
