import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import type { ItemData } from '../../core/ItemData';
import { OwedRewards } from '../../core/OwedRewards';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { PaidClaim } from '../../progression/rewards/PaidClaim';
import { ReceiveKind } from '../../progression/rewards/ReceiveKind';
import { arrangeClaim } from '../../windows/arrangeClaim';
import { showThings } from '../../windows/showThings';
import { ClearanceUI } from '../ui/ClearanceUI';

/** A video multiplies the reward by a number from here up to, but never, the second. */
const MULTIPLIED = [2, 11] as const;

/** Pays what is owed for a ruin whose goals are all reached. */
export class ClearanceView extends ClearanceUI {
  constructor(private readonly rewards: readonly ItemData[]) {
    super();
    const claim = new PaidClaim(ReceiveKind.Clearance);
    this.adImg.skin = claim.icon;
    arrangeClaim(this.doubleBtn, this.receiveBtn, this.thanksBtn);
    this.doubleBtn.events.on('click', this, () => claim.pay(this, () => this.claim(MathUtil.RandomInt(...MULTIPLIED))));
    for (const button of [this.receiveBtn, this.thanksBtn]) button.events.on('click', this, () => this.claim(1));
    showThings(this.itemList, this.rewards);
    GetSDK().ShowBannerAd();
  }

  onShown() {
    this.ani1.play();
    SoundManager.PlaySound('Win');
  }

  private claim(times: number) {
    SoundManager.PlaySound('Button');
    if (OwedRewards.settle(this.rewards)) {
      const items = this.rewards.map(({ Id, Num }) => ({ Id, Num: Num * times }));
      PackageManager.GiveReward(items, () => EventCenter.Ins.event(EventCenter.kEffectBack));
    }
    this.onLeave();
  }

  onLeave() {
    this.ani1.stop();
    Screens.Close(this);
  }
}
