import { BuildConfig } from '../../base/BuildConfig';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { bindButtons } from '../../windows/bindButtons';
import type { CmpDefense } from '../components/CmpDefense';
import { CannonUI } from '../ui/CannonUI';
import { DefenseCard } from './DefenseCard';

/** Shows a building that defends the station, and raises its level. */
export class CannonView extends CannonUI {
  constructor(defense: CmpDefense) {
    super();
    this.mainBox.centerY = BuildConfig.windowY;
    new DefenseCard(this, defense, BuildConfig.isTestBuild);
    bindButtons(this, [[this.eqitBtn, () => this.onLeave()]]);
    GetSDK().announceWindow(PopupViewType.Open25);
  }

  onLeave() {
    Screens.Close(this);
  }
}
