import type { HostPlatform } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';
import { BannerHost } from './BannerHost';

const ids = HostIds.swan;
const BANNER = { width: 240, height: 80 };

/** What the host says of young players' time. */
const LIMITS: Record<number, string> = { 10001: '今日游戏时间已达1.5小时', 10002: '今日游戏时间已达3小时' };

/** Baidu's mini-games. */
export class BaiduAdapter extends BannerHost {
  override Sid = ids.Sid;
  override Videoid = ids.Videoid;
  override Bannerid = ids.Bannerid;
  override Insertid = ids.Insertid;
  protected override bannerHeight = BANNER.height;

  override Getenv() {
    return globalThis.swan;
  }

  override InitializeAdapter() {
    super.InitializeAdapter();
    if (!/android/i.test(this.SystemInfo?.platform ?? '')) return;
    this.Getenv()?.antiAddiction?.onStateChange(({ state }) => {
      if (LIMITS[state]) this.sendHome(LIMITS[state]);
    });
  }

  protected override quit(platform: HostPlatform) {
    platform.exit?.();
  }

  private sendHome(title: string) {
    const leave = () => this.Exit();
    const words = { title, content: '请明日再来哟！', showCancel: false };
    this.Getenv()?.showModal?.({ ...words, success: leave, fail: leave });
  }

  protected override bannerUnit() {
    const { w, h } = this.window;
    const style = { left: (w - BANNER.width) / 2, top: h - BANNER.height, width: BANNER.width };
    return { adUnitId: this.Bannerid, appSid: this.Sid, style };
  }
}
