/** The player's standing in rift fights. */
export class PVPChallengeData {
  declare static receivePVPReward: boolean;
  declare static UnlockPVP: boolean;
  /** The season already settled. */
  declare static Season: number;
  declare static PKNum_Free: number;
  declare static PKNum_Ad: number;

  static ScoreNow = 0;
  /** A raid happened while the player was away, and who raided. */
  static IsHit = false;
  static HitName = '';

  /** What points are worth against the current opponent. */
  static ChallengeScodeRadio = 1;
  static ChallengeScore = 0;

  static AddChallengeScore(points: number) {
    PVPChallengeData.ChallengeScore += Math.round(points * PVPChallengeData.ChallengeScodeRadio);
  }
}
