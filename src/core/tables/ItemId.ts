/** The items and buildings that the game's code speaks of, by name. */
export enum ItemId {
  // Buildings
  OxygenTotem = 1006,
  FixedBlock = 1007,
  Block = 1101,
  Brick = 1111,
  TwentyBricks = 1152,
  Workbench = 1201,
  PlantBed = 1202,
  ToolBench = 1204,
  SmallLocker = 1207,
  Probe = 1209,
  LifeSupport = 1210,
  Rocket = 1212,
  PottedTree = 1213,
  Sawmill = 1214,
  Locker = 1217,
  Lathe = 1220,
  LargeLocker = 1221,
  Generator = 1222,
  SmallCannon = 1223,
  Landmine = 1224,
  HeavyCannon = 1225,
  FlameTrap = 1226,
  SlowField = 1227,
  EnergyShield = 1228,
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
  OxygenBean = 2007,
  PowerCube = 2034,
  WoodPlank = 2101,
  RockTile = 2105,
  SteamCore = 2126,
  AncientCore = 2130,
  FuelCan = 2140,

  // Food
  SweetPotato = 2119,
  BakedPotato = 2124,

  // Tools and weapons
  Shovel = 2201,
  Pickaxe = 2202,
  Axe = 2203,
  RotorBlade = 2204,
  FineShovel = 2206,
  Pistol = 2212,
  Grenade = 2220,
  LaserGun = 2221,
  Flamethrower = 2223,
  Sword = 2406,
  GravityGun = 2997,
  /** Takes the player to a ruin. */
  RocketPack = 2998,
  /** The first grab tool. */
  Hook = 2999,

  // What is worn
  WoodHelmet = 2301,
  WoodArmour = 2302,
  FrostHelmet = 2310,
  OxygenTank = 2315,

  // Festival goods
  Firecrackers = 2501,
  LuckyBag = 2502,
  Dumpling = 2503,
  PaperFlower = 2504,

  DiaryPage = 3001,

  // Counted, never carried
  Gold = 9527,
  Exp = 9999,
}
