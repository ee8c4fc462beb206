import { stage } from '../engine';
import { StateTipsUI } from './ui/StateTipsUI';

const ABOVE_SCREENS = 1002;
const NARROWEST = 221;
const MARGIN = 60;

/** The one line of status; a new text replaces it. */
export class StateTipsView extends StateTipsUI {
  /** It is on the stage and not fading out. */
  isShowing = false;

  Show(text: string) {
    this.zOrder = ABOVE_SCREENS;
    stage.addChild(this);
    if (!this.isShowing) {
      this.aniHide.stop();
      this.aniGetItem.play();
    }
    this.isShowing = true;
    this.SetTips(text);
  }

  SetTips(text: string) {
    this.lab_numName.text = text;
    this.strip.width = Math.max(NARROWEST, this.lab_numName.textWidth + MARGIN);
  }

  Hide() {
    this.isShowing = false;
    this.aniHide.onComplete = () => this.removeSelf();
    this.aniHide.play();
  }

  MoveDown() {
    this.aniMoveDown.onComplete = () => {
      this.lab_numName.color = '#ffffff';
    };
    this.aniMoveDown.play();
  }
}
