import type { Texture } from 'pixi.js';
import { Control } from './Control';
import { Picture } from './Picture';

/** A picture by its path; without a width of its own it is as large as the picture. */
export class Image extends Control {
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
    this.picture.place(0, 0, this.width, this.height);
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
