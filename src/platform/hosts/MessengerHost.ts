import type { HostButton, HostPlatform, ProfileTap } from '../base/HostPlatform';
import { BannerHost } from './BannerHost';

/** A messenger: players share the game from its menu, too, and a tap on an unseen button says who they are. */
export abstract class MessengerHost extends BannerHost {
  protected override readonly timesShares = true;
  UserInfoButton: HostButton | undefined;

  protected abstract openShareMenu(platform: HostPlatform): void;

  protected override offerSharing(platform: HostPlatform) {
    this.openShareMenu(platform);
    platform.updateShareMenu?.({ withShareTicket: true });
    const answer = () => this.shareContent();
    if (platform.eventCounter?.onShareAppMessage) platform.eventCounter.onShareAppMessage(answer);
    else platform.onShareAppMessage?.(answer);
  }

  override IsSupportShare(): boolean {
    return true;
  }

  override getUserInfo(x: number, y: number, w: number, h: number) {
    this.takeAllowedProfile(() =>
      this.GameGetUserInfo(x / this.Wscale, y / this.Hscale, w / this.Wscale, h / this.Hscale),
    );
  }

  /** The rectangle is in pixels. */
  GameGetUserInfo(left: number, top: number, width: number, height: number) {
    this.DelUserInfoButton();
    const style = { left, top, width, height, backgroundColor: '#00000000' };
    this.UserInfoButton = this.Getenv()?.createUserInfoButton?.({ type: 'text', text: '', style });
    this.UserInfoButton?.onTap((result) => this.onUserInfoButtonTap(result));
  }

  onUserInfoButtonTap({ errMsg, userInfo }: ProfileTap) {
    if (errMsg === 'getUserInfo:ok' && userInfo) this.takeProfile(userInfo);
    this.DelUserInfoButton();
  }

  DelUserInfoButton() {
    this.UserInfoButton?.destroy();
    this.UserInfoButton = undefined;
  }

  override Rank() {
    const { nickName, avatarUrl, openId } = this;
    this.Getenv()?.postMessage?.({ type: 0, nickName, avatarUrl, openId });
  }

  override OpenMore() {
    this.ShowCustom_TrgAd();
  }
}
