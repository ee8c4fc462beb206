import { PlayerAttribute } from '../core/PlayerAttribute';
import type { OpponentInfo } from './ServerRecords';

const DAY = 86_400_000;

/** The player's standing in rift fights, and the raid under way. */
export class PVPChallengeData {
  declare static receivePVPReward: boolean;
  declare static UnlockPVP: boolean;
  /** The season already settled. */
  declare static Season: number;
  declare static PKNum_Free: number;
  declare static PKNum_Ad: number;
  /** Health, satiety and breath before the raid, until the player has them back. */
  declare static BeforeState: [hp: number, satiety: number, breath: number] | null;

  static readonly PKNum_Fixed = 5;
  /** ms in which a raid can be avenged. */
  static readonly outTime = DAY;

  /** Who was offered last. */
  static Players: OpponentInfo[] | null = null;

  /** A raid happened while the player was away, and who raided. */
  static IsHit = false;
  static HitName: string | null = null;

  // The raid under way

  static ChallengeFriendId = '';
  /** The raid that this one avenges. */
  static ChallengePKId: number | null = null;
  /** What points are worth against this opponent. */
  static ChallengeScodeRadio = 1;
  static ChallengeScore = 0;
  /** The grade, 1 to 5. */
  static ChallengeNo = 1;
  /** When it ends. */
  static ChallengeTime = 0;
  /** Buildings other than blocks that the base had. */
  static FunBuildNum = 0;

  /** Nobody wakes up at home dead from a raid, however it was left. */
  static TakeBackState() {
    if (!PVPChallengeData.BeforeState) return;
    const [Hp, Satiety, Thirsty] = PVPChallengeData.BeforeState;
    Object.assign(PlayerAttribute, { Hp, Satiety, Thirsty });
    PVPChallengeData.BeforeState = null;
  }

  static get PKNum(): number {
    return PVPChallengeData.PKNum_Free + PVPChallengeData.PKNum_Ad;
  }

  static SpendTry() {
    if (PVPChallengeData.PKNum_Free > 0) PVPChallengeData.PKNum_Free--;
    else if (PVPChallengeData.PKNum_Ad > 0) PVPChallengeData.PKNum_Ad--;
  }

  static SetFunBuildNum(count: number) {
    PVPChallengeData.FunBuildNum = count;
  }

  static ResetChallengeScore() {
    PVPChallengeData.ChallengeScore = 0;
    PVPChallengeData.ChallengeNo = 1;
  }

  static AddChallengeScore(points: number) {
    const { ChallengeScodeRadio, ChallengeScore } = PVPChallengeData;
    if (Number.isNaN(points)) console.error('挑战积分有误=>', ChallengeScore);
    else PVPChallengeData.ChallengeScore += Math.round(points * ChallengeScodeRadio);
  }

  // The season's score

  /** As far as this device knows it. */
  static ScoreNow = 0;
  private static isScoreKnown = false;
  /** Points of raids that nobody knows yet what to add to. */
  private static waiting = 0;

  static SetScoreNow(score: number) {
    PVPChallengeData.ScoreNow = score + PVPChallengeData.waiting;
    PVPChallengeData.waiting = 0;
    PVPChallengeData.isScoreKnown = true;
  }

  /** False when the points have to wait until the server tells the score. */
  static AddScoreNow(points: number): boolean {
    if (PVPChallengeData.isScoreKnown) PVPChallengeData.ScoreNow += points;
    else PVPChallengeData.waiting += points;
    return PVPChallengeData.isScoreKnown;
  }
}
