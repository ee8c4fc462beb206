import { GameRoot } from '../../core/GameRoot';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { GetSDK } from '../../platform/GetSDK';
import { PopupViewType } from '../../platform/PopupViewType';
import { ChallengeScene } from '../../raids/ChallengeScene';
import { bindButtons } from '../../windows/bindButtons';
import { GameBackUI } from '../ui/GameBackUI';

/** Asks whether to go home from a ruin or to end a raid, or whether to leave a ruin for somewhere else. */
export class GameBackView extends GameBackUI {
  constructor(private readonly goElsewhere?: () => void) {
    super();
    this.titleLabel.text = goElsewhere ? '即将离开 遗迹' : '即将返回 基地';
    if (goElsewhere) this.questionLabel.text = '是否确认前往？';
    bindButtons(this, [
      [this.bingoBtn, () => this.leave()],
      [this.backBtn, () => this.onLeave()],
    ]);
    GetSDK().announceWindow(PopupViewType.Open1);
    GetSDK().ShowInterstitialAd();
  }

  private leave() {
    this.onLeave();
    if (this.goElsewhere) this.goElsewhere();
    else if (LevelScene.Ins instanceof ChallengeScene) LevelScene.Ins.EndRaid(true);
    else GameRoot.Ins.onEnterSpaceAreaScene();
  }

  onLeave() {
    Screens.Close(this);
  }
}
