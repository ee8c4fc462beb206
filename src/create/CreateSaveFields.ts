import { type Check, check } from '../base/check';
import { DeepCopy } from '../base/DeepCopy';
import { HotBarSize } from '../base/HotBarSize';
import { checkBase } from '../core/checkBuildings';
import { ItemSlotInfo } from '../core/ItemSlotInfo';
import { PackageManager } from '../core/PackageManager';
import { GSave, type SaveFieldSetting } from '../core/SavedFields';
import type { BuildingInfo } from '../station/BuildingInfo';
import { DefaultCreateBuildingSave } from '../station/DefaultCreateBuildingSave';
import { CreateMapBuildingSave } from './CreateMapBuildingSave';
import { CreateState } from './CreateState';

const ids = check.list(check.whole());
const maps: Check<BuildingInfo[][]> = (lists) =>
  Array.isArray(lists) ? [0, 1, 2].map((slot) => checkBase(lists[slot]) ?? DefaultCreateBuildingSave()) : undefined;
const cells =
  (count: number): Check<ItemSlotInfo[]> =>
  (stored) => {
    const sound = ItemSlotInfo.checkCreateCells(stored);
    return sound && ItemSlotInfo.fillUp(sound, count);
  };

/** Every saved field of create mode, in the order of the stored text. */
// biome-ignore format: a field a line
export const CreateSaveFields = (): SaveFieldSetting[] => [
  GSave(CreateState, 'GiftOutNum', 0),
  GSave(CreateState, 'GiftId', null, { Check: check.whole() }),
  GSave(CreateState, 'GiftDisappearTime', 0),
  GSave(CreateState, 'CreateMapUnlock', [true, false, false]),
  GSave(CreateState, 'CreateMapAdNum', [0, 0, 0]),
  GSave(CreateState, 'CreateItemArray', () => ItemSlotInfo.emptyCells(HotBarSize), { Check: cells(HotBarSize) }),
  GSave(CreateState, 'CreatePackageItemArray', () => ItemSlotInfo.emptyCells(PackageManager.PackageNumNow), { Check: cells(PackageManager.PackageNumInit) }),
  GSave(CreateState, 'CreateAchievement', [], { Check: ids }),
  GSave(CreateState, 'CreateAchievementNum', [0, 0, 0, 0]),
  GSave(CreateState, 'UnlockItemPro', [], { Check: check.list(check.record({ Id: check.whole(), Num: check.or(check.number, 0) })) }),
  GSave(CreateState, 'UnlockItemList', [], { Check: ids }),
  GSave(CreateState, 'UnlcokBuildList', [], { Check: ids }),
  GSave(CreateMapBuildingSave, 'CreateBuildingSave', DefaultCreateBuildingSave, { Large: true, Check: checkBase }),
  GSave(CreateMapBuildingSave, 'CreateBuildSaveArray', () => [DeepCopy(CreateMapBuildingSave.CreateBuildingSave), DefaultCreateBuildingSave(), DefaultCreateBuildingSave()], { Large: true, Check: maps }),
];
