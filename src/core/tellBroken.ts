import { GetSDK } from '../platform/GetSDK';
import { ItemConfig } from './ItemConfig';
import { SoundManager } from './SoundManager';

/** Says, and lets hear, that a piece is gone: amid a fight nothing else shows it. */
export function tellBroken(id: number | null) {
  SoundManager.PlaySound('Broken');
  GetSDK().ShowTips(`${ItemConfig.nameOf(id)}已损坏！`);
}
