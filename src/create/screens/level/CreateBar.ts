import { ItemType } from '../../../base/ItemType';
import type { ItemSlotInfo } from '../../../core/ItemSlotInfo';
import { LevelScene } from '../../../core/LevelScene';
import { SoundManager } from '../../../core/SoundManager';
import { HandBar } from '../../../hud/level/HandBar';
import { CreateItemConfig } from '../../CreateItemConfig';
import { CreateState } from '../../CreateState';
import type { CreateMainView } from '../CreateMainView';

/** Entries of the catalogue. */
export class CreateBar extends HandBar<CreateMainView> {
  protected slotAt(index: number): ItemSlotInfo | undefined {
    return CreateItemConfig.itemAt(index);
  }

  RefreshItem() {
    this.hud.itemList.array = CreateState.CreateItemArray;
  }

  protected use() {
    if (this.selected?.Type !== ItemType.Buiding) return;
    SoundManager.PlaySound('Button');
    LevelScene.Ins?.createBuildUse();
  }
}
