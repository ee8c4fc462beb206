import { Control, stage, timer } from '../engine';

const DOTS = 9;
const RADIUS = 34;
/** Lets the white dots stand out on a white window, too. */
const SHADE = { radius: 60, color: '#10183a', alpha: 0.6 };
/** ms without a sign of waiting. */
const SHORT_WAIT = 250;

/** Turns in the middle of the screen, and takes all touches, while something is on its way: until it is destroyed. */
export class WaitingRing extends Control {
  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true });
    timer.after(SHORT_WAIT, this, this.show);
  }

  private show() {
    const ring = Object.assign(this.addChild(new Control()), { centerX: 0, centerY: 0 });
    ring.graphics.circle(0, 0, SHADE.radius, SHADE.color, SHADE.alpha);
    for (let dot = 0; dot < DOTS; dot++) {
      const angle = (dot / DOTS) * 2 * Math.PI;
      ring.graphics.circle(RADIUS * Math.cos(angle), RADIUS * Math.sin(angle), 7, '#ffffff', (dot + 1) / DOTS);
    }
    timer.everyFrame(this, () => {
      ring.rotation += 5;
    });
    stage.addChild(this);
  }
}
