import type { NativeAdRecord } from './base/HostPlatform';
import { showAd } from './showAd';
import { NBannerAdUI } from './ui/NBannerAdUI';

export class NBannerAdView extends NBannerAdUI {
  private ad: NativeAdRecord = {};

  /** `opened` hears of a tap on the ad. */
  constructor(private readonly opened: (ad: NativeAdRecord) => void) {
    super();
    this.visible = false;
    this.Clo.events.on('click', this, this.Hide);
    for (const opener of [this.BJ, this.Click]) opener.events.on('click', this, this.OnBtnClick);
  }

  Hide() {
    this.visible = false;
    this.removeSelf();
  }

  OnLoadAdData(ad: NativeAdRecord) {
    this.ad = ad;
    const icon = ad.icon || ad.iconUrlList?.[0] || ad.imgUrlList?.[0];
    if (icon) this.Icon.skin = icon;
    showAd(this, ad);
  }

  OnBtnClick() {
    this.Hide();
    this.opened(this.ad);
  }
}
