import { timer } from '../../engine';
import type { BuffComponent } from './BuffComponent';

/** Counts down everybody's buffs, whether or not their level runs. */
export class BuffManager {
  private static ins: BuffManager | undefined;
  private readonly components = new Set<BuffComponent>();

  static get Ins(): BuffManager {
    BuffManager.ins ??= new BuffManager();
    return BuffManager.ins;
  }

  private constructor() {
    timer.everyFrame(this, this.onUpdate);
  }

  addCmp(component: BuffComponent) {
    this.components.add(component);
  }

  removeCmp(component: BuffComponent) {
    this.components.delete(component);
  }

  private onUpdate() {
    for (const component of this.components) component.update();
  }
}
