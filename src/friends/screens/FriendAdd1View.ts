import { Screens } from '../../core/Screens';
import type { PlayerBaseInfo } from '../../server/ServerRecords';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import { FriendModel } from '../FriendModel';
import { FriendAdd1UI } from '../ui/FriendAdd1UI';
import { standWindow } from '../work/screens/standWindow';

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
