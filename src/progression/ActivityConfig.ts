import { TranscriptActivity } from './tables/TranscriptActivity';

/** What the spring festival brings. */
export class ActivityConfig {
  static readonly TranscriptActivity = TranscriptActivity;
  /** Its beast, the only one that traps stun. */
  static readonly ActivityEnemyId = 101;
}
