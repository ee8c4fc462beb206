import { BuildConfig } from '../base/BuildConfig';
import { SavedFields } from '../core/SavedFields';
import { CreateSaveFields } from './CreateSaveFields';

/** The save of create mode. It stays on this device, and begins anew with another version. */
export class CreateStorage {
  private static fields: SavedFields | undefined;

  static Save() {
    CreateStorage.Load().Save();
  }

  /** The first use of the store fills its fields. */
  static Load(): SavedFields {
    if (!CreateStorage.fields) {
      CreateStorage.fields = new SavedFields({
        Key: `GameSaveL_${BuildConfig.kShootName}`,
        Version: BuildConfig.VersionL,
        StroageSetting: CreateSaveFields(),
      });
      CreateStorage.fields.Load((version) => version === BuildConfig.VersionL);
    }
    return CreateStorage.fields;
  }
}
