import { BuildConfig } from '../../base/BuildConfig';
import { Screens } from '../../core/Screens';
import { FriendModel } from '../../friends/FriendModel';
import { GetSDK } from '../../platform/GetSDK';
import { HttpApi } from '../../server/HttpApi';
import { ownId } from '../../server/ServerCall';
import type { RankRowInfo } from '../../server/ServerRecords';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import { showSelf } from '../../windows/showSelf';
import type { RankType } from '../RankType';
import { RankingUI } from '../ui/RankingUI';

interface Ranking {
  type: RankType;
  /** What the values are. */
  label: string;
  /** How to rise. */
  advice: string;
}

/** The best players at something, and the player's own card. */
export abstract class RankingBoard extends RankingUI {
  private rows: RankRowInfo[] = [];

  constructor(
    private readonly ranking: Ranking,
    own: number,
  ) {
    super();
    bindButtons(this, [[this.backBtn, () => this.onLeave()]]);
    this.rankList.renderHandler = (cell, index) => this.drawRow(cell, index);
    this.showOwnCard();
    this.refresh(own);
    GetSDK().ShowBannerAd(BuildConfig.ShowBanner);
  }

  private showOwnCard() {
    showSelf(this);
    this.idLabel.text = `ID:${FriendModel.AbbreviationId(ownId())}`;
    this.desLabel.text = `排行榜说明:\n${this.ranking.advice}`;
  }

  /** Asks for the ranking, and shows the player's own number. */
  protected refresh(own: number) {
    if (this.destroyed) return;
    this.prosperityLabel.text = `${this.ranking.label}:${own}`;
    HttpApi.GetRank(this.ranking.type, (list) => {
      if (this.destroyed) return;
      this.emptyBox.visible = !list?.data.length;
      if (!list) return;
      this.rows = list.data;
      this.rankList.array = this.rows;
      if (list.self_rank > 0) this.rankLabel.text = `排名:${list.self_rank}`;
    });
  }

  private drawRow({ parts }: (typeof this.rankList.cells)[number], index: number) {
    const { uid, name, value, headurl, level } = this.rows[index];
    showPlayer(parts, uid, name, headurl, level);
    parts.prosperityLabel.text = `${this.ranking.label}:${value}`;
    parts.rankLabel.text = `排名:${index + 1}`;
  }

  onLeave() {
    Screens.Close(this);
  }
}
