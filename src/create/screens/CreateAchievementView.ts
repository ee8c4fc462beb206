import { GameData } from '../../core/GameData';
import { ItemData } from '../../core/ItemData';
import { Screens } from '../../core/Screens';
import { ItemId } from '../../core/tables/ItemId';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { CreateAchievementConfig } from '../CreateAchievementConfig';
import { CreateState } from '../CreateState';
import type { CreateAchievementInfo } from '../tables/CreateAchievementTable';
import { CreateAchievementUI } from '../ui/CreateAchievementUI';

/** Gold for building much, and for visits. */
export class CreateAchievementView extends CreateAchievementUI {
  private rows = CreateAchievementConfig.GetTable();

  constructor() {
    super();
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    this.achievementList.renderHandler = (cell, index) => this.drawRow(cell, this.rows[index]);
    this.achievementList.array = this.rows;
    GetSDK().ShowBannerAd();
  }

  private drawRow({ parts }: (typeof this.achievementList.cells)[number], row: CreateAchievementInfo) {
    const { Id, Action, Num, Gold, Name, Des } = row;
    const isDue = CreateAchievementConfig.isDue(row);
    const { getImg } = parts;
    parts.nameLabel.text = `${Name}(${Math.min(CreateState.GetAchievementNum(Action), Num)}/${Num})`;
    parts.desLabel.text = Des;
    parts.rewardLabel.text = `奖励: 金币*${Gold}`;
    getImg.label = isDue ? '领取' : CreateState.AchievementIsFinish(Id) ? '已领取' : '未完成';
    getImg.disabled = !isDue;
    getImg.events.offAllCaller(this);
    if (isDue) getImg.events.on('click', this, () => this.claim(row));
  }

  private claim(row: CreateAchievementInfo) {
    if (!CreateAchievementConfig.isDue(row)) return;
    CreateState.AddAchievement(row.Id);
    GameData.AddGold(row.Gold);
    this.rows = CreateAchievementConfig.GetTable();
    this.achievementList.array = this.rows;
    Screens.Open('GetRewardsView', [new ItemData(ItemId.Gold, row.Gold)]);
  }

  onLeave() {
    Screens.Close(this);
  }
}
