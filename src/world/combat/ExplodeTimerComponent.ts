import { GameRoot } from '../../core/GameRoot';
import { EntityComponent } from './EntityComponent';

/** Burns down, then goes off once. */
export class ExplodeTimerComponent extends EntityComponent {
  /** Seconds left. */
  private explodeTimer = 3;
  private complete: (() => void) | undefined;

  Init(seconds: number, complete: () => void) {
    this.explodeTimer = seconds;
    this.complete = complete;
  }

  override onUpdate() {
    this.explodeTimer -= GameRoot.Ins.delta;
    if (this.explodeTimer > 0) return;
    this.complete?.();
    this.complete = undefined;
  }

  override onUninit() {
    this.complete = undefined;
  }
}
