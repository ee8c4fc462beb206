import { type Check, check } from '../base/check';
import { ItemConfig } from '../core/ItemConfig';
import type { ItemData } from '../core/ItemData';
import { PackageManager } from '../core/PackageManager';
import { timer } from '../engine';
import { checkRaid, type PKResultInfo, PVPApi, parseRaid } from '../server/PVPApi';
import { ownId, SECOND_LOOK } from '../server/ServerCall';
import type { PKRowInfo } from '../server/ServerRecords';

/** How many reports are kept; older ones are given up. */
const MOST = 10;

/** What the server should hear of a raid. */
export interface RaidReport {
  Raid: PKResultInfo;
  /** The raid that this one has avenged: then the server only marks that. */
  AvengedId: number | null;
  /** It may have arrived, though no answer came. */
  WasSent: boolean;
}

/** The player's raids that the server doesn't know yet, as far as anybody can tell. */
export class RaidReports {
  declare static UnsentRaids: RaidReport[];

  static readonly check: Check<RaidReport[]> = check.list(
    check.record<RaidReport>({
      Raid: checkRaid,
      AvengedId: check.orNull(check.whole()),
      WasSent: check.or(check.flag, false),
    }),
  );

  /** The report of the last raid, as long as the player still opens its chests. */
  private static open: RaidReport | undefined;
  private static readonly underWay = new Set<RaidReport>();

  static begin(Raid: PKResultInfo, AvengedId: number | null) {
    RaidReports.open = { Raid, AvengedId, WasSent: false };
    RaidReports.UnsentRaids = [...RaidReports.UnsentRaids, RaidReports.open].slice(-MOST);
  }

  static addSpoils(items: readonly ItemData[]) {
    const raid = RaidReports.open?.Raid;
    if (!raid) return;
    const spoils = PackageManager.ResetGiftArray([...ItemConfig.Exchange2(raid.ChallengeSpoils), ...items]);
    raid.ChallengeSpoils = ItemConfig.Exchange1(spoils);
    RaidReports.save();
  }

  /** The player goes home: nothing is added to the report any more, and it is sent. */
  static close() {
    RaidReports.open = undefined;
    RaidReports.send();
  }

  private static save() {
    RaidReports.UnsentRaids = [...RaidReports.UnsentRaids];
  }

  static send() {
    const due = RaidReports.UnsentRaids.filter(
      (report) =>
        report !== RaidReports.open && !RaidReports.underWay.has(report) && report.Raid.AttackerId === ownId(),
    );
    if (due.length === 0) return;
    for (const report of due) RaidReports.underWay.add(report);
    PVPApi.GetPKData((rows) => {
      for (const report of due) {
        const end = (isKnown: boolean) => {
          RaidReports.underWay.delete(report);
          if (isKnown) RaidReports.UnsentRaids = RaidReports.UnsentRaids.filter((one) => one !== report);
          else timer.after(SECOND_LOOK, RaidReports, RaidReports.send);
        };
        if (!rows) end(false);
        else if (report.AvengedId !== null) RaidReports.markAvenged(report.Raid.VictimId, report.AvengedId, rows, end);
        else RaidReports.tell(report, rows, end);
      }
    });
  }

  private static tell(report: RaidReport, rows: readonly PKRowInfo[], end: (isKnown: boolean) => void) {
    const { Raid, WasSent } = report;
    // Its victim may have taken revenge since.
    const text = (raid: PKResultInfo | undefined) => JSON.stringify({ ...raid, Operation: false });
    if (WasSent && rows.some(({ result }) => text(parseRaid(result)) === text(Raid))) {
      end(true);
      return;
    }
    report.WasSent = true;
    RaidReports.save();
    PVPApi.SavePKData(Raid.VictimId, Raid, end);
  }

  private static markAvenged(
    raider: string,
    pkid: number,
    rows: readonly PKRowInfo[],
    end: (isKnown: boolean) => void,
  ) {
    const raid = parseRaid(rows.find((row) => row.pkid === pkid)?.result ?? '');
    if (!raid || raid.Operation) end(true);
    else PVPApi.UpdatePKData(raider, pkid, { ...raid, Operation: true }, end);
  }
}
