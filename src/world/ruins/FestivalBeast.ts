/*
 * A ruin monster that looks for traps in each turn of live before it acts as the others do.
 * Treading on one uses the trap up and sets DizzyTime, and until that has run out it only stands,
 * with stars over it.
 */
import { DeviceClock } from '../../base/DeviceClock';
import { ResLoader } from '../../core/ResLoader';
import { ItemId } from '../../core/tables/ItemId';
import type { Node3D } from '../../engine';
import { EnemyConfig } from '../monsters/EnemyConfig';
import { launchFireworks } from './launchFireworks';
import { RuinsMonster } from './RuinsMonster';

/** Squared: this near to a trap it treads on it. */
const NEAR = 5;

/** Never flinches, but is dazed by traps. */
export class FestivalBeast extends RuinsMonster {
  /** When it comes to itself again. */
  DizzyTime = 0;
  private stars: Node3D | undefined;

  protected override live() {
    // Returns before super.live, so a dazed beast neither walks, hunts nor looks for further
    // traps.
    if (DeviceClock.left(this, 'DizzyTime', EnemyConfig.DizzyTime) > 0) {
      this.stand();
      return;
    }
    this.HideDizzy();
    const { BuildingSys } = this.ruin;
    // GetBuildById gives a new array, so traps can be removed within the loop.
    for (const trap of BuildingSys?.GetBuildById(ItemId.Trap) ?? []) {
      if (trap.position.distanceToSquared(this.node.position) > NEAR) continue;
      BuildingSys?.ForceRemoveBuilding(trap);
      this.DizzyTime = Date.now() + EnemyConfig.DizzyTime;
      this.ShowDizzy();
    }
    super.live();
  }

  private ShowDizzy() {
    this.makeSound('gong');
    // Two traps trodden on in one turn share the stars.
    if (this.stars) return;
    this.stars = ResLoader.Loaderclone('MagicFieldWhite');
    if (this.stars) this.node.find('Point')?.add(this.stars);
  }

  private HideDizzy() {
    this.stars?.destroy();
    this.stars = undefined;
  }

  protected override flinch() {}

  override GuiOut(isKilled = false) {
    // Asks isDie before super, so that one already dead sets off no second show.
    if (isKilled && !this.isDie) launchFireworks(this.ruin);
    super.GuiOut(isKilled);
  }
}
