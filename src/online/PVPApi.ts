/** What a raid did to a player's base. */
export interface BuildDamageInfo {
  Hit: boolean;
  /** `OnlyId` of each building and 1 when it was damaged. */
  Build: [onlyId: number, damaged: number][];
  /** The raider's nickname. */
  Name: string;
}

/** The server's records of raids. This build plays without a server, so there are none. */
export class PVPApi {
  static GetBuildDamage(_playerId: string, callback: (text: string | null) => void) {
    callback(null);
  }

  static UpdateBuildDamageData(_playerId: string, _info: BuildDamageInfo) {}

  /** Takes the mark off one of the player's own buildings. */
  static RepairBuildDamage(_onlyId: number) {}
}
