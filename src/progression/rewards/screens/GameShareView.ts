import { GameClock } from '../../../core/GameClock';
import { GameData } from '../../../core/GameData';
import { Screens } from '../../../core/Screens';
import { SoundManager } from '../../../core/SoundManager';
import { AnalyticsEventType } from '../../../platform/AnalyticsEventType';
import { GetSDK } from '../../../platform/GetSDK';
import { PopupViewType } from '../../../platform/PopupViewType';
import { arrangeClaim } from '../../../windows/arrangeClaim';
import { bindButtons } from '../../../windows/bindButtons';
import { GameShareUI } from '../ui/GameShareUI';

/** For one share the totem keeps raiders off for two hours of play. */
export class GameShareView extends GameShareUI {
  constructor() {
    super();
    arrangeClaim(this.shareBtn, this.thanksBtn, this.thanksBtn1);
    bindButtons(this, [[this.shareBtn, () => this.share()]]);
    for (const button of [this.thanksBtn, this.thanksBtn1]) button.events.on('click', this, this.onLeave);
    GetSDK().eportAnalytics(AnalyticsEventType.Id83008, { v10: 1 });
    GetSDK().announceWindow(PopupViewType.Open12);
  }

  private share() {
    GetSDK().ShareGame((ok) => {
      if (!ok || this.destroyed) return;
      GameData.DestroyTime = GameClock.GameTime + GameData.ShieldTime;
      this.onLeave();
    });
  }

  onLeave() {
    SoundManager.PlaySound('Button');
    Screens.Close(this);
  }
}
