import { stage } from '../../engine';
import { ApkPrivacyClauseUI } from '../ui/ApkPrivacyClauseUI';
import { ApkClauseView } from './ApkClauseView';
import { ApkPrivacyView } from './ApkPrivacyView';

/** Asks for the player's consent to agreement and policy; who refuses leaves the game. */
export class ApkPrivacyClauseView extends ApkPrivacyClauseUI {
  constructor(agreed: () => void, refused: () => void) {
    super();
    this.zOrder = 1000;
    stage.addChild(this);
    this.Clause.events.on('click', this, () => new ApkClauseView());
    this.Privacy.events.on('click', this, () => new ApkPrivacyView());
    this.Clo.events.on('click', this, refused);
    this.startBtn.events.on('click', this, () => {
      this.destroy();
      agreed();
    });
  }
}
