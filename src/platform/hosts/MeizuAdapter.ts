import { loader } from '../../engine';
import type { HostAd, HostPlatform } from '../base/HostPlatform';
import { webStore } from '../base/hostStores';
import { HostIds } from '../tables/HostIds';
import { PackTable } from '../tables/PackTable';
import { BannerHost } from './BannerHost';

const ids = HostIds.meizu;
const BANNER = { width: 660, height: 120 };

/** Quick games on Meizu's phones, which bring their content along. */
export class MeizuAdapter extends BannerHost {
  override Videoid = ids.Videoid;
  override Nativeid = ids.Nativeid;
  override Bannerid = ids.Bannerid;
  override Insertid = ids.Insertid;
  protected override bannerHeight = BANNER.height;
  /** What quick games share, with two calls that only this host has. */
  private readonly platform: HostPlatform | undefined = globalThis.qg && {
    ...globalThis.qg,
    setClipboardData: (call) => globalThis.mz?.setClipboardData?.(call),
    exitGame: () => globalThis.mz?.exitGame?.(),
  };

  override Getenv() {
    return this.platform;
  }

  protected override quit(platform: HostPlatform) {
    platform.exitGame?.();
  }

  protected override openStore() {
    return webStore();
  }

  override GetbasePath(): string {
    return loader.baseUrl;
  }

  override ReaddirSync() {}

  override downunzip(done: (name: string) => void) {
    for (const { name } of Object.values(PackTable)) done(name);
  }

  protected override bannerUnit() {
    return { adUnitId: this.Bannerid, style: { left: 0, top: 0, ...BANNER } };
  }

  override ShowInterstitialAd() {
    this.ShowInterstitial();
  }

  protected override interstitialHabits() {
    return { loads: 'when asked' as const };
  }

  override createInterstitial(): HostAd | undefined {
    return this.Insertid ? this.Getenv()?.createInsertAd?.({ adUnitId: this.Insertid }) : undefined;
  }
}
