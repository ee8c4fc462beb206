/** The codes by which items change the player's attributes. */
export enum AttributeType {
  PlayerName = 0,
  Level = 100,
  Hp = 101,
  ResHeat = 102,
  ResCool = 103,
  Defense = 104,
  AddAttack = 105,
  Thirst = 106,
  Satiety = 107,
  Exp = 108,
  MaxHealth = 109,
  MaxThirst = 110,
  MaxSatiety = 111,
  MaxRefugeLevel = 112,
  Oxygen = 113,
  JumpHight = 114,
}
