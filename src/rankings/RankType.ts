/** The server's rankings. */
export enum RankType {
  Prosperity = 1,
  PVPScore = 2,
  CreateVisit = 3,
}
