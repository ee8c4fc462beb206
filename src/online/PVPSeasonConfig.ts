export class PVPSeasonConfig {
  /** Points for each unit of prosperity that a destroyed building had. */
  static readonly ChallengeRatio = 5;
}
