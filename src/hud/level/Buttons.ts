import type { Control, Touch } from '../../engine';

type Press = 'click' | 'down' | 'up' | 'over' | 'out';

/** The HUD's buttons, from its opening until it closes or a launch takes them away. */
export class Buttons {
  private readonly releases: (() => void)[] = [];

  on(control: Control, press: Press, owner: object, handler: (touch: Touch) => void) {
    control.events.on(press, owner, handler);
    this.releases.push(() => control.events.off(press, owner, handler));
  }

  release() {
    for (const release of this.releases.splice(0)) release();
  }
}
