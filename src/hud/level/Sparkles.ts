import { EventCenter } from '../../base/EventCenter';
import type { UIEffect } from '../../base/effects/UIEffect';
import { UIEffectManager } from '../../base/effects/UIEffectManager';
import { LevelScene } from '../../core/LevelScene';
import { type Control, timer } from '../../engine';
import { ReceiveData } from '../../progression/rewards/ReceiveData';
import { HudPart } from './HudPart';

/** ms between two looks at what still lies in a cleared ruin. */
const LOOK = 500;

/** Glitter on buttons that are worth a tap now. It ends with the HUD. */
export class Sparkles extends HudPart {
  private freeSpins: UIEffect | undefined;

  override listen() {
    EventCenter.Ins.on(EventCenter.kCleanTurnEff, this, this.CleanTurnEff);
    EventCenter.Ins.on(EventCenter.kEffectBack, this, () => timer.every(LOOK, this, this.EffectBack));
  }

  /** The turntable can be turned for free. */
  showFreeSpins() {
    // The button itself turns all the time.
    if (ReceiveData.TurnTableNow < ReceiveData.TurnTableNum) this.freeSpins = this.mark(this.hud.turnGlow);
  }

  private CleanTurnEff() {
    this.freeSpins?.destroy();
    this.freeSpins = undefined;
  }

  /** The ruin is cleared: the way home is shown once nothing is left behind. */
  private EffectBack() {
    if (LevelScene.Ins?.DropItemManger?.hasMore) return;
    timer.clear(this, this.EffectBack);
    const { dotLocation, mouseLocation, locationMouse, locationBtn } = this.hud;
    if (mouseLocation.visible) return;
    dotLocation.visible = true;
    mouseLocation.visible = true;
    locationMouse.play(0, true);
    this.mark(locationBtn);
  }

  mark(button: Control): UIEffect {
    const { width, height } = button;
    return UIEffectManager.instance.ButtonYellowParticle(width / 2, height / 2, height, button, 0);
  }
}
