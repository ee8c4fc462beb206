import { GuideStep } from '../base/GuideStep';
import { MathUtil } from '../base/MathUtil';
import { GameData } from '../core/GameData';
import { ItemConfig } from '../core/ItemConfig';
import { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { GetSDK } from '../platform/GetSDK';
import { SpaceAreaData } from '../progression/exploring/SpaceAreaData';
import { TaskManager } from '../progression/tasks/TaskManager';
import { bindButtons } from '../windows/bindButtons';
import { GameLevelView } from './GameLevelView';
import { GameTestUI } from './ui/GameTestUI';

const GOLD = 1_000_000;
const EXPERIENCE = 10_000;
/** The most pieces at once, since each of them takes the device some time. */
const MOST = 999_999;

/** Gives developers what players have to work for. */
export class GameTestView extends GameTestUI {
  constructor() {
    super();
    const { itemList } = this;
    itemList.renderHandler = ({ parts }, index) => {
      const { Name, Id } = ItemConfig.ItemTables[index];
      parts.nameLabel.text = Name;
      parts.idLabel.text = String(Id);
    };
    itemList.array = ItemConfig.ItemTables;
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.bingoBtn, () => this.giveItem()],
      [this.unlockBtn, () => this.unlockAreas()],
      [this.taskBtn, () => this.finishTask()],
      [this.enemyBtn, () => this.callRaiders()],
      [this.pvpBtn, () => this.giveWealth()],
    ]);
    this.guideBtn.events.on('click', this, this.endGuide);
  }

  private giveItem() {
    const { idLabel, numLabel } = this;
    if (!idLabel.text || !numLabel.text) {
      GetSDK().ShowTips(idLabel.text ? '物品数量没填！' : '物品Id没填！');
      return;
    }
    const count = Math.ceil(Number(numLabel.text)) || 1;
    this.give(new ItemData(Number(idLabel.text), MathUtil.Clamp(count, 1, MOST)));
  }

  private giveWealth() {
    GetSDK().ShowTips('已发放金币、经验');
    this.give(new ItemData(ItemId.Gold, GOLD), new ItemData(ItemId.Exp, EXPERIENCE));
  }

  private give(...items: ItemData[]) {
    PackageManager.AddItemOrMail('礼包奖励', items);
    this.onLeave();
  }

  private unlockAreas() {
    SpaceAreaData.RocketArriveProbeAreaList = SpaceAreaData.SpaceAreaTable.map(({ Id }) => Id);
    const hud = LevelScene.Ins?.mLevelUI;
    if (hud instanceof GameLevelView) hud.locationBtn.visible = true;
    GetSDK().ShowTips('已解锁所有空域');
    this.onLeave();
  }

  private callRaiders() {
    LevelScene.Ins?.Raids?.HelpEnemy();
    this.onLeave();
  }

  private endGuide() {
    GameData.guideStep = GuideStep.End;
    GetSDK().ShowTips('已结束新手引导');
    this.onLeave();
  }

  private finishTask() {
    const task = TaskManager.Ins.GetShowTaskList().at(0);
    const progress = task && TaskManager.Ins.GetTaskProgress(task.Id);
    if (progress) {
      progress.CompleteNum = task.TargetNum;
      GetSDK().ShowTips('已完成当前任务');
    }
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
