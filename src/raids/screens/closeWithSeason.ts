import type { Screen } from '../../core/Screens';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';
import { PVPSeasonConfig } from '../PVPSeasonConfig';

const PERIOD = 200;

/** The screen closes when the rift does. */
export function closeWithSeason(screen: Screen) {
  const look = () => {
    if (PVPSeasonConfig.StartPVP) return;
    GetSDK().ShowTips('当前赛季已结束');
    screen.onLeave();
  };
  timer.every(PERIOD, screen, look);
}
