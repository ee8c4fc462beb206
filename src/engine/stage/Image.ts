import type { Texture } from 'pixi.js';
import { Control } from './Control';
import { Picture } from './Picture';

/** A picture by its path; without a width of its own it is as large as the picture. */
export class Image extends Control {
  private isBackground = false;
  protected readonly picture = new Picture(
    (node, earlier) => this.addOwnNode(node, earlier),
    () => this.invalidate(),
  );

  constructor(skin = '') {
    super();
    this.skin = skin;
  }

  /** The picture's path or outside address; empty for none. */
  get skin(): string {
    return this.picture.skin;
  }
  set skin(value: string) {
    this.picture.skin = value;
  }

  /** Borders that keep their size when the picture is stretched: top, right, bottom, left. */
  get sizeGrid(): string {
    return this.picture.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.picture.sizeGrid = value;
  }

  /** It fills the screen in its own shape: what doesn't fit lies beyond the edges. */
  get background(): boolean {
    return this.isBackground;
  }
  set background(value: boolean) {
    this.isBackground = value;
    this.invalidate();
  }

  override destroy() {
    if (!this.destroyed) this.picture.destroy();
    super.destroy();
  }

  protected override measureWidth(): number {
    return this.picture.naturalWidth || super.measureWidth();
  }

  protected override measureHeight(): number {
    return this.picture.naturalHeight || super.measureHeight();
  }

  protected override arrange() {
    const { picture, width, height } = this;
    if (!this.isBackground || !picture.naturalWidth) {
      picture.place(0, 0, width, height);
      return;
    }
    const scale = Math.max(width / picture.naturalWidth, height / picture.naturalHeight);
    const [wide, high] = [picture.naturalWidth * scale, picture.naturalHeight * scale];
    picture.place((width - wide) / 2, (height - high) / 2, wide, high);
  }

  protected override toneChanged() {
    this.picture.setTone(this.tone);
  }
}

/** A picture that takes a texture made elsewhere as well as a path. */
export class Sprite extends Image {
  get texture(): Texture | null {
    return this.picture.texture;
  }
  set texture(value: Texture | string | null) {
    if (typeof value === 'string') this.skin = value;
    else this.picture.show(value);
  }
}
