/**
 * What the opening's guide asks of the player, or waits for, while `GameData.guideStep` holds the number.
 * The step on the screen is always the one before it.
 */
export enum GuideStep {
  Begin = 0,
  /** The player has looked around. */
  RaiderComes = 4,
  Walk = 6,
  SeeRaider = 7,
  BeatRaider = 9,
  /** The raiders come back. */
  SecondFight = 11,
  TakeSword = 14,
  BeatTwo = 16,
  BeatBoss = 19,
  SeeSwordOffer = 24,
  GetBlocks = 27,
  TakeBlocks = 28,
  PlaceBlock = 30,
  SeePattern = 32,
  BuildPattern = 33,
  TakeHook = 37,
  HookInHand = 39,
  ThrowHook = 41,
  ThrowAgain = 42,
  CatchMore = 45,
  PlanTurret = 47,
  OpenBackpack = 49,
  OpenBuildMenu = 50,
  BuildTurret = 51,
  /** The turret stands. */
  SecondRaid = 53,
  BeatSecondRaid = 54,
  SeeStarMap = 59,
  OpenRocket = 65,
  RepairRocket = 66,
  /** The first flight was paid for, but the game ended before the station moved: the star map leads on. */
  FlyAgain = 67,
  OpenFlightMap = 68,
  FlyOn = 70,
  BuildWorkbench = 77,
  StartProduct = 80,
  SpeedUpProduct = 81,
  /** From here on the player plays freely. */
  FreePlay = 86,
  OpenStarMap = 87,
  ChooseRuin = 89,
  EnterRuin = 90,
  SeeRift = 91,
  End = 95,
}
