import type { Screen } from '../core/Screens';
import type { Control } from '../engine';
import { arrangeClaim } from './arrangeClaim';
import { bindButtons } from './bindButtons';

/** Gives the `claimButtons` of an offer what they do: the first claims it, the others refuse it, which closes its window. */
export function offerClaim(
  screen: Screen,
  claim: Control,
  decline: Control,
  small: Control,
  act: () => void,
  refuse = () => screen.onLeave(),
) {
  arrangeClaim(claim, decline, small);
  bindButtons(screen, [
    [claim, act],
    [decline, refuse],
    [small, refuse],
  ]);
}
