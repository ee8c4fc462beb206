import { GameData } from '../../core/GameData';
import { HttpApi } from '../../server/HttpApi';
import { HomeBuildingSave } from '../../station/HomeBuildingSave';
import { RankType } from '../RankType';
import { RankingBoard } from './RankingBoard';

/** The most prosperous stations. */
export class RankingView extends RankingBoard {
  constructor() {
    GameData.Prosperity = HomeBuildingSave.getProsperity();
    HttpApi.UpdateRank(RankType.Prosperity, GameData.Prosperity, GameData.FarId);
    const advice = '在基地建造建筑、升级建筑都能增加繁荣度！';
    super({ type: RankType.Prosperity, label: '繁荣度', advice }, GameData.Prosperity);
  }
}
