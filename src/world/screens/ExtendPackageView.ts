import { Screens } from '../../core/Screens';
import { bindButtons } from '../../hud/bindButtons';
import { CellSale } from '../../hud/package/CellSale';
import { ExtendPackageUI } from '../ui/ExtendPackageUI';

/** Offers a bigger backpack to who has just caught more than fits. */
export class ExtendPackageView extends ExtendPackageUI {
  constructor() {
    super();
    new CellSale(this);
    bindButtons(this, [[this.thanksBtn, () => this.onLeave()]]);
  }

  onLeave() {
    Screens.Close(this);
  }
}
