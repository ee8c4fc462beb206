import { EventCenter } from '../../base/EventCenter';
import { firstAnswer } from '../base/firstAnswer';
import { HostedAd } from '../base/HostedAd';
import type { HostAd, HostPlatform } from '../base/HostPlatform';
import type { HostAccountInfo } from '../base/HostServices';
import { HostIds } from '../tables/HostIds';
import { QuickGame } from './QuickGame';
import { VivoFolder } from './VivoFolder';
import { VivoStore } from './VivoStore';

const ids = HostIds.vivo;

/** Quick games on vivo's phones. */
export class VivoAdapter extends QuickGame {
  override Videoid = ids.Videoid;
  override Nativeid = ids.Nativeid;
  override Bannerid = ids.Bannerid;
  override Insertid = ids.Insertid;
  /** Other games, in a box that stays for the whole run. */
  private readonly BoxPortal = new HostedAd(() => this.createPortal(), {
    loads: 'never',
    onClosed: () => this.BoxPortal.Show(),
  });

  override Getenv() {
    return globalThis.qg;
  }

  /** Without a manager of updates the host tells of them itself. */
  protected override watchUpdates(platform: HostPlatform) {
    if (platform.getUpdateManager) super.watchUpdates(platform);
    else platform.onUpdateReady?.((answer) => answer === 1 && platform.applyUpdate?.());
  }

  protected override openStore() {
    const platform = this.Getenv();
    return platform ? new VivoStore(platform) : super.openStore();
  }

  override GetbasePath(): string {
    return 'internal://files/';
  }

  protected override openFolder(platform: HostPlatform) {
    return new VivoFolder(platform);
  }

  override downloadFile() {
    const platform = this.Getenv();
    return platform?.download?.bind(platform);
  }

  override setClipboardData(text: string) {
    this.Getenv()?.setClipboardData?.({ text });
  }

  /** Only the game's server may ask the host whom its token stands for. */
  override login() {
    const logIn = (account?: HostAccountInfo) => {
      if (account) {
        this.openId = account.openId;
        this.avatarUrl = account.smallAvatar;
        this.nickName = account.nickName;
        EventCenter.Ins.event(this.KChangeAvatar);
      }
      this.game?.login();
    };
    this.askHost(({ token } = {}) => {
      if (token) firstAnswer<HostAccountInfo>((answer) => this.game?.findAccount('vivo', token, answer), logIn);
      else logIn();
    });
  }

  override IsSupportShare(): boolean {
    return true;
  }

  override Share() {
    const platform = this.Getenv();
    if (platform?.share) platform.share({ success: () => this.Shareend(true), fail: () => this.Shareend(false) });
    else this.Shareend(false);
  }

  protected override interstitialHabits() {
    return { onShown: () => this.HideBannerAd() };
  }

  /** In place of the HUD's button there is the portal, from the first HUD on. */
  override Morevisible(): boolean {
    this.ShowGamePortalAd();
    return false;
  }

  override ShowGamePortalAd() {
    this.BoxPortal.Show();
  }

  private createPortal(): HostAd | undefined {
    return ids.BoxPortalid ? this.Getenv()?.createBoxPortalAd?.({ adUnitId: ids.BoxPortalid }) : undefined;
  }
}
