import { GameData } from '../../core/GameData';
import { HomeBuildingSave } from '../../station/HomeBuildingSave';
import { ProbeState } from '../exploring/ProbeState';
import { SpaceAreaData } from '../exploring/SpaceAreaData';
import type { TaskInfo } from './tables/TaskTable';
import { TaskType } from './tables/TaskType';

/** What can be done but once may have been done before its task came. */
export function isDoneForGood({ Type, TargetId: [target] }: TaskInfo): boolean {
  switch (Type) {
    case TaskType.FireRocket:
      return GameData.FarId >= target;
    case TaskType.OpenMap:
      return SpaceAreaData.GetSpaceAreaState(target) === ProbeState.ProbeComplete;
    case TaskType.Repair:
      return HomeBuildingSave.BuildingSave.some(({ ConfigID, Level }) => ConfigID === target && Level > 0);
    default:
      return false;
  }
}
