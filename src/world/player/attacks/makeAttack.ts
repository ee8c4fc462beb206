/*
 * Picks the attack class from the weapon's AttackType and builds a new one at each call, tied to
 * the given hand and config. A type without a case gives undefined, so callers must expect to have
 * no attack.
 */
import { AttackType } from '../../tables/AttackType';
import type { WeaponInfo } from '../../tables/WeaponTable';
import type { PlayerWeapon } from '../PlayerWeapon';
import type { Attack } from './Attack';
import { BeamAttack } from './BeamAttack';
import { FlameAttack } from './FlameAttack';
import { GunAttack } from './GunAttack';
import { HookAttack } from './HookAttack';
import { StickAttack } from './StickAttack';
import { ThrowAttack } from './ThrowAttack';

/** What the attack buttons do with a weapon; nothing with one for close combat. */
export function makeAttack(hand: PlayerWeapon, config: WeaponInfo): Attack | undefined {
  switch (config.AttackType) {
    case AttackType.Hook:
      return new HookAttack(hand, config);
    case AttackType.LongWeapon:
      return new GunAttack(hand, config);
    case AttackType.DrawGun:
      return new BeamAttack(hand, config);
    case AttackType.Flames:
      return new FlameAttack(hand, config);
    case AttackType.Grenade:
    // Both bombs share a class, which asks for AttackType again when the bomb flies.
    case AttackType.Magnetic:
      return new ThrowAttack(hand, config);
    case AttackType.C4:
      return new StickAttack(hand, config);
  }
  return undefined;
}
