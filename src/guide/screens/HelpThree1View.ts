import type { ItemData } from '../../core/ItemData';
import { PackageManager } from '../../core/PackageManager';
import { Screens } from '../../core/Screens';
import { timer, View } from '../../engine';

/** Help with food. Until there is such a page, the gift that comes with it is given at once. */
export class HelpThree1View extends View {
  constructor(gift: ItemData) {
    super();
    PackageManager.AddItemOrMail('礼包奖励', [gift]);
    timer.nextFrame(this, this.onLeave);
  }

  onLeave() {
    Screens.Close(this);
  }
}
