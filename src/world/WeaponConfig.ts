import { ItemId } from '../core/tables/ItemId';
import { AttackType } from './tables/AttackType';
import { type WeaponInfo, WeaponTable } from './tables/WeaponTable';

export class WeaponConfig {
  static readonly BareHands = 5000;
  /** The item that stands for each `ToolType`, from `Axe` on. */
  static readonly ToolWeaponId = [ItemId.Axe, ItemId.Pickaxe, ItemId.Shovel];

  static GetWeaponById(id: number): WeaponInfo | undefined {
    const weapon = WeaponTable.find((row) => row.Id === id);
    if (!weapon) console.log('WeaponConfig没有Id', id);
    return weapon;
  }

  /** It is fired by the attack buttons of the HUD. */
  static GetIsButtonControlWeapon(id: number): boolean {
    const { LongWeapon, Grenade, Flames, Magnetic, C4 } = AttackType;
    const weapon = WeaponConfig.GetWeaponById(id);
    return weapon !== undefined && [LongWeapon, Grenade, Flames, Magnetic, C4].includes(weapon.AttackType);
  }
}
