import { EventCenter } from '../base/EventCenter';
import { MathUtil } from '../base/MathUtil';
import { PackageManager } from '../core/PackageManager';
import { PackagePayKind, PackageUnlockConfig } from '../core/PackageUnlockConfig';
import { payGold } from '../core/payGold';
import type { Screen } from '../core/Screens';
import type { Button, Label } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { VideoSpot } from '../platform/VideoSpot';
import { bindButtons } from './bindButtons';

/** A screen with `payButtons`. */
interface Shop extends Screen {
  moneyBtn: Button;
  adBtn: Button;
  numLabel: Label;
}

/** Where the buttons stand when there are two. */
const GOLD_X = 170;
const VIDEO_X = -160;
const REPORTED_AS = 1;

/** Sells the next cells of the backpack. The screen closes when they are paid for. */
export class CellSale {
  /** Gold. */
  private readonly price: number;

  constructor(private readonly shop: Shop) {
    const { moneyBtn, adBtn, numLabel } = shop;
    const added = PackageManager.PackageNumNow - PackageManager.PackageNumInit;
    const { Type, Num } = PackageUnlockConfig.PackageUnlockTable[added];
    this.price = Num ?? 0;
    moneyBtn.visible = Type !== PackagePayKind.Video;
    adBtn.visible = Type !== PackagePayKind.Gold;
    numLabel.text = MathUtil.showFloat(this.price);
    if (Type === PackagePayKind.Either) {
      moneyBtn.centerX = GOLD_X;
      adBtn.centerX = VIDEO_X;
    }
    bindButtons(shop, [
      [moneyBtn, () => this.payGold()],
      [adBtn, () => this.watchVideo()],
    ]);
    GetSDK().ShowBannerAd();
  }

  private payGold() {
    if (payGold(this.price, REPORTED_AS, '拓展背包')) this.extend();
  }

  private watchVideo() {
    GetSDK().watchVideo(this.shop, VideoSpot.Video6, () => this.extend());
  }

  private extend() {
    PackageManager.ExtendPackage();
    EventCenter.Ins.event(EventCenter.kExtend);
    this.shop.onLeave();
  }
}
