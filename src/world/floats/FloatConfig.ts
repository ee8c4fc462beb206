import {
  ChestTable,
  type FloatChestInfo,
  type FloatInfo,
  GuideFloating,
  intervalFloating,
  RandomGen_Default,
} from '../tables/FloatTable';

export class FloatConfig {
  static readonly RandomGen_Default = RandomGen_Default;
  static readonly intervalFloating = intervalFloating;
  static readonly GuideFloating = GuideFloating;
  static readonly ChestTable = ChestTable;

  static readonly DefaultNum = 20;
  /** More drift past while a main task asks for much: the task, and the floats. */
  static readonly FloatUp: readonly [taskId: number, floats: number][] = [
    [531, 30],
    [534, 25],
  ];
  /** Seconds between two chests: from the first number to less than the second. */
  static readonly FloatInterval = [90, 120] as const;
  /** How many drift past at present. */
  static FloatNum = 0;

  private static readonly RareIds = [701, 702];

  static getFloatNum(currentTaskId: number | undefined): number {
    const row = FloatConfig.FloatUp.find(([taskId]) => taskId === currentTaskId);
    return row ? row[1] : FloatConfig.DefaultNum;
  }

  static GetChestData(meshName: string): FloatChestInfo | undefined {
    return ChestTable.find(({ MeshId }) => MeshId === meshName);
  }

  static isRare({ id }: FloatInfo): boolean {
    return FloatConfig.RareIds.includes(id);
  }
}
