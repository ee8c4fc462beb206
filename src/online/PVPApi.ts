import { ownId, pass, ServerCall } from './ServerCall';
import { answers, type OpponentInfo, type PKRowInfo } from './ServerRecords';

/** What a raid did to a player's base. */
export interface BuildDamageInfo {
  Hit: boolean;
  /** `OnlyId` of each building and 1 when it was damaged. */
  Build: [onlyId: number, damaged: number][];
  /** The raider's nickname. */
  Name: string;
}

/** A raid. */
export interface PKResultInfo {
  AttackerId: string;
  VictimId: string;
  /** The victim's losses by the id of the building. */
  Builds: [configId: number, count: number][];
  /** The grade, 1 to 5. */
  ChallengeNo: number;
  ChallengeScore: number;
  ChallengeSpoils: [itemId: number, count: number][];
  /** The victim has taken revenge. */
  Operation: boolean;
}

/** Null when the text is no such record. */
export function parseDamage(text: string | null): BuildDamageInfo | null {
  try {
    const record: BuildDamageInfo | null = JSON.parse(text ?? '');
    return record && Array.isArray(record.Build) ? record : null;
  } catch {
    return null;
  }
}

/** The server's records of raids. */
export class PVPApi {
  /** The player's buildings whose marks are yet to go. */
  private static readonly repaired = new Set<number>();

  static GetBuildDamage(snsid: string, callback: (text: string | null) => void) {
    const call = new ServerCall('data-service', 'get_hurt_data', { snsid }, ownId());
    call.get(pass(callback, answers.damage, null));
  }

  static UpdateBuildDamageData(snsid: string, info: BuildDamageInfo, done?: () => void) {
    new ServerCall('sns-service', 'update_hurt_data', { snsid, hurt: JSON.stringify(info) }, ownId()).post(done);
  }

  /** Takes the mark off one of the player's own buildings. Each upload waits for the last: they overwrite each other. */
  static RepairBuildDamage(onlyId: number) {
    const isUploading = PVPApi.repaired.size > 0;
    PVPApi.repaired.add(onlyId);
    if (!isUploading) PVPApi.clearMarks();
  }

  private static clearMarks() {
    const { repaired } = PVPApi;
    PVPApi.GetBuildDamage(ownId(), (text) => {
      const record = parseDamage(text);
      const ids = [...repaired];
      const end = () => {
        for (const id of ids) repaired.delete(id);
        if (repaired.size > 0) PVPApi.clearMarks();
      };
      const marked = record?.Build.filter(([id, damaged]) => damaged === 1 && repaired.has(id)) ?? [];
      for (const building of marked) building[1] = 0;
      if (record && marked.length > 0) PVPApi.UpdateBuildDamageData(ownId(), record, end);
      else end();
    });
  }

  /** The raids by and on the player. */
  static GetPKData(callback: (raids: PKRowInfo[] | null) => void) {
    const call = new ServerCall('data-service', 'get_pk_record', { snsid: ownId() }, ownId());
    call.get(pass(callback, answers.raids, null));
  }

  static GetPlayerFive(callback: (opponents: OpponentInfo[] | null) => void) {
    const call = new ServerCall('rank-service', 'get_pk_user', { snsid: ownId() }, ownId());
    call.get(pass(callback, answers.opponents, null));
  }

  static SavePKData(friendid: string, info: PKResultInfo) {
    const args = { snsid: ownId(), friendid, result: JSON.stringify(info) };
    new ServerCall('sns-service', 'record_pk_data', args, ownId()).post();
  }

  static UpdatePKData(friendid: string, pkid: number, info: PKResultInfo) {
    const args = { snsid: ownId(), pkid, friendid, result: JSON.stringify(info) };
    new ServerCall('sns-service', 'update_pk_data', args, ownId()).post();
  }
}
