import { Screens } from '../core/Screens';
import { GetSDK } from '../platform/GetSDK';
import { BuildingComponent } from '../station/BuildingComponent';
import { PVPSeasonConfig } from './PVPSeasonConfig';

/** The rift through which other players' bases are raided while a season runs. */
export class CmpRiftPVP extends BuildingComponent {
  override OnOpenUI() {
    if (PVPSeasonConfig.StartPVP) Screens.Open('RiftPVPView');
    else GetSDK().ShowTips('请下一赛季再来');
  }
}
