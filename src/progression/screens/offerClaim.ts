import type { Screen } from '../../core/Screens';
import type { Control } from '../../engine';
import { bindButtons } from '../../windows/bindButtons';
import { arrangeClaim } from './arrangeClaim';

/** Gives the `claimButtons` of an offer what they do: the first claims it, the others close its window. */
export function offerClaim(screen: Screen, claim: Control, decline: Control, small: Control, act: () => void) {
  arrangeClaim(claim, decline, small);
  bindButtons(screen, [
    [claim, act],
    [decline, () => screen.onLeave()],
    [small, () => screen.onLeave()],
  ]);
}
