import { GameRoot } from '../../core/GameRoot';
import { timer } from '../../engine';
import { GetSDK } from '../../platform/GetSDK';

/** Where a game of free building begins. Nothing can be built there yet, so it leads back. */
export class CreateStartView {
  onEnter() {
    timer.nextFrame(this, this.leadBack);
  }

  /** The tip must lie above the mode screen. */
  private leadBack() {
    GameRoot.Ins.createModeUI();
    GetSDK()?.ShowTips('创造模式尚未开放，敬请期待');
  }
}
