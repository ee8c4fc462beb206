import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import type { Touch } from '../../engine';
import type { FriendCandidateInfo } from '../FriendInfo';
import { FriendModel } from '../FriendModel';
import { FriendApplicationUI } from '../ui/FriendApplicationUI';
import { showPlayer } from './showPlayer';
import { standWindow } from './standWindow';

/** Players who ask to be friends. */
export class FriendApplicationView extends FriendApplicationUI {
  private asking: FriendCandidateInfo[] = [];

  constructor() {
    super();
    standWindow(this);
    this.applicationList.renderHandler = ({ parts }, index) => {
      const { Id, Name, Tx, Level } = this.asking[index];
      showPlayer(parts, Id, Name, Tx, Level);
      parts.noBtn.events.on('click', this, this.refuse);
      parts.bingoBtn.events.on('click', this, this.agree);
    };
    this.redraw();
  }

  private redraw() {
    this.asking = FriendModel.GetSFTab();
    this.applicationList.array = this.asking;
    this.hasBox.visible = this.asking.length > 0;
    this.nobodyBox.visible = this.asking.length === 0;
  }

  private agree(touch: Touch) {
    this.answer(touch, true);
  }

  private refuse(touch: Touch) {
    this.answer(touch, false);
  }

  private answer({ currentTarget }: Touch, agree: boolean) {
    SoundManager.PlaySound('Button');
    FriendModel.Answer(this.asking[this.applicationList.rowOf(currentTarget)], agree);
    this.redraw();
  }

  onLeave() {
    Screens.Close(this);
  }
}
