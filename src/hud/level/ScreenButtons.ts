import { EventCenter } from '../../base/EventCenter';
import { SceneType } from '../../base/SceneType';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import { SoundManager } from '../../core/SoundManager';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

/** The buttons that lead out of the level. */
export class ScreenButtons extends HudPart {
  override bind(buttons: Buttons) {
    const { hud } = this;
    buttons.on(hud.locationBtn, 'click', this, this.LocationBtn);
    for (const [button, open] of Screens.Buttons) {
      buttons.on(hud[button], 'click', this, () => {
        SoundManager.PlaySound('Button');
        open();
      });
    }
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kShowHelpBtn, this, this.ShowHelpBtn);
  }

  private ShowHelpBtn() {
    this.hud.helpBtn.visible = true;
  }

  /** The star map at home, the way home elsewhere. */
  private LocationBtn() {
    SoundManager.PlaySound('Button');
    if (LevelScene.Ins?.mType === SceneType.SpaceArea) Screens.Open('GameMapView');
    else Screens.Open('GameBackView');
  }
}
