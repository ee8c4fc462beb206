import { EventCenter } from '../../base/EventCenter';
import type { HostPlatform } from '../base/HostPlatform';
import { HostIds } from '../tables/HostIds';
import { BannerHost } from './BannerHost';

const ids = HostIds.tt;
const lasts = 30_000;
const BANNER_WIDTH = 208;
const TOPICS = ['Vorlenia', 'Kelmira', 'VorleniaKelmira', '抖音小游戏'];
const REFUSALS = { short: 'short', needsTap: 'fail can not be shared without clicking by user' };

const messageOf = (error: unknown) =>
  typeof error === 'object' && error !== null && 'errMsg' in error ? String(error.errMsg) : '';

/** Toutiao's mini-games, which players film and share. */
export class ToutiaoAdapter extends BannerHost {
  override Videoid = ids.Videoid;
  override Bannerid = ids.Bannerid;
  override Insertid = ids.Insertid;
  protected override bannerHeight = (BANNER_WIDTH * 9) / 16;
  protected override readonly recordingOptions = { duration: 300 };
  protected override readonly tellsOfShares = true;

  override Getenv() {
    return globalThis.tt;
  }

  override login() {
    this.loginByCode('byte');
  }

  override IsSupportShare(): boolean {
    return true;
  }

  override getUserInfo() {
    this.UserInfo();
  }

  override Morevisible(): boolean {
    return this.IsSupportToMiniGame();
  }

  override IsSupportToMiniGame(): boolean {
    return /android/i.test(this.SystemInfo?.platform ?? '') && this.Getenv()?.showMoreGamesModal !== undefined;
  }

  override navigateToMiniGame() {
    this.Getenv()?.showMoreGamesModal?.({ appLaunchOptions: [] });
  }

  override OpenMore() {
    this.navigateToMiniGame();
  }

  override get CheckVideoBtn(): boolean {
    return true;
  }

  protected override bannerHabits() {
    return { lasts };
  }

  protected override bannerUnit() {
    return { adUnitId: this.Bannerid, style: { width: BANNER_WIDTH } };
  }

  protected override openRecorder(platform: HostPlatform) {
    return platform.getGameRecorderManager?.();
  }

  override ShareRecord() {
    if (this.isNewPress()) this.shareVideo(true);
  }

  /** The host may ask for a tap before it shares: the recording is then offered once more. */
  private shareVideo(mayRepeat: boolean) {
    this.Getenv()?.shareAppMessage?.({
      channel: 'video',
      extra: { videoPath: this.videoPath ?? '', videoTopics: TOPICS, hashtag_list: TOPICS },
      success: () => {
        this.ShowTips('分享录屏成功!');
        this.ShareRecend(true);
      },
      fail: (error) => {
        const message = messageOf(error);
        if (mayRepeat && message.includes(REFUSALS.needsTap)) {
          this.shareVideo(false);
          return;
        }
        if (message.includes(REFUSALS.short)) this.ShowTips('失败 时间太短!');
        this.ShareRecend(false);
      },
    });
  }

  /** The story in pictures takes its place. */
  override PlayVideo() {
    EventCenter.Ins.event(this.KStoryVideo, false);
  }
}
