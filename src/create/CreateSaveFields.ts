import { DeepCopy } from '../base/DeepCopy';
import { ItemSlotInfo } from '../core/ItemSlotInfo';
import { PackageManager } from '../core/PackageManager';
import { GSave, type SaveFieldSetting } from '../core/SavedFields';
import { DefaultCreateBuildingSave } from '../station/DefaultCreateBuildingSave';
import { CreateMapBuildingSave } from './CreateMapBuildingSave';
import { CreateState } from './CreateState';

/** Every saved field of create mode, in the order of the stored text. */
// biome-ignore format: a field a line
export const CreateSaveFields = (): SaveFieldSetting[] => [
  GSave(CreateState, 'GiftOutNum', 0),
  GSave(CreateState, 'GiftId', null),
  GSave(CreateState, 'GiftDisappearTime', 0),
  GSave(CreateState, 'CreateMapUnlock', [true, false, false]),
  GSave(CreateState, 'CreateMapAdNum', [0, 0, 0]),
  GSave(CreateState, 'CreateItemArray', () => ItemSlotInfo.emptyCells(8)),
  GSave(CreateState, 'CreatePackageItemArray', () => ItemSlotInfo.emptyCells(PackageManager.PackageNumNow)),
  GSave(CreateState, 'CreateAchievement', []),
  GSave(CreateState, 'CreateAchievementNum', [0, 0, 0, 0]),
  GSave(CreateState, 'UnlockItemPro', []),
  GSave(CreateState, 'UnlockItemList', []),
  GSave(CreateState, 'UnlcokBuildList', []),
  GSave(CreateMapBuildingSave, 'CreateBuildingSave', DefaultCreateBuildingSave, { Large: true }),
  GSave(CreateMapBuildingSave, 'CreateBuildSaveArray', () => [DeepCopy(CreateMapBuildingSave.CreateBuildingSave), DefaultCreateBuildingSave(), DefaultCreateBuildingSave()], { Large: true }),
];
