import { Button } from './Button';
import type { Control } from './Control';
import { Fingertip } from './Fingertip';
import { List } from './List';
import type { Point } from './Placed';
import { stage } from './Stage';

/** Numbers on a button count, up or down: what it does stays the same. */
const wordsOn = (control: Control | null) =>
  control instanceof Button ? control.label.replace(/[\d\s.,:/()]+/g, '') : '';

function* around(control: Control | null) {
  for (let one = control; one && one !== stage.root; one = one.parent) yield one;
}

/** What a finger hits at a point of the stage, and how that looks. */
export class Sight {
  readonly window: Control | null;
  private readonly target: Control | null;
  private readonly words: string;
  /** How many rows the list has that is hit, if it is one. */
  private readonly rows: number;
  /** A tap does something here, and may change what is there. */
  readonly isButton: boolean;

  constructor(point: Point) {
    this.target = Fingertip.find(point);
    this.window = stage.windowOf(this.target);
    this.words = wordsOn(this.target);
    const chain = [...around(this.target)];
    this.rows = chain.find((one) => one instanceof List)?.array.length ?? 0;
    this.isButton = chain.some((one) => one.hearsClicks);
  }

  /** Whether something else is there now, for which a finger that hit this one was not meant. */
  isGone(now: Sight): boolean {
    const { target } = this;
    if (now.window !== this.window) return true;
    if (!this.isButton) return false;
    if (!target?.isShown) return true;
    // A stick comes to the finger by itself.
    if (now.target !== target) return now.isButton;
    return now.words !== this.words || now.rows < this.rows;
  }
}
