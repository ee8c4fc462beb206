/** How far players come with the tasks of the day, and with building. */
export enum FunnelPoint {
  DailyTasksOpened = 1,
  DailyTaskClaimed = 2,
  BuildMenuOpened = 3,
  BuildingChosen = 4,
  BuildingPlaced = 5,
  BuildingTakenDown = 6,
}
