/** What a task counts. */
export enum TaskType {
  /** Items taken from production slots. */
  Product = 0,
  /** Buildings placed. */
  MakeBuilding = 1,
  /** Space areas explored by the probe. */
  OpenMap = 2,
  UseItem = 3,
  /** Items caught with the grab tool. */
  UseTool = 4,
  /** Videos watched to their end. */
  WatchAds = 5,
  RuinsExplore = 6,
  /** Flights, by their destination. */
  FireRocket = 7,
  /** The highest level that a building has reached. */
  BuildingUpgrade = 8,
  SupplementOxygen = 9,
  SumOnline = 10,
  AttackEnemy = 11,
  Repair = 12,
}
