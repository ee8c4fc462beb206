import { EventCenter } from '../../base/EventCenter';
import type { ItemData } from '../../core/ItemData';
import { inPeace } from '../../core/inPeace';
import { type Screen, Screens } from '../../core/Screens';
import { earnClearance } from '../../world/ruins/earnClearance';
import { HudPart } from './HudPart';

const ICONS = ['subpkg/icon/92.png', 'subpkg/icon/9.png', 'subpkg/icon/1.png'];

/** Monsters, chests and blocks of the ruin that is played. */
export class RuinGoals extends HudPart {
  private readonly Target = [0, 0, 0];
  private needed: readonly number[] = [];
  /** Earned, and yet to be shown. */
  private reward: readonly ItemData[] | undefined;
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
    const isPaying = this.reward !== undefined || this.clearance?.destroyed === false;
    if (isPaying || this.needed.some((all, i) => this.Target[i] < all)) return;
    this.reward = earnClearance();
    inPeace(
      () => !this.hud.destroyed,
      () => this.showReward(),
    );
  }

  private showReward() {
    if (this.reward) this.clearance = Screens.Bring('ClearanceView', this.reward);
    this.reward = undefined;
  }

  /** Who leaves without a choice is paid all the same. */
  override leave() {
    super.leave();
    if (this.clearance?.destroyed === false) this.clearance.onLeave();
  }
}
