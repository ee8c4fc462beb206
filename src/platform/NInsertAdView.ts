import { stage } from '../engine';
import type { NativeAdRecord } from './base/HostPlatform';
import { fillAdTexts } from './fillAdTexts';
import { NInsertAdUI } from './ui/NInsertAdUI';

export class NInsertAdView extends NInsertAdUI {
  private ad: NativeAdRecord = {};

  /** `opened` hears of a tap on the ad. */
  constructor(private readonly opened: (ad: NativeAdRecord) => void) {
    super();
    this.visible = false;
    this.zOrder = 10000;
    this.Clo.events.on('click', this, this.Hide);
    for (const opener of [this.BJ, this.Click, this.img]) opener.events.on('click', this, this.OnBtnClick);
  }

  Show() {
    this.visible = true;
    stage.addChild(this);
  }

  Hide() {
    this.visible = false;
    this.removeSelf();
  }

  OnLoadAdData(ad: NativeAdRecord) {
    this.ad = ad;
    fillAdTexts(this, ad);
    const picture = ad.imgUrlList?.[0] || ad.iconUrlList?.[0];
    if (picture) this.img.skin = picture;
    if (ad.icon) this.Icon.skin = ad.icon;
    this.Show();
  }

  OnBtnClick() {
    this.Hide();
    this.opened(this.ad);
  }
}
