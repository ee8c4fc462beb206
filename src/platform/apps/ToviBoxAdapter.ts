import { EventCenter } from '../../base/EventCenter';
import { timer } from '../../engine';
import { BaseSDK } from '../BaseSDK';
import { firstAnswer } from '../base/firstAnswer';
import { readReply } from '../base/NativeBridge';

type Hears = (answer: unknown) => void;
type PageCall = 'bannerAdAction' | 'removeAdResource' | 'playAdAction';
type PageReport = 'adLoadFailed' | 'viewAd' | 'adLoadSuccess' | 'adDidClosed';

declare global {
  /** The game box on iOS. */
  var bridge:
    | { callHandler(name: string, data: '', reply?: Hears): void; registerHandler(name: string, hears: Hears): void }
    | undefined;
  /** The game box on Android. It calls back functions of the page. */
  var JSUserInfoInterface: (Record<PageCall, (...kind: number[]) => void> & { getUserAuthInfo(): unknown }) | undefined;
}

/** ms between looks for the box on iOS, which may come after the game. */
const LOOKS = 100;
const VIDEO = 1;
const BANNER = 4;

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** The game box: an app with many games, which has a second bridge on the game's page. */
export class ToviBoxAdapter extends BaseSDK {
  /** What the box reports; on iOS as a record, on Android as the bare value. */
  private readonly reports: Record<PageReport, Hears> = {
    viewAd: (answer) =>
      this.onVideoClose({ isEnded: Boolean(isRecord(answer) ? readReply(answer).succeeded : answer) }),
    adLoadFailed: (answer) => {
      if ((isRecord(answer) ? readReply(answer).adtype : answer) === VIDEO) this.Videoerr();
    },
    adLoadSuccess: () => console.log('The box has an ad'),
    adDidClosed: () => console.log('The ad was closed'),
  };
  private asksWho: (() => void) | undefined;

  override InitializeAdapter() {
    super.InitializeAdapter();
    Object.assign(globalThis, this.reports);
    if (!globalThis.JSUserInfoInterface) this.Setbridge();
  }

  private Setbridge() {
    const { bridge } = globalThis;
    if (!bridge) {
      timer.after(LOOKS, this, this.Setbridge);
      return;
    }
    for (const [name, hears] of Object.entries(this.reports)) bridge.registerHandler(name, hears);
    this.asksWho?.();
  }

  override login() {
    firstAnswer(
      (answer) => {
        const android = globalThis.JSUserInfoInterface;
        this.asksWho = () => globalThis.bridge?.callHandler('getUserAuthInfo', '', answer);
        if (android) answer(android.getUserAuthInfo());
        else this.asksWho();
      },
      (answer) => {
        this.asksWho = undefined;
        const { uin, avatar, nickname } = readReply(answer);
        if (uin) this.openId = String(uin);
        if (avatar) this.avatarUrl = String(avatar);
        if (nickname) this.nickName = String(nickname);
        EventCenter.Ins.event(this.KChangeAvatar);
        this.game?.login();
      },
    );
  }

  override ShowBannerAd(show = true) {
    if (!show) return;
    this.IsShowBanner = true;
    this.tell('bannerAdAction');
  }

  override HideBannerAd() {
    this.IsShowBanner = false;
    this.tell('removeAdResource', BANNER);
  }

  override ShowRewardedVideoAd() {
    this.VideoshowLoading();
    this.tell('playAdAction');
    // The box doesn't say when it begins.
    this.VideShowSuc();
  }

  /** Android finds a call by its name and the number of arguments: an `undefined` too many, and there is no such call. */
  private tell(name: PageCall, ...kind: number[]) {
    globalThis.bridge?.callHandler(name, '');
    globalThis.JSUserInfoInterface?.[name](...kind);
  }
}
