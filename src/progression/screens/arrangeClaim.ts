import type { Control } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';

/** From the middle to each of two buttons. */
const ASIDE = 136;

/** Some hosts want the way to decline as large as the one to claim. */
export function arrangeClaim(claim: Control, decline: Control, small: Control) {
  const hasTwo = GetSDK().CheckVideoBtn;
  claim.centerX = hasTwo ? ASIDE : 0;
  decline.visible = hasTwo;
  small.visible = !hasTwo;
}
