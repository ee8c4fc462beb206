import type { Control } from '../engine';
import { GetSDK } from '../platform/GetSDK';

/** Some hosts want the way to decline as large as the one to claim: they stand at both sides of the middle then. */
export function arrangeClaim(claim: Control, decline: Control, small: Control) {
  const hasTwo = GetSDK().CheckVideoBtn;
  claim.centerX = hasTwo ? -(decline.centerX ?? 0) : 0;
  decline.visible = hasTwo;
  small.visible = !hasTwo;
}
