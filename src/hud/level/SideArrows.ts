import { LevelScene } from '../../core/LevelScene';
import { Vector3 } from '../../engine';
import { HudPart } from './HudPart';

/** What lies within this angle of the player's view needs no arrow. */
const IN_VIEW = Math.cos((35 * Math.PI) / 180);

const toTarget = new Vector3();
const ahead = new Vector3();

/** Point to what the player looks for, when it is out of sight. */
export class SideArrows extends HudPart {
  onUpdate() {
    const scene = LevelScene.Ins;
    const target = scene?.BuildingSys?.GetEmpty() ?? scene?.FloatingMgr?.GetRareFloat();
    if (!scene?.mPlayerEntity || !target) {
      this.stopJTAni();
      return;
    }
    const { mPlayer } = scene.mPlayerEntity;
    target.getWorldPosition(toTarget).sub(mPlayer.getWorldPosition(ahead)).normalize();
    ahead.copy(scene.mPlayerEntity.getForward());
    if (ahead.dot(toTarget) > IN_VIEW) this.stopJTAni();
    else {
      // Upright part of the cross product: which side of the line of sight the target is on.
      const side = ahead.z * toTarget.x - ahead.x * toTarget.z;
      if (side > 0) this.playLeftAni();
      else if (side < 0) this.playRightAni();
    }
  }

  private playLeftAni() {
    this.stopRight();
    if (this.hud.leftBox.visible) return;
    this.hud.leftBox.visible = true;
    this.hud.leftAni.play(0, true);
  }

  private playRightAni() {
    this.stopLeft();
    if (this.hud.rightBox.visible) return;
    this.hud.rightBox.visible = true;
    this.hud.rightAni.play(0, true);
  }

  private stopJTAni() {
    this.stopLeft();
    this.stopRight();
  }

  private stopLeft() {
    if (!this.hud.leftBox.visible) return;
    this.hud.leftAni.stop();
    this.hud.leftBox.visible = false;
  }

  private stopRight() {
    if (!this.hud.rightBox.visible) return;
    this.hud.rightAni.stop();
    this.hud.rightBox.visible = false;
  }
}
