import { engine } from '../engine';
import type { NativeAdRecord } from './base/HostPlatform';
import { showAd } from './showAd';
import { NInsertAdUI } from './ui/NInsertAdUI';

export class NInsertAdView extends NInsertAdUI {
  private ad: NativeAdRecord = {};

  /** `opened` hears of a tap on the ad. */
  constructor(private readonly opened: (ad: NativeAdRecord) => void) {
    super();
    this.visible = false;
    this.Clo.events.on('click', this, this.Hide);
    for (const opener of [this.BJ, this.Click, this.img]) opener.events.on('click', this, this.OnBtnClick);
  }

  Hide() {
    engine.resume(this);
    this.visible = false;
    this.removeSelf();
  }

  OnLoadAdData(ad: NativeAdRecord) {
    this.ad = ad;
    const picture = ad.imgUrlList?.[0] || ad.iconUrlList?.[0];
    if (picture) this.img.skin = picture;
    if (ad.icon) this.Icon.skin = ad.icon;
    showAd(this, ad);
    // The game waits beneath it.
    engine.pause(this);
  }

  override destroy() {
    engine.resume(this);
    super.destroy();
  }

  OnBtnClick() {
    this.Hide();
    this.opened(this.ad);
  }
}
