import type { LocalStore } from '../../engine';
import { BaseSDK } from '../BaseSDK';
import type { HostAd, HostPlatform } from '../base/HostPlatform';
import { webStore } from '../base/hostStores';

/** Quick games of phone makers that fall back on the host's banner when there is no ad to draw. */
export abstract class QuickGame extends BaseSDK {
  protected override openStore(): LocalStore {
    return webStore();
  }

  protected override quit(platform: HostPlatform) {
    platform.exitApplication?.({});
  }

  override createBanner(): HostAd | undefined {
    if (!this.Bannerid || this.NBannerAdUI?.visible) return undefined;
    return this.Getenv()?.createBannerAd?.({ adUnitId: this.Bannerid, style: {} });
  }

  override HideBannerAd() {
    super.HideBannerAd();
    this.BannerAd.drop();
  }
}
