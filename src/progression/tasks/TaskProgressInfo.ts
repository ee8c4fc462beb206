/** How far a task has come. */
export interface TaskProgressInfo {
  Id: number;
  CompleteNum: number;
  IsGetAward: boolean;
}

/** How much of one kind of daily task was done today. */
export interface EDTaskProgressInfo {
  EDTaskType: number;
  CompleteNum: number;
}
