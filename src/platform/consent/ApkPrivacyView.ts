import { stage } from '../../engine';
import { LegalTexts } from '../tables/LegalTexts';
import { ApkPrivacyUI } from '../ui/ApkPrivacyUI';
import { layText } from './layText';

/** The privacy policy, to read. */
export class ApkPrivacyView extends ApkPrivacyUI {
  constructor() {
    super();
    this.zOrder = 1002;
    stage.addChild(this);
    layText(this.Panel, LegalTexts.privacy, 5);
    this.Clo.events.on('click', this, this.destroy);
  }
}
