import { Screens } from '../../core/Screens';
import { engine } from '../../engine';
import { GetSDK } from '../GetSDK';
import { PauseUI } from '../ui/PauseUI';

/** Stops the game until the player wants to go on. */
export class PauseView extends PauseUI {
  constructor() {
    super();
    this.zOrder = 9998;
    this.continueBtn.events.on('click', this, this.onLeave);
    engine.pause(this);
    GetSDK().ShowBannerAd();
  }

  onLeave() {
    Screens.Close(this);
  }

  override destroy() {
    engine.resume(this);
    super.destroy();
  }
}
