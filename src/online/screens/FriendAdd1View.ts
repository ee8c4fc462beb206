import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
import { FriendModel } from '../FriendModel';
import type { PlayerBaseInfo } from '../ServerRecords';
import { FriendAdd1UI } from '../ui/FriendAdd1UI';
import { showPlayer } from './showPlayer';
import { standWindow } from './standWindow';

/** The player who was found. */
export class FriendAdd1View extends FriendAdd1UI {
  constructor({ uid, name, headimg, level }: PlayerBaseInfo) {
    super();
    standWindow(this);
    showPlayer(this, uid, name, headimg.replace('http://', 'https://'), level);
    bindButtons(this, [[this.addBtn, () => FriendModel.Ask(uid)]]);
  }

  onLeave() {
    Screens.Close(this);
  }
}
