import { ItemData } from '../../../core/ItemData';
import { ItemId } from '../../../core/tables/ItemId';
import { showThings } from '../../../windows/showThings';
import { progressText } from '../progressText';
import type { TaskInfo } from '../tables/TaskTable';
import type { AchievementView } from './AchievementView';

type Parts = AchievementView['taskList']['cells'][number]['parts'];

/** A task on its card: what to do, how much of it is done, what it brings, and the button to claim it or to go there. */
export function drawTask(parts: Parts, task: TaskInfo, done: number, mostAwards: number) {
  const { icon, lab_ItemName, lab_des, lab_reward, list_Awards, button } = parts;
  const { TargetNum, AwardGoldNum, AwardItems } = task;
  const isComplete = done >= TargetNum;
  icon.skin = task.Icon;
  lab_ItemName.text = task.Name;
  lab_des.text = task.Des;
  lab_reward.text = `(${progressText(done, TargetNum)})`;
  const gold = AwardGoldNum > 0 ? [new ItemData(ItemId.Gold, AwardGoldNum)] : [];
  showThings(list_Awards, [...gold, ...AwardItems], mostAwards);
  button.label = isComplete ? '领取' : '前往';
  button.skin = `subpkg/GameUI/backpack_bt_${isComplete ? 40 : 1}.png`;
}
