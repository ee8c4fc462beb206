import { ItemConfig } from '../core/ItemConfig';
import { AttackType } from './tables/AttackType';
import { WeaponConfig } from './WeaponConfig';

const THROW = 3;

/** The code of the attack buttons' icon for a thing: the level of a grab tool, or 3 for what is thrown, or 0. */
export function attackIconOf(itemId: number | null): number {
  const weaponId = ItemConfig.GetItemConfigById(itemId)?.WeaponId;
  const attack = weaponId === undefined ? undefined : WeaponConfig.GetWeaponById(weaponId)?.AttackType;
  const isThrown = attack === AttackType.Grenade || attack === AttackType.Magnetic;
  return isThrown ? THROW : ItemConfig.IsBiuJet(itemId);
}
