import { GameData } from '../../core/GameData';
import { SoundManager } from '../../core/SoundManager';
import type { GameLevelView } from '../GameLevelView';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

const FOLDED = 0;
const UNFOLDED = 180;

/** The row of settings, which folds away. */
export class SettingsFold extends HudPart<
  Pick<GameLevelView, 'settingBox' | 'shrinkBtn' | 'hideSetting' | 'showSetting'>
> {
  override bind(buttons: Buttons) {
    buttons.on(this.hud.shrinkBtn, 'click', this, this.toggle);
  }

  /** Shows the row folded or not, as the player left it, without a movement. */
  showFold() {
    this.hud.shrinkBtn.rotation = GameData.Shrink ? FOLDED : UNFOLDED;
    this.hud.settingBox.visible = !GameData.Shrink;
  }

  unfold() {
    if (GameData.Shrink) this.toggle();
  }

  private toggle() {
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
