import { EventCenter } from '../../base/EventCenter';
import { type Control, engine, hostTimer } from '../../engine';
import { AnalyticsEventType } from '../AnalyticsEventType';
import { AnalyticsLabels } from '../AnalyticsLabels';
import type { VideoSpot } from '../VideoSpot';
import { Foreground } from './Foreground';
import type { HostAd, HostAdError } from './HostPlatform';
import { readReply } from './NativeBridge';

const BUSY = '视频拉取繁忙，请稍后再试或尝试重启!';
/** ms from the end of a video to its result. */
const RESULT = 40;

/** Videos that the player watches for a reward. */
export abstract class RewardedVideo extends Foreground {
  /** Without an id rewards are free. */
  Videoid = '';
  Sid = '';
  RewardedVideoAd: HostAd | undefined;
  /** A request waits for its video to start. */
  IsShowVideo = false;
  /** A video is loaded and was not shown yet. */
  IsLoadVideo = false;
  /** What the host's error codes mean, if it says. */
  readonly VideoerrCode: Readonly<Record<number, string>> = {};
  private dropResult: (() => void) | undefined;

  /** Whether dialogs put a full-size button to decline beside the one that plays the video. */
  get CheckVideoBtn(): boolean {
    return false;
  }

  /**
   * Plays a video. `done` hears later whether it was watched to the end, and so earns its reward, or could not be shown.
   * A new request takes the place of one that still runs.
   */
  ShowVideoAd(spot: VideoSpot, done: (ended: boolean, failed: boolean) => void) {
    if (this.dropResult) {
      this.dropResult();
      this.returnFromVideo();
    }
    this.IsShowVideo = true;
    const situation = AnalyticsLabels.Vfrom[spot - 1];
    const properties = { ad_type: '激励视频', ...(situation && { ad_situation: situation }) };
    this.eportAnalytics(AnalyticsEventType.Id83011, { v10: spot });
    this.eportAnalytics_ta('ad_click', properties);
    EventCenter.Ins.offAll(this.KShowVideo);
    EventCenter.Ins.on(this.KShowVideo, this, (ended, failed, message = BUSY) => {
      EventCenter.Ins.offAll(this.KShowVideo);
      if (failed) {
        this.eportAnalytics_ta('ad_show_failed', properties);
        this.ShowTips(message);
      } else {
        this.eportAnalytics_ta('ad_show', properties);
        if (ended) EventCenter.Ins.event(this.KVideoShowEnd);
      }
      done(ended && !failed, failed);
    });
    this.ShowRewardedVideoAd();
  }

  /** Plays a video for what a screen offers. That is earned by watching to the end, while the screen is still open. */
  watchVideo(screen: Control, spot: VideoSpot, earn: () => void) {
    this.ShowVideoAd(spot, (ended) => {
      if (ended && !screen.destroyed) earn();
    });
  }

  ShowRewardedVideoAd() {
    const platform = this.Getenv();
    if (this.bridge) {
      this.VideoshowLoading();
      this.bridge.call('ShowVideoAd', (answer) => {
        const { end, err, msg } = readReply(answer);
        this.video_over(Boolean(end), Boolean(err), msg ? String(msg) : BUSY);
      });
    } else if (!platform?.createRewardedVideoAd || !this.Videoid) this.video_over(true);
    else {
      this.VideoshowLoading();
      if (!this.RewardedVideoAd) this.CreateVideo();
      if (this.IsLoadVideo) this.VideShowSuc();
      else this.ask((ad) => ad.load?.());
    }
  }

  CreateVideo() {
    if (!this.Videoid) return;
    const unit = { adUnitId: this.Videoid, ...(this.Sid && { appSid: this.Sid }) };
    const ad = this.Getenv()?.createRewardedVideoAd?.(unit);
    this.RewardedVideoAd = ad;
    // One that was given up on has nothing more to say.
    ad?.onLoad(() => ad === this.RewardedVideoAd && this.onLoadVideo());
    ad?.onError((error) => ad === this.RewardedVideoAd && this.onErrorVideo(error));
    ad?.onClose?.((result) => ad === this.RewardedVideoAd && this.onVideoClose(result));
  }

  /** Hosts refuse by an event, by a rejected promise or by both. */
  protected ask(call: (ad: HostAd) => unknown) {
    const ad = this.RewardedVideoAd;
    if (!ad) return;
    new Promise((resolve) => resolve(call(ad))).catch((error: HostAdError) => {
      if (ad === this.RewardedVideoAd) this.onErrorVideo(error);
    });
  }

  /** The game waits from here on: nothing may strike the player, or close the window that the video is for. */
  VideoshowLoading() {
    engine.pause(this);
    this.vtip?.Show();
  }

  onLoadVideo() {
    this.IsLoadVideo = true;
    this.VideShowSuc();
  }

  /** The video can start, or has started: the game is away until it ends. */
  VideShowSuc() {
    if (!this.IsShowVideo) return;
    this.IsShowVideo = false;
    this.IsLoadVideo = false;
    this.IsShowVideoIn = true;
    this.eportAnalytics(AnalyticsEventType.Id83009);
    this.onHide('');
    this.ask((ad) => ad.show?.());
  }

  /** Any fault between request and result ends the request; else the game would stay paused and silent. */
  onErrorVideo(error?: HostAdError) {
    if (this.IsShowVideo || this.IsShowVideoIn) this.Videoerr(error);
  }

  Videoerr(error?: HostAdError) {
    this.eportAnalytics(AnalyticsEventType.Id83010, { v10: 2 });
    this.video_over(false, true, this.VideoerrCode[error?.errCode ?? 0]);
  }

  onVideoClose(result?: { isEnded?: boolean }) {
    this.eportAnalytics(AnalyticsEventType.Id83010, { v10: 1 });
    this.video_over(result?.isEnded !== false);
  }

  /** The first result counts. */
  video_over(ended: boolean, failed = false, message = BUSY) {
    this.vtip?.Hide();
    this.IsShowVideo = false;
    if (this.dropResult) return;
    this.dropResult = hostTimer.after(RESULT, () => {
      this.returnFromVideo();
      EventCenter.Ins.event(this.KShowVideo, [ended, failed, message]);
    });
  }

  /** A video that comes now waits for the next request. An app plays its own all the same, and says so. */
  protected giveUpVideo() {
    if (!this.bridge) {
      this.IsShowVideo = false;
      if (this.IsShowVideoIn) this.dropVideo();
    }
    this.returnFromVideo();
  }

  /** The host was asked to show it, and would do so over the game. */
  private dropVideo() {
    const ad = this.RewardedVideoAd;
    this.RewardedVideoAd = undefined;
    ad?.destroy?.();
  }

  protected returnFromVideo() {
    const wasShown = this.IsShowVideoIn;
    this.dropResult = undefined;
    this.IsShowVideoIn = false;
    engine.resume(this);
    // Who has left meanwhile comes back by the host's word.
    if (wasShown && !this.isAway) this.onShow();
  }
}
