import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
import { showPlayer } from '../../windows/showPlayer';
import type { FriendCandidateInfo } from '../FriendInfo';
import { FriendModel } from '../FriendModel';
import { FriendApplicationUI } from '../ui/FriendApplicationUI';
import { standWindow } from '../work/screens/standWindow';

/** Players who ask to be friends. */
export class FriendApplicationView extends FriendApplicationUI {
  private asking: FriendCandidateInfo[] = [];

  constructor() {
    super();
    standWindow(this);
    this.applicationList.renderHandler = ({ parts }, index) => {
      const player = this.asking[index];
      showPlayer(parts, player.Id, player.Name, player.Tx, player.Level);
      bindButtons(this, [
        [parts.noBtn, () => this.answer(player, false)],
        [parts.bingoBtn, () => this.answer(player, true)],
      ]);
    };
    this.redraw();
  }

  private redraw() {
    this.asking = FriendModel.GetSFTab();
    this.applicationList.array = this.asking;
    this.hasBox.visible = this.asking.length > 0;
    this.nobodyBox.visible = this.asking.length === 0;
  }

  private answer(player: FriendCandidateInfo, agree: boolean) {
    FriendModel.Answer(player, agree);
    this.redraw();
  }

  onLeave() {
    Screens.Close(this);
  }
}
