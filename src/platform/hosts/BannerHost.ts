import { BaseSDK } from '../BaseSDK';
import type { HostAd, PlacedAdUnit } from '../base/HostPlatform';

/** A host whose banners stay for the next dialog. None is hidden before another ad comes up. */
export abstract class BannerHost extends BaseSDK {
  /** To begin with, it is what the banner is asked to be. */
  protected abstract override bannerHeight: number;

  protected abstract bannerUnit(): PlacedAdUnit;

  override get adHeight(): number {
    return this.BannerAd.isDue ? this.bannerHeight : 0;
  }

  override createBanner(): HostAd | undefined {
    return this.Bannerid ? this.Getenv()?.createBannerAd?.(this.bannerUnit()) : undefined;
  }

  override ShowBannerAd(show = true) {
    if (show) this.ShowBanner();
  }

  protected get window() {
    const { windowWidth: w = 0, windowHeight: h = 0 } = this.SystemInfo ?? {};
    return { w, h };
  }
}
