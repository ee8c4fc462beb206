import { Control } from './Control';
import { Picture } from './Picture';

/** A track with a fill; the fill's picture has "$bar" before the extension. */
export class ProgressBar extends Control {
  private readonly track = this.makePicture();
  private readonly fill = this.makePicture();
  private filled = 0;

  get skin(): string {
    return this.track.skin;
  }
  set skin(value: string) {
    this.track.skin = value;
    this.fill.skin = value.replace(/(\.\w+)$/, '$$bar$1');
  }

  get sizeGrid(): string {
    return this.track.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.track.sizeGrid = value;
    this.fill.sizeGrid = value;
  }

  /** 0 to 1. */
  get value(): number {
    return this.filled;
  }
  set value(value: number) {
    const filled = Math.max(0, Math.min(value || 0, 1));
    if (filled === this.filled) return;
    this.filled = filled;
    this.queue();
    this.events.event('change');
  }

  override destroy() {
    if (!this.destroyed) {
      this.track.destroy();
      this.fill.destroy();
    }
    super.destroy();
  }

  protected override measureWidth(): number {
    return this.track.naturalWidth;
  }

  protected override measureHeight(): number {
    return this.track.naturalHeight;
  }

  protected override arrange() {
    const { width, height, filled } = this;
    this.track.place(0, 0, width, height);
    // A short fill keeps both of its round ends.
    this.fill.place(0, 0, filled > 0 ? Math.min(width, Math.max(this.fill.borderWidth, width * filled)) : 0, height);
  }

  protected override toneChanged() {
    this.track.setTone(this.tone);
    this.fill.setTone(this.tone);
  }

  private makePicture(): Picture {
    return new Picture(
      (node, earlier) => this.addOwnNode(node, earlier),
      () => this.invalidate(),
    );
  }
}
