import { EventCenter } from '../../base/EventCenter';
import { GameData } from '../../core/GameData';
import { GameRoot } from '../../core/GameRoot';
import type { ItemData } from '../../core/ItemData';
import { ItemId } from '../../core/tables/ItemId';
import { FristTranscript, type TranscriptInfo, TranscriptInfoTable } from '../../world/tables/TranscriptInfoTable';
import { ActivityConfig } from '../festival/ActivityConfig';
import { ActivityData } from '../festival/ActivityData';
import { ProbeState } from './ProbeState';
import { HOME_SKY, type SpaceAreaInfo, SpaceAreaTable } from './tables/SpaceAreaTable';

export interface SpaceAreaState {
  Id: number;
  SpaceProbeState: ProbeState;
}

/** The area of the first visit's ruin. */
const FIRST_RUIN_AREA = 9002;

/** What a new player knows. */
const EXPLORED = [9001, 9002];

/** What lies behind an explored area can be explored. */
function openNext(states: SpaceAreaState[]): SpaceAreaState[] {
  const { Lock, Unlock, ProbeComplete } = ProbeState;
  for (const [place, state] of states.entries()) {
    const isNext = states[place - 1]?.SpaceProbeState === ProbeComplete;
    if (isNext && state.SpaceProbeState === Lock) state.SpaceProbeState = Unlock;
  }
  return states;
}

/** A new player's star map. */
export function DefaultSpaceArea(): SpaceAreaState[] {
  const { Lock, ProbeComplete } = ProbeState;
  return openNext(
    SpaceAreaTable.map(({ Id }) => ({ Id, SpaceProbeState: EXPLORED.includes(Id) ? ProbeComplete : Lock })),
  );
}

/** The areas of space: what they hold, which were explored, which were reached. */
export class SpaceAreaData {
  declare static SpaceAreaStateList: SpaceAreaState[];
  /** When the running probe was sent, ms since the epoch; 0 when none is out. */
  declare static CurProbeAreaStartTime: number;
  /** In the order of arrival. */
  declare static RocketArriveProbeAreaList: number[];

  static readonly SpaceAreaTable = SpaceAreaTable;
  static readonly FristTranscript = FristTranscript;
  /** ms for a look at a new area before anything covers it. */
  static readonly FirstLook = 2000;
  /** ms after which the window with its name is open. */
  static readonly NameTold = SpaceAreaData.FirstLook + 100;
  /** Price of entering a ruin. */
  static readonly kIntoTranscriptExpend: ItemData = { Id: ItemId.RocketPack, Num: 1 };

  static GetSpaceAreaFromId(id: number): SpaceAreaInfo | null {
    return SpaceAreaTable.find((area) => area.Id === id) ?? missing('No such space area', id);
  }

  /** Above the player's station. */
  static get SkyNow(): string {
    return SpaceAreaData.GetSpaceAreaFromId(GameData.CurSpaceAreaId)?.SkyCube ?? HOME_SKY;
  }

  static GetTranscript(id: number): TranscriptInfo | null {
    const ruins = SpaceAreaTable.flatMap((area) => area.TranscriptList);
    if (ActivityData.StartPartActivity) ruins.push(ActivityConfig.TranscriptActivity);
    return ruins.find((ruin) => ruin.Id === id) ?? missing('No such ruin', id);
  }

  /** The ruin that is played: also those that the star map doesn't show. */
  static get TranscriptNow(): TranscriptInfo | undefined {
    const ruins = [FristTranscript, ActivityConfig.TranscriptActivity, ...TranscriptInfoTable];
    return ruins.find((ruin) => ruin.Id === GameRoot.Ins.TranscriptId);
  }

  static GetSpaceAreaOfTranscript(id: number): SpaceAreaInfo | null {
    if (id === FristTranscript.Id) return SpaceAreaData.GetSpaceAreaFromId(FIRST_RUIN_AREA);
    const area = SpaceAreaTable.find(({ TranscriptList }) => TranscriptList.some((ruin) => ruin.Id === id));
    return area ?? missing('No area has the ruin', id);
  }

  static GetSpaceAreaState(id: number): ProbeState | null {
    return SpaceAreaData.SpaceAreaStateList.find((state) => state.Id === id)?.SpaceProbeState ?? null;
  }

  static ProbeSpaceArea(id: number) {
    const state = SpaceAreaData.SpaceAreaStateList.find((one) => one.Id === id);
    if (!state) return;
    state.SpaceProbeState = ProbeState.Probeing;
    SpaceAreaData.CurProbeAreaStartTime = Date.now();
  }

  /** Opens the area for flights and the next one for exploration. */
  static ProbeSpaceComplete(id: number) {
    const state = SpaceAreaData.SpaceAreaStateList.find((one) => one.Id === id);
    if (!state) return;
    state.SpaceProbeState = ProbeState.ProbeComplete;
    EventCenter.Ins.event(EventCenter.kGenLockArea, id);
    SpaceAreaData.CurProbeAreaStartTime = 0;
    openNext(SpaceAreaData.SpaceAreaStateList);
  }

  /** An area that came with a later build may lie behind an explored one. */
  static OpenNewAreas() {
    openNext(SpaceAreaData.SpaceAreaStateList);
  }

  static FireRocket(id: number) {
    if (!SpaceAreaData.GetSpaceArea(id)) SpaceAreaData.RocketArriveProbeAreaList.push(id);
  }

  static GetSpaceArea(id: number): boolean {
    return SpaceAreaData.RocketArriveProbeAreaList.includes(id);
  }
}

function missing(what: string, id: number): null {
  console.error(what, id);
  return null;
}
