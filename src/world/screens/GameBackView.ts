import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { ChallengeScene } from '../../online/ChallengeScene';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { bindButtons } from '../../windows/bindButtons';
import { GameBackUI } from '../ui/GameBackUI';

/** Leads home from a ruin, or ends a raid. */
export class GameBackView extends GameBackUI {
  constructor() {
    super();
    this.titleLabel.text = '即将返回 基地';
    bindButtons(this, [
      [this.bingoBtn, () => this.goHome()],
      [this.backBtn, () => this.onLeave()],
    ]);
    GetSDK().announceWindow(PopupViewType.Open1);
    GetSDK().ShowInterstitialAd();
  }

  private goHome() {
    this.onLeave();
    if (LevelScene.Ins instanceof ChallengeScene) LevelScene.Ins.EndRaid(true);
    else GameRoot.Ins.onEnterSpaceAreaScene();
  }

  onLeave() {
    Screens.Close(this);
  }
}
