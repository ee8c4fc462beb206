import { GetSDK } from '../platform/GetSDK';
import { SoundManager } from './SoundManager';

/** Says, and lets hear, that the player can't pay. */
export function refusePrice(text: string) {
  SoundManager.PlaySound('Refused');
  GetSDK().ShowTips(text);
}
