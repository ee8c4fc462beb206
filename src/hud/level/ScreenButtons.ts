import { EventCenter } from '../../base/EventCenter';
import { SceneType } from '../../base/SceneType';
import { LevelScene } from '../../core/LevelScene';
import { Screens } from '../../core/Screens';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

/** The buttons that lead out of the level. */
export class ScreenButtons extends HudPart {
  override bind(buttons: Buttons) {
    buttons.click(this.hud.locationBtn, () => this.openMap());
    for (const { button, open } of Screens.Buttons) buttons.click(this.hud[button], open);
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kShowHelpBtn, this, this.ShowHelpBtn);
  }

  private ShowHelpBtn() {
    this.hud.helpBtn.visible = true;
  }

  /** The star map at home, the way home elsewhere. */
  private openMap() {
    if (LevelScene.Ins?.mType === SceneType.SpaceArea) Screens.Open('GameMapView');
    else Screens.Open('GameBackView');
  }
}
