import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { SpaceAreaData } from '../../progression/exploring/SpaceAreaData';
import type { SpaceAreaInfo } from '../../progression/exploring/tables/SpaceAreaTable';
import type { ProductionItemInfo } from '../../station/tables/ProductionTables';
import { bindButtons } from '../../windows/bindButtons';
import { RocketFlight } from '../RocketFlight';
import { ConfirmFireRocketUI } from '../ui/ConfirmFireRocketUI';

/** Asks before a flight: a launch, which is a recipe of the rocket, or a hop to an area that was reached before. */
export class ConfirmFireRocketView extends ConfirmFireRocketUI {
  constructor(flight: ProductionItemInfo | SpaceAreaInfo) {
    super();
    const launch = 'ProductId' in flight ? flight : undefined;
    const area = 'ProductId' in flight ? SpaceAreaData.GetSpaceAreaFromId(flight.ProductId) : flight;
    this.txtLabel.text = `火箭即将开往：${area?.Name}`;
    bindButtons(this, [
      [this.btn_confirm, () => area && RocketFlight.begin(area.Id, launch?.RequireItems)],
      [this.btn_upgradeCancel, () => this.onLeave()],
    ]);
    GetSDK().announceWindow(PopupViewType.Open2);
  }

  onLeave() {
    Screens.Close(this);
  }
}
