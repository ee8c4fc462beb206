import { EventCenter } from '../../base/EventCenter';
import { type Screen, Screens } from '../../core/Screens';
import { HudPart } from './HudPart';

const ICONS = ['subpkg/icon/92.png', 'subpkg/icon/9.png', 'subpkg/icon/1.png'];

/** Monsters, chests and blocks of the ruin that is played. */
export class RuinGoals extends HudPart {
  private readonly Target = [0, 0, 0];
  private needed: readonly number[] = [];
  private clearance: Screen | undefined;

  override listen() {
    EventCenter.Ins.on(EventCenter.kAddTarget, this, this.AddTarget);
  }

  show(needed: readonly number[]) {
    this.needed = needed;
    this.hud.targetList.renderHandler = (cell, index) => {
      const { targetImg, targetLabel, reachLabel } = cell.parts;
      const [done, all] = [this.Target[index], needed[index]];
      targetImg.skin = ICONS[index];
      targetLabel.text = `${done}/${all}`;
      targetLabel.visible = all > done;
      reachLabel.visible = all <= done;
    };
    this.hud.targetList.array = needed;
  }

  /** Counts towards a goal. Whatever is done after the last goal earns the reward again. */
  private AddTarget(index: 0 | 1 | 2) {
    this.Target[index]++;
    if (this.needed.length === 0) return;
    this.hud.targetList.refresh();
    if (this.needed.every((all, i) => this.Target[i] >= all)) this.clearance = Screens.Bring('ClearanceView');
  }

  /** Who leaves without a choice is paid all the same. */
  override leave() {
    super.leave();
    if (this.clearance?.destroyed === false) this.clearance.onLeave();
  }
}
