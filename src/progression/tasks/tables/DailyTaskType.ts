/**
 * Numbers the kinds of daily task; the values differ from those of `TaskType`, so the two must not
 * be cast into each other.
 */
export enum DailyTaskType {
  MakeBuilding = 0,
  RuinsExplore = 1,
  UseTool = 2,
  AttackEnemy = 3,
  KindOxygenFruit = 4,
  SupplementOxygen = 5,
  SumOnline = 6,
  BuildUpgrade = 7,
  WatchAds = 8,
}
