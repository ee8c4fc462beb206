import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { GameTipUI } from '../ui/GameTipUI';

/** Tells one thing. */
export class GameTipView extends GameTipUI {
  constructor(text: string) {
    super();
    this.txtLabel.text = text;
    this.bingoBtn.events.on('click', this, () => {
      SoundManager.PlaySound('Button');
      this.onLeave();
    });
  }

  onLeave() {
    Screens.Close(this);
  }
}
