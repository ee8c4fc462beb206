import type { Control } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';

/** Some hosts want the way to decline as large as the one to claim, which then stands `aside`. */
export function arrangeClaim(claim: Control, decline: Control, small: Control, aside = 136) {
  const hasTwo = GetSDK().CheckVideoBtn;
  claim.centerX = hasTwo ? aside : 0;
  decline.visible = hasTwo;
  small.visible = !hasTwo;
}
