import { BaseSDK } from '../BaseSDK';
import { ApkPrivacyClauseView } from '../consent/ApkPrivacyClauseView';

/** The app for vivo's phones. */
export class ApkVIVOAdapter extends BaseSDK {
  protected override askConsent(agreed: () => void) {
    new ApkPrivacyClauseView(agreed, () => this.Exit());
  }
}
