import { ApkPrivacyClauseView } from '../consent/ApkPrivacyClauseView';
import { PhoneApp } from './PhoneApp';

/** The app for vivo's phones. */
export class ApkVIVOAdapter extends PhoneApp {
  protected override askConsent(agreed: () => void) {
    new ApkPrivacyClauseView(agreed, () => this.Exit());
  }
}
