import { SoundManager } from '../core/SoundManager';
import type { Control } from '../engine';

/** Gives a screen's buttons their sound and what they do. */
export function bindButtons(screen: object, ways: readonly [Control, () => void][]) {
  for (const [button, act] of ways) {
    button.events.on('click', screen, () => {
      SoundManager.PlaySound('Button');
      act();
    });
  }
}
