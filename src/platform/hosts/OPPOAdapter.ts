import { EventCenter } from '../../base/EventCenter';
import { HostedAd } from '../base/HostedAd';
import type { HostAd } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';
import { QuickGame } from './QuickGame';

const ids = HostIds.oppo;
const PORTALS_SINCE = 1076;

/** Quick games on OPPO's phones. */
export class OPPOAdapter extends QuickGame {
  override Videoid = ids.Videoid;
  override Nativeid = ids.Nativeid;
  override Bannerid = ids.Bannerid;
  private readonly GamePortal = new HostedAd(() => this.createPortal(), {
    isFullScreen: true,
    loads: 'when asked',
    onClosed: () => this.GamePortal.drop(),
  });
  private hasStarted = false;

  override Getenv() {
    return globalThis.qg;
  }

  /** The host wants to know of the first press. */
  override ClickStart() {
    if (this.hasStarted) return;
    this.hasStarted = true;
    this.Getenv()?.reportMonitor?.('beign_click_btn', 0);
  }

  override login() {
    this.askHost((account) => {
      if (account?.uid) this.openId = account.uid;
      if (account) {
        this.avatarUrl = account.avatar ?? '';
        this.nickName = account.nickName ?? this.nickName;
        EventCenter.Ins.event(this.KChangeAvatar);
      }
      this.game?.login();
    });
  }

  override Morevisible(): boolean {
    return ids.GamePortalid !== '';
  }

  override get CheckVideoBtn(): boolean {
    return true;
  }

  override OpenMore() {
    this.ShowGamePortalAd();
  }

  override ShowInterstitialAd() {}

  override ShowGamePortalAd() {
    if (this.isNewPress(1000)) this.GamePortal.Show();
  }

  override HideGamePortalAd() {
    this.GamePortal.Hide();
  }

  private createPortal(): HostAd | undefined {
    const isKnown = (this.SystemInfo?.platformVersionCode ?? 0) >= PORTALS_SINCE;
    if (!ids.GamePortalid || !isKnown) return undefined;
    return this.Getenv()?.createGamePortalAd?.({ adUnitId: ids.GamePortalid });
  }

  override PlayVideo() {
    this.playFilm({
      options: { poster: 'Icon.png', enableProgressGesture: false, showCenterPlayBtn: false, autoplay: true },
      hasLoadingSign: true,
    });
  }
}
