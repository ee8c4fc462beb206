import type { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';

/** Whether the player has all of a price. If not, what is missing is shown, and the way to the shop. */
export function canPay(price: readonly ItemData[]): boolean {
  const missing = PackageManager.ItemEnough(price);
  if (missing.length === 0) return true;
  SoundManager.PlaySound('Refused');
  Screens.Open('InsufficientresourcePopView', missing);
  return false;
}

/** Takes all of a price or, when something is missing, nothing. */
export function payPrice(price: readonly ItemData[]): boolean {
  if (!canPay(price)) return false;
  PackageManager.UseItem(price);
  return true;
}
