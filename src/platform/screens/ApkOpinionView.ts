import { Screens } from '../../core/Screens';
import { ApkClauseView } from '../consent/ApkClauseView';
import { ApkPrivacyView } from '../consent/ApkPrivacyView';
import { ApkOpinionUI } from '../ui/ApkOpinionUI';

/** Whom to write to; the texts that the player has agreed to can be read again. */
export class ApkOpinionView extends ApkOpinionUI {
  constructor() {
    super();
    this.zOrder = 1000;
    this.Clause.events.on('click', this, () => new ApkClauseView());
    this.Privacy.events.on('click', this, () => new ApkPrivacyView());
    this.Clo.events.on('click', this, this.onLeave);
  }

  onLeave() {
    Screens.Close(this);
  }
}
