import { firstAnswer } from '../base/firstAnswer';
import type { RealNameAccount } from '../base/HostPlatform';
import { ArpkPrivacyView } from '../consent/ArpkPrivacyView';
import { HostIds } from '../tables/HostIds';
import { QuickGame } from './QuickGame';

const ids = HostIds.huawei;
/** ms: the player may have a real name to type. */
const PATIENCE = 60_000;

/** Quick games on Huawei's phones, where players log in by their real names. */
export class HuaWeiAdapter extends QuickGame {
  override Videoid = ids.Videoid;
  override Nativeid = ids.Nativeid;

  override Getenv() {
    return globalThis.hbs;
  }

  /** Nothing is told, and no ad asked for, before the player has agreed. */
  override CheckPrivacy(next: () => void) {
    super.CheckPrivacy(() => {
      this.submitPlayerEvent(String(Date.now()), 'GAMEBEGIN');
      this.CreateVideo();
      this.ask((video) => video.load?.());
      next();
    });
  }

  override submitPlayerEvent(id: string, type: 'GAMEBEGIN' | 'GAMEEND') {
    this.Getenv()?.submitPlayerEvent?.({
      eventId: id,
      eventType: type,
      success: ({ transactionId }) => {
        if (type === 'GAMEBEGIN') this.transactionId = transactionId;
      },
    });
  }

  protected override beginStretch() {
    this.onShowNativeAd();
    super.beginStretch();
  }

  /** The next one is there in time. */
  override onVideoClose(result?: { isEnded?: boolean }) {
    this.ask((video) => video.load?.());
    super.onVideoClose(result);
  }

  protected override askConsent(agreed: () => void) {
    new ArpkPrivacyView(agreed, () => this.Exit());
  }

  override login() {
    // The host takes its time; who has played here before needn't wait.
    if (this.GetStorage('openId')) this.game?.login();
    const platform = this.Getenv();
    firstAnswer<RealNameAccount>(
      (answer) => {
        const call = { forceLogin: 1, appid: ids.appid, success: answer, fail: () => answer() };
        if (platform?.gameLoginWithReal) platform.gameLoginWithReal(call);
        else answer();
      },
      (account) => {
        if (account?.playerId) this.openId = account.playerId;
        if (account?.displayName) this.nickName = account.displayName;
        this.game?.login();
      },
      PATIENCE,
    );
    platform?.setUnderAgeOfPromise?.(false);
    platform?.requestConsentUpdate?.((result) => console.log('Consent to ads', result));
    platform?.setConsentStatus?.(0);
  }
}
