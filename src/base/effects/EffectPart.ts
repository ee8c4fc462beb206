import { type Control, timer } from '../../engine';

/** Something that an effect shows beside its particles. */
export class EffectPart<C extends Control> {
  private node: C | null = null;
  private timeLeft = 0;

  /** null once it is over, whoever ended it. */
  get shown(): C | null {
    return this.node?.destroyed ? null : this.node;
  }

  show(node: C, lifeMs: number) {
    this.remove();
    this.node = node;
    this.timeLeft = lifeMs;
  }

  remove() {
    this.node?.destroy();
    this.node = null;
  }

  update() {
    this.timeLeft -= timer.delta;
    if (this.timeLeft <= 0) this.remove();
  }
}
