import { SoundManager } from '../core/SoundManager';
import type { Control } from '../engine';

/** Gives a screen's buttons their sound and what they do, also anew: a list draws its rows again and again. */
export function bindButtons(screen: object, ways: readonly [Control, () => void][]) {
  for (const [button, act] of ways) {
    button.events.offAllCaller(screen);
    button.events.on('click', screen, () => {
      SoundManager.PlaySound('Button');
      act();
    });
  }
}
