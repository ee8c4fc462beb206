import { Screens } from '../../core/Screens';
import { PVPSeasonConfig } from '../../online/PVPSeasonConfig';
import { GetSDK } from '../../platform/GetSDK';
import { BuildingComponent } from '../BuildingComponent';

/** The rift through which other players' bases are raided while a season runs. */
export class CmpRiftPVP extends BuildingComponent {
  override OnOpenUI() {
    if (PVPSeasonConfig.StartPVP) Screens.Open('RiftPVPView');
    else GetSDK().ShowTips('请下一赛季再来');
  }
}
