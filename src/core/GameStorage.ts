import { BuildConfig } from '../base/BuildConfig';
import { MainSaveFields } from '../game/tables/MainSaveFields';
import { HttpApi } from '../online/HttpApi';
import { GetSDK } from '../platform/GetSDK';
import { CollectionManager } from '../progression/CollectionManager';
import type { BuildingInfo } from '../station/BuildingInfo';
import { checkBuildings } from '../station/checkBuildings';
import { HomeBuildingSave } from '../station/HomeBuildingSave';
import { parseRecord } from './check';
import { GameData } from './GameData';
import { PackageManager } from './PackageManager';
import { PlayerAttribute } from './PlayerAttribute';
import { SavedFields } from './SavedFields';

/** The main save: everything the player owns outside create mode. */
export class GameStorage {
  /** Counts the saves, and so decides between this device's save and the server's copy. */
  declare static StorageVersion: number;

  /** Until the server's copy was seen, an upload could overwrite a full save with a fresh one. */
  static ServerCopySeen = false;
  private static fields: SavedFields | undefined;

  private static get Fields(): SavedFields {
    GameStorage.fields ??= new SavedFields({
      Key: `GameSave_${BuildConfig.kShootName}`,
      Version: BuildConfig.Version,
      StroageSetting: MainSaveFields(),
      Counter: 'StorageVersion',
    });
    return GameStorage.fields;
  }

  static Save(upload = false) {
    const save = GameStorage.Fields.Save();
    const isOurs = !SavedFields.Local.isTaken;
    if (upload && isOurs && GameStorage.ServerCopySeen && BuildConfig.OpenSaveSerData && PlayerAttribute.Level >= 3) {
      HttpApi.Save(save);
    }
  }

  static Load() {
    if (GameStorage.Fields.Load((version) => version >= BuildConfig.Version)) {
      HomeBuildingSave.TakeUpChanges();
      GameStorage.CheckIf();
      GameStorage.Save();
    }
    GameStorage.ShowPlayer();
  }

  /** Others see the player as the save has him. */
  private static ShowPlayer() {
    const sdk = GetSDK();
    if (!sdk) return;
    sdk.Level = PlayerAttribute.Level;
    sdk.sex = GameData.SelectPlayerId === -1 ? -1 : GameData.SkinNowId;
  }

  /** Whether a copy holds a save that this device's doesn't outdate. */
  static IsNewer(text: string): boolean {
    const { StorageVersion = Infinity, ...fields } = parseRecord(text) ?? {};
    return Object.keys(fields).length > 0 && !(GameStorage.StorageVersion > Number(StorageVersion));
  }

  /**
   * Takes the server's copy, and the station that belongs to it, unless this device's save is newer.
   * "{}" says that the server has none.
   */
  static LoadOtherData(text: string, buildings: BuildingInfo[] = []): boolean {
    const copy = parseRecord(text);
    if (!copy) {
      console.warn('The server copy of the save is unreadable');
      return false;
    }
    GameStorage.ServerCopySeen = true;
    if (GameStorage.StorageVersion > Number(copy.StorageVersion ?? Infinity)) return false;
    // First: if the run ends in between, the next one takes both again.
    GameStorage.LoadBuildingSystem(buildings);
    GameStorage.Fields.Take(copy, 'BuildingSave');
    GameStorage.CheckIf();
    GameStorage.Save();
    GameStorage.ShowPlayer();
    return true;
  }

  /** Puts right what a save of an earlier build, or of another device, holds. */
  private static CheckIf() {
    HomeBuildingSave.KeepIdsFree();
    PackageManager.contrastPackage();
    PackageManager.contrastMail();
    GameData.MigrateSave();
    CollectionManager.CollectionRefresh();
    PackageManager.ItemOldExchange();
  }

  static LoadBuildingSystem(list: unknown) {
    const buildings = checkBuildings(list);
    if (buildings.length === 0) return;
    HomeBuildingSave.BuildingSave = buildings;
    HomeBuildingSave.KeepIdsFree();
    GameStorage.Save();
  }
}
