import type { TaskProgressInfo } from './TaskProgressInfo';
import type { TaskInfo } from './tables/TaskTable';
import { TaskType } from './tables/TaskType';

/** Tasks that wait for one another, and how far the player has come with each. */
export class TaskChain {
  constructor(
    private readonly rows: readonly TaskInfo[],
    private readonly records: () => TaskProgressInfo[],
    /** Answers how far a task is, for those whose state can be looked up instead of being counted. */
    private readonly standing: (row: TaskInfo) => number | undefined = () => undefined,
  ) {}

  progress(id: number): TaskProgressInfo | undefined {
    const record = this.records().find((one) => one.Id === id);
    const row = record && this.rows.find(({ Id }) => Id === id);
    if (row) record.CompleteNum = this.standing(row) ?? record.CompleteNum;
    return record;
  }

  /** The tasks to do now: they count from the moment that they are first asked for. */
  current(): TaskInfo[] {
    const rows = this.rows.filter((row) => this.isUnlocked(row) && !this.isRewarded(row.Id));
    for (const { Id } of rows) this.begin(Id);
    return rows;
  }

  private begin(id: number) {
    if (!this.records().some((one) => one.Id === id)) {
      this.records().push({ Id: id, CompleteNum: 0, IsGetAward: false });
    }
  }

  private isRewarded(id: number): boolean {
    return this.progress(id)?.IsGetAward ?? false;
  }

  private isUnlocked({ TaskLockCondition }: TaskInfo): boolean {
    return TaskLockCondition === -1 || this.isRewarded(TaskLockCondition);
  }

  /** Done, and its reward waits. */
  isComplete({ Id, TargetNum }: TaskInfo): boolean {
    const progress = this.progress(Id);
    return progress !== undefined && !progress.IsGetAward && progress.CompleteNum >= TargetNum;
  }

  get hasReward(): boolean {
    return this.rows.some((row) => this.isComplete(row));
  }

  /** Counts what was done for every task that asks for it, and answers these tasks. */
  count(type: TaskType, target: number, amount: number): TaskInfo[] {
    return this.rows.filter((row) => {
      const isMeant = row.Type === type && (row.TargetId.length === 0 || row.TargetId.includes(target));
      const progress = isMeant && this.isUnlocked(row) && this.progress(row.Id);
      if (!progress) return false;
      const { CompleteNum } = progress;
      progress.CompleteNum = type === TaskType.BuildingUpgrade ? Math.max(CompleteNum, amount) : CompleteNum + amount;
      return true;
    });
  }

  /** Brings every task that isn't rewarded yet to the same number. */
  countAll(total: number) {
    for (const { Id } of this.rows) {
      this.begin(Id);
      const progress = this.progress(Id);
      if (progress && !progress.IsGetAward) progress.CompleteNum = total;
    }
  }

  /** Takes the reward of a task, once: false when none waits. */
  claim(row: TaskInfo): boolean {
    const progress = this.progress(row.Id);
    if (!progress || !this.isComplete(row)) return false;
    progress.IsGetAward = true;
    return true;
  }
}
