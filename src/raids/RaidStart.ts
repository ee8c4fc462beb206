import { checkBuildings } from '../core/checkBuildings';
import { GameRoot } from '../core/GameRoot';
import { GameStorage } from '../core/GameStorage';
import { LevelScene } from '../core/LevelScene';
import { WaitingRing } from '../core/WaitingRing';
import { GetSDK } from '../platform/GetSDK';
import { HttpApi } from '../server/HttpApi';
import { PVPApi, parseDamage } from '../server/PVPApi';
import { BuildingConfig } from '../station/BuildingConfig';
import { PVPChallengeData } from './PVPChallengeData';

/** What points are worth, by the place of the opponent's card. */
const RATIOS = [1.5, 1, 0.7];

type Plan = Pick<typeof PVPChallengeData, 'ChallengeFriendId' | 'ChallengePKId' | 'ChallengeScodeRadio'>;

/** The way into another player's base. */
export class RaidStart {
  /** Against one of the opponents on offer. */
  static Challenge(uid: string, card: number) {
    PVPChallengeData.Players = null;
    const plan = { ChallengeFriendId: uid, ChallengePKId: null, ChallengeScodeRadio: RATIOS[card] ?? 1 };
    RaidStart.enter(plan, '该玩家数据有误,无法挑战');
  }

  /** Against somebody who has raided the player. */
  static Revenge(pkid: number, raider: string) {
    const plan = { ChallengeFriendId: raider, ChallengePKId: pkid, ChallengeScodeRadio: 1 };
    RaidStart.enter(plan, '该玩家数据有误,无法复仇');
  }

  /** The try is spent there: a base that never comes costs none. Who has gone elsewhere meanwhile, to another raid maybe, stays there. */
  private static enter(plan: Plan, refusal: string) {
    const station = LevelScene.Ins;
    const { ChallengeFriendId } = plan;
    const ring = new WaitingRing();
    HttpApi.GetBuildingSystem(ChallengeFriendId, (list) => {
      const buildings = checkBuildings(list).filter(({ ConfigID }) => BuildingConfig.GetBuildingConfigWithID(ConfigID));
      const isGone = LevelScene.Ins !== station;
      if (isGone || buildings.length === 0) {
        ring.destroy();
        if (!isGone) GetSDK().ShowTips(refusal);
        return;
      }
      PVPApi.GetBuildDamage(ChallengeFriendId, (text) => {
        ring.destroy();
        if (LevelScene.Ins !== station) return;
        Object.assign(PVPChallengeData, plan);
        // Whoever is raided finds the raider's base as it is now.
        GameStorage.Save(true);
        GameRoot.Ins.onEnterChallengeScene(buildings, parseDamage(text)?.Build, PVPChallengeData.SpendTry);
      });
    });
  }
}
