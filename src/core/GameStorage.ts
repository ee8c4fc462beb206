import { BuildConfig } from '../base/BuildConfig';
import { check, parseRecord } from '../base/check';
import { accountKey } from '../platform/accountKey';
import { GetSDK } from '../platform/GetSDK';
import type { BuildingInfo } from '../station/BuildingInfo';
import { SavedFields, type SaveFieldSetting, type SaveRecord } from './SavedFields';

/** What only the whole game knows of its save. `startGame` hands it over. */
export interface SaveContents {
  /** In the order of the stored text. */
  fields(): readonly SaveFieldSetting[];
  /** Adds what was stored beside a text that takes long to write. */
  complete(): void;
  /** Puts right what a save of an earlier build, or of another device, holds. */
  repair(): void;
  /** Others see the player as the save has him. */
  showPlayer(): void;
  /** Takes a station from the server, unless there is none. */
  takeStation(buildings: BuildingInfo[]): void;
  /** Sends the save to the server. */
  upload(save: SaveRecord): void;
}

/** The main save: everything the player owns outside create mode. */
export class GameStorage {
  /** Counts the saves, and so decides between this device's save and the server's copy. */
  declare static StorageVersion: number;

  /**
   * Only play is counted: a game that lay open for a night must not seem to be the one that was played more. A save that
   * was just taken up counts at once, or what is earned next could lose against an older one.
   */
  static isPlayed = true;
  static Contents: SaveContents | undefined;
  /** Until the server's copy was seen, an upload could overwrite a full save with a fresh one. */
  static ServerCopySeen = false;
  private static fields: SavedFields | undefined;

  private static get contents(): SaveContents {
    if (!GameStorage.Contents) throw new Error('Nobody said what is saved: tests begin with tests/save');
    return GameStorage.Contents;
  }

  /** Each account on this device has a save of its own. */
  private static get key(): string {
    return accountKey(SavedFields.Local, GetSDK().account, `GameSave_${BuildConfig.kShootName}`);
  }

  /** The save at hand was played with the account that is signed in now, or with none. */
  static get isOwn(): boolean {
    return GameStorage.fields?.setup.Key === GameStorage.key;
  }

  private static get Fields(): SavedFields {
    GameStorage.fields ??= new SavedFields({
      Key: GameStorage.key,
      Version: BuildConfig.Version,
      StroageSetting: GameStorage.contents.fields(),
      onSave: () => {
        if (GameStorage.isPlayed) GameStorage.StorageVersion++;
      },
    });
    return GameStorage.fields;
  }

  /** Takes the player's save off the device. */
  static Remove() {
    GameStorage.Fields.Remove();
  }

  static Save(upload = false) {
    const save = GameStorage.Fields.Save();
    const isOurs = !SavedFields.Local.isTaken;
    if (upload && isOurs && GameStorage.ServerCopySeen && BuildConfig.OpenSaveSerData) {
      GameStorage.contents.upload(save);
    }
  }

  /** Takes up what the device has stored of the player. */
  static Load() {
    if (!GameStorage.isOwn) {
      GameStorage.fields?.Save();
      GameStorage.fields = undefined;
    }
    GameStorage.isPlayed = true;
    if (GameStorage.Fields.Load((version) => version >= BuildConfig.Version)) GameStorage.contents.complete();
    GameStorage.contents.repair();
    GameStorage.Save();
    GameStorage.contents.showPlayer();
  }

  /** Whether a copy holds a save that was written at least so often. */
  static IsNewer(text: string, writes = GameStorage.StorageVersion): boolean {
    const { StorageVersion, ...fields } = parseRecord(text) ?? {};
    return Object.keys(fields).length > 0 && GameStorage.writesOf(StorageVersion) >= writes;
  }

  /** A copy without a number counts as the newer one. */
  private static readonly writesOf = check.or(check.number, Infinity);

  /**
   * Takes the server's copy, and the station that belongs to it, unless that was written less often than this device's
   * save. "{}" says that the server has none.
   */
  static LoadOtherData(text: string, buildings: BuildingInfo[] = [], writes = GameStorage.StorageVersion): boolean {
    const copy = parseRecord(text);
    if (!copy) {
      console.warn('The server copy of the save is unreadable');
      return false;
    }
    GameStorage.ServerCopySeen = true;
    if (GameStorage.writesOf(copy.StorageVersion) < writes) return false;
    GameStorage.isPlayed = true;
    GameStorage.contents.takeStation(buildings);
    GameStorage.Fields.Take(copy, 'BuildingSave');
    GameStorage.contents.repair();
    GameStorage.Save();
    GameStorage.contents.showPlayer();
    return true;
  }
}
