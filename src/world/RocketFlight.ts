import { EventCenter } from '../base/EventCenter';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { GameStorage } from '../core/GameStorage';
import type { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import { timer } from '../engine';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { GetSDK } from '../platform/GetSDK';
import { SpaceAreaData } from '../progression/exploring/SpaceAreaData';
import { canPay } from '../station/payPrice';

/** ms from the lift-off until the rocket is out of sight. */
const ASCENT = 900;

/** Takes the station to another area of space. */
export class RocketFlight {
  /** The first flight to a place is a launch and has its price, later ones are hops. False when it can't be paid. */
  static begin(area: number, price?: readonly ItemData[]): boolean {
    // Since the screen opened, a raider may have eaten some of it.
    if (price && !canPay(price)) return false;
    SpaceAreaData.FireRocket(area);
    if (price) PackageManager.UseItem(price);
    if (price) EventCenter.Ins.event(EventCenter.kGenFireRocket, area);
    // Saved at once, so that a flight is never paid for without counting, nor the other way round.
    GameStorage.Save();
    RocketFlight.report(area);
    // Closes the screens that led here.
    EventCenter.Ins.event(EventCenter.kCloseUI);
    if (price) RocketFlight.launch(area);
    else GameRoot.Ins.onChangeSpaceArea(area);
    return true;
  }

  /** The player watches; nothing can be done any more until the station has moved. */
  private static launch(area: number) {
    const root = GameRoot.Ins;
    timer.after(GameData.FireTime * 1000 + ASCENT, root, () => root.onChangeSpaceArea(area));
    if (LevelScene.Ins) LevelScene.Ins.isLeaving = true;
    LevelScene.Ins?.mLevelUI?.clickClose?.();
    SoundManager.PlaySound('Rocket_fire');
    Screens.Open('GameCountDownView');
    EventCenter.Ins.event(EventCenter.KLaunchRocketAimation);
  }

  private static report(area: number) {
    const sdk = GetSDK();
    sdk.eportAnalytics(AnalyticsEventType.Id83017, { v10: area });
    sdk.eportAnalytics_ta('level_start', { level_id: area });
    sdk.analytics?.userSet({ level_start: area });
  }
}
