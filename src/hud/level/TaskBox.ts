import { EventCenter } from '../../base/EventCenter';
import { GuideStep } from '../../base/GuideStep';
import { SceneType } from '../../base/SceneType';
import { GameData } from '../../core/GameData';
import { LevelScene } from '../../core/LevelScene';
import { progressText } from '../../progression/tasks/progressText';
import { TaskManager } from '../../progression/tasks/TaskManager';
import { HudPart } from './HudPart';

/** The main task that the player is at. */
export class TaskBox extends HudPart {
  override listen() {
    EventCenter.Ins.on(EventCenter.kShowTask, this, this.ShowTask);
    EventCenter.Ins.on(EventCenter.kShowTaskDot, this, this.ShowTaskDot);
    EventCenter.Ins.on(EventCenter.kHideTaskDot, this, this.HideTaskDot);
    TaskManager.ReplaceTask();
    this.ShowTask();
    // What was done by leaving, for a ruin say, is paid at home.
    this.hud.taskDot.visible = this.hud.taskBox.visible && TaskManager.Ins.hasMainReward;
  }

  ShowTask() {
    const { taskBox, taskImg, taskLabel } = this.hud;
    const hasTasks = LevelScene.Ins?.mType === SceneType.SpaceArea && GameData.guideStep >= GuideStep.SeePattern;
    const task = hasTasks ? TaskManager.Ins.GetShowTaskList().at(0) : undefined;
    taskBox.visible = task !== undefined;
    if (!task) return;
    taskImg.skin = task.Icon;
    const done = TaskManager.Ins.GetTaskProgress(task.Id)?.CompleteNum ?? 0;
    taskLabel.text = `${task.Name}(${progressText(done, task.TargetNum)})`;
  }

  private ShowTaskDot() {
    this.hud.taskDot.visible = true;
  }

  private HideTaskDot() {
    this.hud.taskDot.visible = false;
  }
}
