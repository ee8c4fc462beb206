/** The items and buildings that the game's code speaks of, by name. */
export enum ItemId {
  // Buildings
  OxygenTotem = 1006,
  FixedBlock = 1007,
  Block = 1101,
  Workbench = 1201,
  PlantBed = 1202,
  SmallLocker = 1207,
  Probe = 1209,
  Rocket = 1212,
  Locker = 1217,
  LargeLocker = 1221,
  GuardPlane = 1229,
  Merchant = 1501,
  Trap = 1502,
  OreSorter = 1601,
  Institute = 1602,
  GravityCannon = 1603,
  /** The girl who came with the station. */
  Deer = 1903,
  Rift = 10002,

  // Materials
  Rock = 2001,
  Starstone = 2002,
  Wood = 2004,
  Copper = 2006,
  PowerCube = 2034,
  WoodPlank = 2101,
  RockTile = 2105,
  SweetPotato = 2119,
  SteamCore = 2126,
  FuelCan = 2140,

  // Tools
  Shovel = 2201,
  Pickaxe = 2202,
  Axe = 2203,
  Sword = 2406,
  GravityGun = 2997,
  /** Takes the player to a ruin. */
  RocketPack = 2998,
  /** The first grab tool. */
  Hook = 2999,

  // Counted, never carried
  Gold = 9527,
  Exp = 9999,
}
