/** How a thing in the hand is used. */
export enum AttackType {
  None = 0,
  Hook = 1,
  LongWeapon = 2,
  Grenade = 3,
  MeleeWeapon = 4,
  DrawGun = 5,
  C4 = 6,
  Flames = 7,
  Magnetic = 8,
}
