import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { PackageManager } from '../../core/PackageManager';
import { PackagePayKind, PackageUnlockConfig } from '../../core/PackageUnlockConfig';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { AnalyticsEventType } from '../../platform/AnalyticsEventType';
import { GetSDK } from '../../platform/GetSDK';
import { VideoSpot } from '../../platform/VideoSpot';
import { ExtendPackageUI } from '../ui/ExtendPackageUI';

/** Where the buttons stand when there are two. */
const GOLD_X = 170;
const VIDEO_X = -160;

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
    const { price } = this;
    const before = GameData.Gold;
    if (before < price) {
      GetSDK()?.ShowTips('您的金币不足！');
      return;
    }
    GameData.AddGold(-price);
    GetSDK()?.eportAnalytics(AnalyticsEventType.Id83019, { v10: price, v11: 1 });
    GetSDK()?.eportAnalytics_ta('gold_consume', {
      gold_consume_amount: price,
      gold_change_before: before,
      gold_change_after: GameData.Gold,
      reason: '拓展背包',
    });
    this.extend();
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
