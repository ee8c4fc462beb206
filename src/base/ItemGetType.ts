/** Where an item mostly comes from. */
export enum ItemGetType {
  None = 0,
  Product = 1,
  MakeBuilding = 2,
  UseTool = 3,
  Money = 4,
  RuinsExplore = 5,
  Rift = 6,
  Shop = 7,
  Businessman = 8,
  TurnTable = 9,
  Skin = 10,
  Sign = 11,
  Enemy = 12,
}
