import { MathUtil } from '../../base/MathUtil';
import { PackageManager } from '../../core/PackageManager';
import { PackagePayKind, PackageUnlockConfig } from '../../core/PackageUnlockConfig';
import { payGold } from '../../core/payGold';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { ExtendPackageUI } from '../ui/ExtendPackageUI';

/** Where the buttons stand when there are two. */
const GOLD_X = 170;
const VIDEO_X = -160;
const REPORTED_AS = 1;

/** Sells the next cells of the backpack to who has just caught more than fits. */
export class ExtendPackageView extends ExtendPackageUI {
  /** Gold. */
  private readonly price: number;

  constructor() {
    super();
    const added = PackageManager.PackageNumNow - PackageManager.PackageNumInit;
    const { Type, Num } = PackageUnlockConfig.PackageUnlockTable[added];
    this.price = Num ?? 0;
    this.moneyBtn.visible = Type !== PackagePayKind.Video;
    this.adBtn.visible = Type !== PackagePayKind.Gold;
    this.numLabel.text = MathUtil.showFloat(this.price);
    if (Type === PackagePayKind.Either) {
      this.moneyBtn.centerX = GOLD_X;
      this.adBtn.centerX = VIDEO_X;
    }
    this.moneyBtn.events.on('click', this, this.payGold);
    this.adBtn.events.on('click', this, this.watchVideo);
    this.thanksBtn.events.on('click', this, this.decline);
    GetSDK()?.ShowBannerAd();
  }

  private payGold() {
    SoundManager.PlaySound('Button');
    if (payGold(this.price, REPORTED_AS, '拓展背包')) this.extend();
  }

  private watchVideo() {
    SoundManager.PlaySound('Button');
    GetSDK()?.ShowVideoAd(VideoSpot.Video6, (ended) => {
      if (ended && !this.destroyed) this.extend();
    });
  }

  private extend() {
    PackageManager.ExtendPackage();
    this.onLeave();
  }

  private decline() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
