import { EventCenter } from '../../base/EventCenter';
import { firstAnswer } from '../base/firstAnswer';
import { HostedAd } from '../base/HostedAd';
import type { HostAccount, HostAd } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';
import { QuickGame } from './QuickGame';

const ids = HostIds.oppo;
const PORTALS_SINCE = 1076;
/** ms in which a second tap on the button for other games counts for nothing. */
const GUARD = 1000;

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
  private PortalAdCD = 0;

  override Getenv() {
    return globalThis.qg;
  }

  override login() {
    const platform = this.Getenv();
    firstAnswer<HostAccount>(
      (answer) => {
        if (platform?.login) platform.login({ success: answer, fail: () => answer() });
        else answer();
      },
      (account) => {
        if (account?.uid) this.openId = account.uid;
        if (account) {
          this.avatarUrl = account.avatar ?? '';
          this.nickName = account.nickName ?? this.nickName;
          EventCenter.Ins.event(this.KChangeAvatar);
        }
        this.game?.login();
      },
    );
  }

  override Morevisible(): boolean {
    return ids.GamePortalid !== '';
  }

  override get CheckVideoBtn(): boolean {
    return true;
  }

  override ShowGamePortalAd() {
    const now = Date.now();
    if (now < this.PortalAdCD) return;
    this.PortalAdCD = now + GUARD;
    this.GamePortal.Show();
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
