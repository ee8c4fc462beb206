import { keyboard } from './stage';
import { hostTimer } from './time/hostTimer';

/** ms between two looks at what is typed, and whether the keyboard has gone. */
const LOOK = 300;

/**
 * On some phones the keyboard takes its room from the window. The game stays as large as it was behind it, and moves up
 * to where the text that is typed can be seen.
 */
export class BehindKeyboard {
  private width = 0;
  private height = 0;
  private isBehind = false;
  private stopLooking = () => {};

  constructor(private readonly canvas: HTMLCanvasElement) {}

  /** Whether a window of this size has only made room for the keyboard. */
  stays(width: number, height: number): boolean {
    const { typed } = keyboard.device;
    this.stopLooking();
    if (typed && width === this.width && height < this.height) {
      // Where the game is turned, a field may be longer than the window: its text begins at the upper end.
      const top = Math.min(typed.y + (typed.height - height) / 2, typed.y);
      this.place(`${this.height}px`, `${-Math.max(0, Math.min(top, this.height - height))}px`);
      this.stopLooking = hostTimer.after(LOOK, () => globalThis.dispatchEvent(new Event('resize')));
      this.isBehind = true;
      return true;
    }
    if (this.isBehind) this.place('', '');
    this.isBehind = false;
    this.width = width;
    this.height = height;
    return false;
  }

  private place(height: string, marginTop: string) {
    Object.assign(this.canvas.style, { height, marginTop });
    // Some browsers push the page up as well.
    globalThis.scrollTo(0, 0);
  }
}
