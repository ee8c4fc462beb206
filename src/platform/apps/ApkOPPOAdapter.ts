import { readReply } from '../base/NativeBridge';
import { ArpkPrivacyView } from '../consent/ArpkPrivacyView';
import { PhoneApp } from './PhoneApp';

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** The app for OPPO's phones, whose banners the game draws. */
export class ApkOPPOAdapter extends PhoneApp {
  protected override askConsent(agreed: () => void) {
    new ArpkPrivacyView(agreed, () => this.Exit());
  }

  override OpenMore() {
    this.OpenMoreGame();
  }

  override ShowBannerAd() {
    this.IsShowBanner = true;
    this.bridge?.call('ShowBannerAd', (answer) => {
      if (!this.IsShowBanner) return;
      const { icon, img, Title, Desc } = readReply(answer);
      this.NBannerAdUI?.OnLoadAdData({ icon: text(icon) || text(img), title: text(Title), desc: text(Desc) });
    });
  }
}
