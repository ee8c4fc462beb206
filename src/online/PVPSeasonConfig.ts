export class PVPSeasonConfig {
  /** Points for each unit of prosperity that a destroyed building had. */
  static readonly ChallengeRatio = 5;

  /** Whether a season runs. The first one is still to come. */
  static get StartPVP(): boolean {
    return false;
  }
}
