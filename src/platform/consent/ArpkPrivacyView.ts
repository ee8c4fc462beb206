import { stage } from '../../engine';
import { LegalTexts } from '../tables/LegalTexts';
import { ArpkPrivacyUI } from '../ui/ArpkPrivacyUI';
import { layText } from './layText';

/** Asks whether ad partners may be told what the text says; who refuses leaves the game. */
export class ArpkPrivacyView extends ArpkPrivacyUI {
  constructor(agreed: () => void, refused: () => void) {
    super();
    this.zOrder = 1002;
    stage.addChild(this);
    layText(this.Panel, LegalTexts.adData, 5);
    for (const [button, answer] of [
      [this.Ent, agreed],
      [this.Clo, refused],
    ] as const) {
      button.events.on('click', this, () => {
        this.destroy();
        answer();
      });
    }
  }
}
