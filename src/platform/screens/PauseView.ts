import { EventCenter } from '../../base/EventCenter';
import { engine, stage } from '../../engine';
import { GetSDK } from '../GetSDK';
import { PauseUI } from '../ui/PauseUI';

/** Stops the game until the player wants to go on. */
export class PauseView extends PauseUI {
  private static ins: PauseView | undefined;

  private constructor() {
    super();
    this.visible = false;
    this.zOrder = 9998;
    this.continueBtn.events.on('click', this, this.Hide);
  }

  static get Ins(): PauseView {
    if (!PauseView.ins || PauseView.ins.destroyed) PauseView.ins = new PauseView();
    return PauseView.ins;
  }

  static Show() {
    const view = PauseView.Ins;
    view.listen();
    engine.pause();
    view.visible = true;
    stage.addChild(view);
    EventCenter.Ins.event(EventCenter.kHideHpAll);
    GetSDK()?.ShowBannerAd();
  }

  Hide() {
    this.listen();
    this.visible = false;
    engine.resume();
    GetSDK()?.HideBannerAd();
    EventCenter.Ins.event(EventCenter.kShowHpAll);
    this.removeSelf();
  }

  override destroy() {
    EventCenter.Ins.offAllCaller(this);
    super.destroy();
  }

  private listen() {
    EventCenter.Ins.offAllCaller(this);
    EventCenter.Ins.on(EventCenter.kCloseUI, this, this.Hide);
  }
}
