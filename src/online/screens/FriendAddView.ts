import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { bindButtons } from '../../windows/bindButtons';
import { HttpApi } from '../HttpApi';
import { ownId } from '../ServerCall';
import { FriendAddUI } from '../ui/FriendAddUI';
import { standWindow } from './standWindow';

/** Finds a player by the id, and gives out the own one. */
export class FriendAddView extends FriendAddUI {
  constructor() {
    super();
    standWindow(this);
    this.showOwnId();
    this.idLabel.events.on('enter', this, this.showOwnId);
    bindButtons(this, [
      [this.copyBtn, () => GetSDK().setClipboardData(ownId())],
      [this.searchBtn, () => this.findPlayer()],
    ]);
    this.idInput.events.on('enter', this, this.findPlayer);
  }

  /** The own id stands in a field, from which it can be copied by hand. What is typed there is undone. */
  private showOwnId() {
    this.idLabel.text = ownId();
  }

  private findPlayer() {
    const { text } = this.idInput;
    if (!text) {
      GetSDK().ShowTips('ID不可为空');
      return;
    }
    HttpApi.GetFriendinfo(text, (player) => {
      if (this.destroyed) return;
      if (!player) {
        GetSDK().ShowTips('查无此人');
        return;
      }
      SoundManager.PlaySound('Button');
      this.onLeave();
      Screens.Open('FriendAdd1View', player);
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
