import { EventCenter } from '../../base/EventCenter';
import { MathUtil } from '../../base/MathUtil';
import { GameData } from '../../core/GameData';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { SoundManager } from '../../core/SoundManager';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

const FOLDED = 0;
const UNFOLDED = 180;

/** Gold, workers, and the row of settings that folds away. */
export class TopBar extends HudPart {
  override bind(buttons: Buttons) {
    buttons.on(this.hud.shrinkBtn, 'click', this, this.ShrinkBtn);
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kRefreshWorkLabel, this, this.RefreshWorkLabel);
    EventCenter.Ins.on(EventCenter.kRefreshGold, this, this.RefreshGold);
  }

  RefreshWorkLabel() {
    this.hud.workLabel.text = `${PlayerAttribute.ProduceWorking}/${PlayerAttribute.ProduceWorkingMax}`;
  }

  RefreshGold() {
    this.hud.goldNum.text = MathUtil.showFloat(GameData.Gold);
  }

  /** As the player left it, without a movement. */
  showFold() {
    this.hud.shrinkBtn.rotation = GameData.Shrink ? FOLDED : UNFOLDED;
    this.hud.settingBox.visible = !GameData.Shrink;
  }

  private ShrinkBtn() {
    SoundManager.PlaySound('Button');
    const { settingBox, shrinkBtn, hideSetting, showSetting } = this.hud;
    GameData.Shrink = !GameData.Shrink;
    settingBox.visible = true;
    hideSetting.stop();
    showSetting.stop();
    if (GameData.Shrink) {
      hideSetting.onComplete = () => {
        settingBox.visible = false;
      };
      hideSetting.play();
    } else showSetting.play();
    shrinkBtn.rotation = GameData.Shrink ? FOLDED : UNFOLDED;
  }
}
