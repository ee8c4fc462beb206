import { EventCenter } from '../../../base/EventCenter';
import { PlayerAttribute } from '../../../core/PlayerAttribute';
import { SoundManager } from '../../../core/SoundManager';
import { ActionButtons } from '../../../hud/level/ActionButtons';
import { GetSDK } from '../../../platform/GetSDK';
import { PlayerMoveState } from '../../../world/PlayerMoveState';

/** Attack, jump, and flying instead of sneaking. */
export class FlightButtons extends ActionButtons {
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
