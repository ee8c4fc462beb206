import { EventCenter } from '../../../base/EventCenter';
import { PlayerAttribute } from '../../../core/PlayerAttribute';
import { SoundManager } from '../../../core/SoundManager';
import { MoveButtons } from '../../../hud/level/MoveButtons';
import { GetSDK } from '../../../platform/GetSDK';
import { PlayerMoveState } from '../../../world/PlayerMoveState';

/** Jump, and flying instead of sneaking. */
export class FlightButtons extends MoveButtons {
  override listen() {
    super.listen();
    EventCenter.Ins.on(EventCenter.kChangeState, this, this.StateBtn);
  }

  /** Who sinks below the floor flies, too. */
  protected override StateBtn() {
    SoundManager.PlaySound('Button');
    const takesOff = PlayerAttribute.getActState() === PlayerMoveState.Normal;
    if (takesOff) EventCenter.Ins.event(EventCenter.kPlayerJump);
    this.setMoveState(takesOff ? PlayerMoveState.Flying : PlayerMoveState.Normal);
    GetSDK().ShowTips(takesOff ? '已切换至浮空状态' : '已关闭浮空状态');
  }
}
