import { Box } from './Box';
import { Clip } from './Clip';
import { Scroller } from './Scroller';

/** Shows only what lies within its rectangle, and scrolls up and down when it may. */
export class Panel extends Box {
  private readonly clip = new Clip();
  private readonly scroller = new Scroller(
    this,
    () => this.contentHeight - this.height,
    () => this.shiftContent(0, -this.scroller.position),
  );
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
    this.scroller.listening = value;
  }

  /** How far the content is scrolled up; it stops at the content's end. */
  get scrollY(): number {
    return this.scroller.position;
  }
  set scrollY(value: number) {
    this.scroller.halt();
    this.scroller.position = value;
  }

  /** Down to the lowest visible child. */
  get contentHeight(): number {
    let height = 0;
    for (const child of this.controls) {
      if (!child.visible || child.bottom !== null || child.centerY !== null) continue;
      height = Math.max(height, child.y + (child.height - child.pivotY) * child.scaleY);
    }
    return height;
  }

  override destroy() {
    if (!this.destroyed) this.scroller.destroy();
    super.destroy();
  }

  override get clips(): boolean {
    return true;
  }

  protected override arrange() {
    this.clip.width = this.width;
    this.clip.height = this.height;
  }
}
