import { stage } from '../../engine';
import { LegalTexts } from '../tables/LegalTexts';
import { ApkClauseUI } from '../ui/ApkClauseUI';
import { layText } from './layText';

/** The user agreement, to read. */
export class ApkClauseView extends ApkClauseUI {
  constructor() {
    super();
    this.zOrder = 1002;
    stage.addChild(this);
    layText(this.Panel, LegalTexts.agreement, 8);
    this.Clo.events.on('click', this, this.destroy);
  }
}
