import { UIEffectManager } from '../base/effects/UIEffectManager';
import { SoundManager } from '../core/SoundManager';
import { type Control, timer } from '../engine';
import { restButton } from './restButton';

/** ms that the glitter rises. */
const GLITTER = 1500;

/** Something has reached its next level: it sounds, and around the number that grew it glitters. */
export function cheerLevel(level: Control, button?: Control) {
  SoundManager.PlaySound('level_up');
  const { width, height } = level;
  const { instance } = UIEffectManager;
  const { id } = instance.ButtonYellowParticle(width / 2, height / 2, width, level, 0);
  timer.after(GLITTER, instance, () => instance.destroyEffectByID(id));
  if (button) restButton(button);
}
