import { Screens } from '../../core/Screens';
import { PromptBoxUI } from '../ui/PromptBoxUI';

/** Says why something can't be done. */
export class PromptBoxView extends PromptBoxUI {
  constructor(text: string) {
    super();
    this.lab_des2.text = text;
    this.btn_ok.events.on('click', this, this.onLeave);
    this.btn_close.events.on('click', this, this.onLeave);
  }

  onLeave() {
    Screens.Close(this);
  }
}
