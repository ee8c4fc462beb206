import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import type { ItemData } from '../../core/ItemData';
import { Screens } from '../../core/Screens';
import { timer } from '../../engine';
import { FriendModel } from '../../friends/FriendModel';
import { RankType } from '../../rankings/RankType';
import { HttpApi } from '../../server/HttpApi';
import { ownId } from '../../server/ServerCall';
import type { RankListInfo, RankRowInfo } from '../../server/ServerRecords';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import { showSelf } from '../../windows/showSelf';
import { showThings } from '../../windows/showThings';
import { PVPChallengeData } from '../PVPChallengeData';
import { PVPSeasonConfig } from '../PVPSeasonConfig';
import { SeasonScore } from '../SeasonScore';
import { RiftPVPUI } from '../ui/RiftPVPUI';
import { closeWithSeason } from './closeWithSeason';

const CLOCK = 200;

/** Before a raid: the season's best raiders, the player's own place, and the tries left today. */
export class RiftPVPView extends RiftPVPUI {
  constructor() {
    super();
    this.showTries();
    EventCenter.Ins.on(EventCenter.kNewDay, this, this.showTries);
    bindButtons(this, [
      [this.backBtn, () => this.onLeave()],
      [this.explainBtn, () => Screens.Open('ExplainPVPView')],
      [this.reportBtn, () => Screens.Open('ReportPVPView')],
      [this.challengeBtn, () => this.choose()],
    ]);
    showSelf(this);
    this.idLabel.text = `ID:${FriendModel.AbbreviationId(ownId())}`;
    this.showReward([]);
    this.showTime();
    timer.every(CLOCK, this, this.showTime);
    closeWithSeason(this);
    HttpApi.GetRank(RankType.PVPScore, (ranking) => {
      if (this.destroyed) return;
      this.emptyBox.visible = !ranking?.data.length;
      if (ranking) this.showRanking(ranking);
    });
  }

  private showTries() {
    const { PKNum, PKNum_Fixed } = PVPChallengeData;
    this.numLabel.text = `剩余次数 ${PKNum}/${PKNum_Fixed}`;
    this.challengeBtn.gray = PKNum <= 0;
  }

  private showTime() {
    const left = Math.max(PVPSeasonConfig.EndTime - Date.now(), 0);
    this.timeLabel.text = `距离排行榜结算还有 ${MathUtil.changeTimeStr(left / 1000)}`;
  }

  private showRanking(ranking: RankListInfo) {
    const { data, self_rank } = ranking;
    this.rankList.renderHandler = (cell, index) => this.drawRow(cell, data[index], index + 1);
    this.rankList.array = data;
    if (self_rank > 0) this.rankLabel.text = `排名:${self_rank}`;
    this.showReward(PVPSeasonConfig.GetPVPReward(self_rank));
    const score = SeasonScore.ownIn(ranking);
    if (score !== undefined) SeasonScore.Take(score);
    else if (self_rank === 0) return;
    this.scoreLabel.text = String(PVPChallengeData.ScoreNow);
  }

  private showReward(reward: readonly ItemData[]) {
    this.rewardLabel.visible = reward.length > 0;
    showThings(this.rewardList, reward);
  }

  private drawRow({ parts }: (typeof this.rankList.cells)[number], player: RankRowInfo, place: number) {
    const { uid, name, value, headurl, level } = player;
    showPlayer(parts, uid, name, headurl, level);
    parts.scoreLabel.text = String(value);
    parts.rankLabel.text = `排名:${place}`;
  }

  private choose() {
    if (PVPChallengeData.PKNum <= 0) return;
    Screens.Open('ChallengePVPView');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
