import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
import { GameTipUI } from '../ui/GameTipUI';

/** Tells one thing. */
export class GameTipView extends GameTipUI {
  constructor(text: string) {
    super();
    this.txtLabel.text = text;
    bindButtons(this, [[this.bingoBtn, () => this.onLeave()]]);
  }

  onLeave() {
    Screens.Close(this);
  }
}
