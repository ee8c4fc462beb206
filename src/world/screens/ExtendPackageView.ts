import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import { CellSale } from '../../hud/package/CellSale';
import { ExtendPackageUI } from '../ui/ExtendPackageUI';

/** Offers a bigger backpack to who has just caught more than fits. */
export class ExtendPackageView extends ExtendPackageUI {
  constructor() {
    super();
    new CellSale(this);
    this.thanksBtn.events.on('click', this, this.decline);
  }

  private decline() {
    SoundManager.PlaySound('Button');
    this.onLeave();
  }

  onLeave() {
    Screens.Close(this);
  }
}
