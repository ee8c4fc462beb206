import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { bindButtons } from '../../windows/bindButtons';
import { isConfirmed } from '../isConfirmed';
import { DelCreateUI } from '../ui/DelCreateUI';

const WORD = '清空';

/** Clears the map that is being built on, once the player has written that it shall be so. */
export class DelCreateView extends DelCreateUI {
  constructor() {
    super();
    bindButtons(this, [[this.bingoBtn, () => this.confirm()]]);
    this.backBtn.events.on('click', this, this.onLeave);
    GetSDK().announceWindow(PopupViewType.Open26);
  }

  confirm() {
    if (!isConfirmed(this.realInput.text, WORD)) return;
    this.onLeave();
    LevelScene.Ins?.BuildingSys?.RecoverBuilding?.();
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    Screens.Close(this);
  }
}
