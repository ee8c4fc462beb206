import { Box } from './Box';
import { Clip } from './Clip';
import { Scroller } from './Scroller';

/** Shows only what lies within its rectangle, and scrolls up and down when it may. */
export class Panel extends Box {
  private readonly clip = new Clip();
  private readonly scroller = new Scroller(this, () => this.shiftContent(0, -this.scroller.position));
  private canScroll = false;

  constructor() {
    super();
    this.addEffect(this.clip);
  }

  /** Whether the finger scrolls content that is higher than the panel. */
  get scrollable(): boolean {
    return this.canScroll;
  }
  set scrollable(value: boolean) {
    this.canScroll = value;
    this.measureContent();
  }

  get scrollY(): number {
    return this.scroller.position;
  }
  set scrollY(value: number) {
    this.measureContent();
    this.scroller.position = value;
  }

  override destroy() {
    if (!this.destroyed) this.scroller.destroy();
    super.destroy();
  }

  protected override get clips(): boolean {
    return true;
  }

  protected override arrange() {
    this.clip.width = this.width;
    this.clip.height = this.height;
    this.measureContent();
  }

  private measureContent() {
    this.scroller.max = this.canScroll ? this.measureHeight() - this.height : 0;
  }
}
