import { DeathType } from '../base/DeathType';
import { EventCenter } from '../base/EventCenter';
import { SceneType } from '../base/SceneType';
import { GameData } from '../core/GameData';
import { GameRoot } from '../core/GameRoot';
import { ItemData } from '../core/ItemData';
import { LevelScene } from '../core/LevelScene';
import { PackageManager } from '../core/PackageManager';
import { PlayerAttribute } from '../core/PlayerAttribute';
import { Screens } from '../core/Screens';
import { ItemId } from '../core/tables/ItemId';
import { type Control, Tween } from '../engine';
import { AnalyticsEventType } from '../platform/AnalyticsEventType';
import { AnalyticsLabels } from '../platform/AnalyticsLabels';
import { GetSDK } from '../platform/GetSDK';
import { PopupViewType } from '../platform/PopupViewType';
import { VideoSpot } from '../platform/VideoSpot';
import { bindButtons } from '../windows/bindButtons';
import { GameRebornUI } from './ui/GameRebornUI';

const WORDS: { [Cause in DeathType]?: string } = {
  [DeathType.Hunger]: '要随时注意食物哦！饿着肚子可干不成大事。',
  [DeathType.Hypoxia]: '太空中没有氧气，一旦缺氧就会有生命危险！',
};
const DANGEROUS = '呃，外太空还是太危险了！';
const SHARE_ICON = 'subpkg/GameUI/shareImg.png';
const GOLD_FOR_FIRST_FALL = 30;
const FADE_IN = 400;

/** The player has died. There are two ways on, and no other way out. */
export class GameRebornView extends GameRebornUI {
  /** The first fall costs nothing. */
  private readonly Free: boolean;
  /** No video can be shown: the player's friends hear of the game instead. */
  private isSharing = false;

  constructor(cause: DeathType) {
    super();
    this.desLabel.text = WORDS[cause] ?? DANGEROUS;
    this.Free = cause === DeathType.Fall && GameData.FirstFall;
    if (this.Free) GameData.FirstFall = false;
    this.video_img.visible = !this.Free;
    this.backBtn.visible = !this.Free;
    this.rebornLabel.right = this.Free ? 50 : 25;
    this.ani1.play(0, true);
    bindButtons(this, [
      [this.useBtn, () => this.keepAll()],
      [this.backBtn, () => this.loseAll()],
    ]);
    this.report(cause);
  }

  onShown() {
    this.alpha = 0;
    Tween.to<Control>(this, { alpha: 1 }, FADE_IN);
  }

  onLeave() {
    Screens.Close(this);
  }

  private report(cause: DeathType) {
    const sdk = GetSDK();
    sdk.ShowInterstitialAd();
    GameData.DieNum++;
    sdk.eportAnalytics(AnalyticsEventType.Id83013, { v10: GameData.DieNum, v11: cause });
    sdk.eportAnalytics(AnalyticsEventType.Id83012, { v10: PopupViewType.Open10 });
    sdk.eportAnalytics_ta('death', { death_type: AnalyticsLabels.Die[cause - 1] });
    sdk.ShowBannerAd();
  }

  private keepAll() {
    if (this.Free) this.reviveFree();
    else if (this.isSharing) GetSDK().ShareGame((shared) => shared && !this.destroyed && this.revive());
    else GetSDK().ShowVideoAd(VideoSpot.Video9, (ended, failed) => this.hearOfVideo(ended, failed));
  }

  private reviveFree() {
    GetSDK().ReportGuide(101, '摔死帮助界面');
    this.revive();
    Screens.Open('HelpOne1View', new ItemData(ItemId.Gold, GOLD_FOR_FIRST_FALL));
  }

  private hearOfVideo(ended: boolean, failed: boolean) {
    if (this.destroyed) return;
    if (ended) {
      GetSDK().eportAnalytics_ta('resurrection', { resurrection_type: '广告复活' });
      this.revive();
    } else if (failed && GetSDK().IsSupportShare()) {
      this.isSharing = true;
      this.video_img.skin = SHARE_ICON;
    }
  }

  /** All but the grab tool and the pages of collections is lost. */
  private loseAll() {
    GetSDK().eportAnalytics_ta('resurrection', { resurrection_type: '普通复活' });
    PackageManager.ResetAllSelf();
    PlayerAttribute.ResetAllSelf();
    // An open backpack still holds what was lost.
    EventCenter.Ins.event(EventCenter.kCloseUI);
    this.revive();
    if (LevelScene.Ins?.mType === SceneType.Transcript) GameRoot.Ins.onEnterSpaceAreaScene();
  }

  private revive() {
    LevelScene.Ins?.Reborn();
    GameRoot.Ins.isPause = false;
    this.onLeave();
  }
}
