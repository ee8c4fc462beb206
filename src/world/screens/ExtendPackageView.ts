import { Screens } from '../../core/Screens';
import { bindButtons } from '../../windows/bindButtons';
import { CellSale } from '../../windows/CellSale';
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
