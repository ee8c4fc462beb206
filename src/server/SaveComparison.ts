import { parseRecord } from '../base/check';
import { checkBuildings } from '../core/checkBuildings';
import { GameStorage } from '../core/GameStorage';
import type { BuildingInfo } from '../station/BuildingInfo';
import { LoadBuildingSystem } from './BuildingList';

/** Asks for a text that the server keeps of the player; nothing comes when it can't tell. */
export type AskForText = (action: 'get_other_data' | 'get_build_data', done: (text?: string) => void) => void;

/**
 * Which save goes on: the one at hand, the server's copy, or whichever it will be when the player is home again. Unknown
 * when the server can't tell.
 */
export type SaveChoice = 'own' | 'copy' | 'later' | 'unknown';

const stationIn = (list: unknown) => checkBuildings(LoadBuildingSystem(list));

/**
 * Compares the save at hand with the server's copy, which another device may have written: the one that was written more
 * often goes on. Until that is known `GameStorage` sends nothing that could overwrite the other.
 */
export class SaveComparison {
  /** Lets another save take the place of the one at hand. A running game has to begin anew, and answers whether it could. */
  static replace = (take: () => void): boolean => {
    take();
    return true;
  };

  /** `least` says how often the copy must have been written to go on. */
  static start(ask: AskForText, done: (choice: SaveChoice) => void, least?: number) {
    GameStorage.ServerCopySeen = false;
    const wasOwn = GameStorage.isOwn;
    if (!SaveComparison.takeOwn()) {
      done('later');
      return;
    }
    const writes = (wasOwn ? least : undefined) ?? GameStorage.StorageVersion;
    ask('get_other_data', (copy) => {
      // A question that failed doesn't say that there is no copy.
      if (copy === undefined) done('unknown');
      else if (GameStorage.IsNewer(copy, writes)) {
        SaveComparison.findStation(copy, ask, (station) => {
          // Without its station a save is worth nothing: this device would soon send the first few blocks in its place.
          if (station.length === 0) done('unknown');
          else done(SaveComparison.replace(() => GameStorage.LoadOtherData(copy, station, writes)) ? 'copy' : 'later');
        });
      } else {
        GameStorage.ServerCopySeen = true;
        done('own');
      }
    });
  }

  /** Who signs in with another account than the save at hand was played with gets that account's own. */
  static takeOwn(): boolean {
    return GameStorage.isOwn || SaveComparison.replace(() => GameStorage.Load());
  }

  private static findStation(copy: string, ask: AskForText, done: (station: BuildingInfo[]) => void) {
    const station = stationIn(parseRecord(copy)?.BuildingSave);
    if (station.length > 0) done(station);
    // Earlier versions of the game sent it apart from the save.
    else ask('get_build_data', (list) => done(stationIn(list)));
  }
}
