import { GameRoot } from '../core/GameRoot';
import { timer } from '../engine';
import { GetSDK } from '../platform/GetSDK';

/** Where a game of free building begins. Nothing can be built there yet, so it leads back. */
export class CreateStartView {
  onEnter() {
    GetSDK()?.ShowTips('创造模式尚未开放，敬请期待');
    timer.nextFrame(this, () => GameRoot.Ins.createModeUI());
  }
}
