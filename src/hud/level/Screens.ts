import { EventCenter } from '../../base/EventCenter';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { PauseView } from '../../platform/screens/PauseView';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

/** The buttons that open screens. */
export class Screens extends HudPart {
  override bind(buttons: Buttons) {
    const { hud } = this;
    buttons.on(hud.pauseBtn, 'click', this, this.PauseBtn);
    buttons.on(hud.shareBtn, 'click', this, this.ShareBtn);
    buttons.on(hud.chatBox, 'click', this, this.ChatBox);
    for (const button of [
      hud.packageBtn,
      hud.settingBtn,
      hud.emailBtn,
      hud.locationBtn,
      hud.shopBox,
      hud.workBox,
      hud.goldBox,
      hud.txBox,
      hud.turnBtn,
      hud.friendBtn,
      hud.stateList,
      hud.rankBtn,
      hud.onlineBtn,
      hud.signBtn,
      hud.getgoldBtn,
    ]) {
      buttons.on(button, 'click', this, this.openLater);
    }
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.kEffectBack, this, this.EffectBack);
  }

  /** The ruin is cleared: the way home is shown. */
  private EffectBack() {
    this.hud.dotLocation.visible = true;
    this.hud.mouseLocation.visible = true;
    this.hud.locationMouse.play(0, true);
  }

  private PauseBtn() {
    SoundManager.PlaySound('Button');
    PauseView.Show();
  }

  private ShareBtn() {
    GetSDK()?.ShareGame();
  }

  private ChatBox() {
    SoundManager.PlaySound('Button');
    GetSDK()?.ShowTips('聊天室维护中...');
  }

  private openLater() {
    SoundManager.PlaySound('Button');
    this.notYet();
  }

  notYet() {
    GetSDK()?.ShowTips('敬请期待');
  }
}
