import { DeviceClock } from '../base/DeviceClock';
import { GameData } from '../core/GameData';
import { BuildingConfig } from './BuildingConfig';
import type { BuildingConfigInfo } from './tables/BuildingsCfgList';

/** Some buildings must be researched before they can be made: one at a time, also while the game is closed. */
export class BuildResearch {
  static isUnderWay(id: number): boolean {
    return GameData.BuildUnlockId === id;
  }

  /** Begins a research; answers false while another one is under way. */
  static begin({ Id, UnlockTime }: BuildingConfigInfo): boolean {
    if (GameData.BuildUnlockId !== null) return false;
    GameData.BuildUnlockId = Id;
    GameData.BuildUnlockTime = Date.now() + UnlockTime * 1000;
    return true;
  }

  static get secondsLeft(): number {
    const { UnlockTime = 0 } = BuildingConfig.GetBuildingConfigWithID(GameData.BuildUnlockId ?? -1) ?? {};
    return DeviceClock.left(GameData, 'BuildUnlockTime', UnlockTime * 1000) / 1000;
  }

  /** Ends the research under way at once; answers what it was of, or null. */
  static complete(): number | null {
    const { BuildUnlockId } = GameData;
    if (BuildUnlockId === null) return null;
    if (!GameData.GetBuildUnlock(BuildUnlockId)) GameData.AddBuildUnlock(BuildUnlockId);
    GameData.BuildUnlockId = null;
    GameData.BuildUnlockTime = null;
    return BuildUnlockId;
  }

  /** Ends the research under way if its time is over; answers the same. */
  static completeIfOver(): number | null {
    return GameData.BuildUnlockId !== null && BuildResearch.secondsLeft === 0 ? BuildResearch.complete() : null;
  }
}
