import { SoundManager } from '../../core/SoundManager';
import { Button, type Control, type Touch } from '../../engine';

type Press = 'click' | 'down' | 'up' | 'over' | 'out';

/** Under the finger: everything that a button is made of, a little darker. */
// biome-ignore format: a matrix row a line
const PRESSED = [
  0.75, 0, 0, 0, 0,
  0, 0.75, 0, 0, 0,
  0, 0, 0.75, 0, 0,
  0, 0, 0, 1, 0,
];

/** The HUD's buttons, from its opening until it closes or a launch takes them away. */
export class Buttons {
  private readonly releases: (() => void)[] = [];

  /** What a tap does, after its sound. */
  click(control: Control, act: () => void) {
    this.on(control, 'click', this, () => {
      SoundManager.PlaySound('Button');
      act();
    });
  }

  on(control: Control, press: Press, owner: object, handler: (touch: Touch) => void) {
    control.events.on(press, owner, handler);
    this.releases.push(() => control.events.off(press, owner, handler));
    // A button with a picture of its own darkens by itself.
    if (press === 'click' && !(control instanceof Button && control.skin)) this.darkenPressed(control);
  }

  release() {
    for (const release of this.releases.splice(0)) release();
  }

  private darkenPressed(control: Control) {
    const tone = (matrix: readonly number[] | null) => () => {
      control.colorMatrix = matrix;
    };
    control.events.on('down', this, tone(PRESSED));
    for (const end of ['up', 'out'] as const) control.events.on(end, this, tone(null));
    this.releases.push(() => {
      control.events.offAllCaller(this);
      control.colorMatrix = null;
    });
  }
}
