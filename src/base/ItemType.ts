export enum ItemType {
  unknown = 0,
  Weapon = 1,
  Food = 2,
  Buiding = 3,
  Equip = 4,
  Material = 5,
  /** A page of a collection. */
  Collision = 6,
  /** A skin fragment: counted, never stored in a cell. */
  Fragment = 7,
  /** Armour that takes damage in the wearer's place. */
  ReductionEquip = 8,
}
