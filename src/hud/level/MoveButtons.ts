import { EventCenter } from '../../base/EventCenter';
import { LevelScene } from '../../core/LevelScene';
import { PlayerAttribute } from '../../core/PlayerAttribute';
import { SoundManager } from '../../core/SoundManager';
import { GetSDK } from '../../platform/GetSDK';
import { PlayerMoveState } from '../../world/PlayerMoveState';
import type { GameLevelView } from '../GameLevelView';
import type { Buttons } from './Buttons';
import { HudPart } from './HudPart';

/** Jump and sneak. */
export class MoveButtons extends HudPart<Pick<GameLevelView, 'jumpBtn' | 'stateBtn' | 'stateImg'>> {
  private mIsJump = false;
  /** The finger on the jump button: others slide across it as they turn the view. */
  private jumping: number | undefined;

  override bind(buttons: Buttons) {
    const { jumpBtn, stateBtn } = this.hud;
    buttons.on(stateBtn, 'click', this, this.StateBtn);
    buttons.on(jumpBtn, 'down', this, ({ id }) => {
      this.jumping = id;
      this.OnBtnJumpDown();
    });
    for (const end of ['up', 'over', 'out'] as const) {
      buttons.on(jumpBtn, end, this, ({ id }) => id === this.jumping && this.OnBtnJumpOver());
    }
  }

  override listen() {
    EventCenter.Ins.on(EventCenter.JumpDown, this, this.OnBtnJumpDown);
    EventCenter.Ins.on(EventCenter.JumpUp, this, this.OnBtnJumpOver);
  }

  /** No release will come for what is held now. */
  close() {
    this.mIsJump = false;
    LevelScene.Ins?.mPlayerEntity?.stayDown();
  }

  /** Once a frame: who holds the button jumps again at each landing, until a window hides it. */
  onUpdate() {
    if (this.isCovered) this.close();
    if (this.mIsJump) EventCenter.Ins.event(EventCenter.kPlayerJump);
  }

  /** A quick tap is over before the next frame of a slow display. */
  private OnBtnJumpDown() {
    this.mIsJump = true;
    EventCenter.Ins.event(EventCenter.kPlayerJump);
  }

  private OnBtnJumpOver() {
    this.mIsJump = false;
  }

  protected StateBtn() {
    SoundManager.PlaySound('Button');
    const sneaks = PlayerAttribute.getActState() === PlayerMoveState.Normal;
    this.setMoveState(sneaks ? PlayerMoveState.Sneak : PlayerMoveState.Normal);
    GetSDK().ShowTips(sneaks ? '安全第一' : '小心掉落');
  }

  setMoveState(state: PlayerMoveState) {
    PlayerAttribute.setActState(state);
    EventCenter.Ins.event(EventCenter.kChangePlayerMoveState);
    this.hud.stateImg.skin = `subpkg/GameUI/battle_bt_sneak${state}.png`;
  }
}
