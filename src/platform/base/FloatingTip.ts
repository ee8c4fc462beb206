import { stage, Tween, timer } from '../../engine';
import { TipsUI } from '../ui/TipsUI';

/** ms. Whoever has more than a few letters to read gets longer. */
const TIME = { least: 1000, eachLetter: 100, drop: 250, rise: 500 };
const FEW_LETTERS = 10;
const OVER_SCENE = { start: { centerY: -120 }, end: { centerY: -200 } };
/** At the upper edge it covers neither texts nor buttons of a window, and drops in there, so that one looks. */
const OVER_WINDOW = { start: { top: -70, scaleX: 0.8, scaleY: 0.8 }, rest: { top: 4 }, end: { top: -70 } };

/** A few words for the player on a strip that rises and fades by itself. */
export class FloatingTip extends TipsUI {
  private readonly shownAt = timer.now;
  private readonly way = stage.hasWindow ? OVER_WINDOW : OVER_SCENE;

  constructor(text: string) {
    super();
    this.TXT.text = text;
    Object.assign(this, this.way.start);
    if ('rest' in this.way) Tween.to<FloatingTip>(this, this.way.rest, TIME.drop, { ease: 'backOut' });
    this.leaveAfter(TIME.least + TIME.eachLetter * Math.max(0, text.length - FEW_LETTERS));
  }

  /**
   * A newer one lies over it: it stays no longer than a short one, and can be read again as it rises, unless both say
   * the same.
   */
  giveWay(text: string) {
    if (this.destroyed) return;
    this.visible = this.TXT.text !== text;
    if (!timer.has(this, this.leave)) return;
    this.TXT.visible = false;
    timer.clear(this, this.leave);
    this.leaveAfter(Math.max(0, this.shownAt + TIME.least - timer.now));
  }

  private leaveAfter(ms: number) {
    timer.after(ms, this, this.leave);
  }

  private leave() {
    this.TXT.visible = true;
    Tween.to<FloatingTip>(this, { ...this.way.end, alpha: 0 }, TIME.rise, { onDone: () => this.destroy() });
  }
}
