import { VideoSpot } from '../../platform/VideoSpot';
import type { CmpRocket } from '../components/CmpRocket';
import { RepairScreen } from './RepairScreen';

/** Mends the rocket that has fallen beside the station. */
export class GameRepairView extends RepairScreen<CmpRocket> {
  constructor(rocket: CmpRocket) {
    super(rocket, {
      titleImg: 'subpkg/GameUI/make_ui_10.png',
      buildingImg: rocket.mBuilding.ItemConfig?.Icon ?? '',
      name: '星系跃迁火箭',
      wish: '修复火箭，返回Tovi大陆',
      video: VideoSpot.Video12,
    });
  }
}
