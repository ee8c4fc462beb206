import { NineSliceSprite, Sprite, Texture } from 'pixi.js';
import { pictures } from './Pictures';
import { Sheet } from './Sheet';
import type { Tone } from './Tone';

/** Top, right, bottom and left borders that keep their size, in pixels. */
type Borders = readonly [number, number, number, number];

/** One picture inside a control, chosen by its path, perhaps with borders or cut into parts. */
export class Picture {
  private path = '';
  private whole: Texture | null = null;
  /** It stays open for this picture, shown or hidden. */
  private sheet: Sheet | undefined;
  private isDestroyed = false;
  private borders: Borders | null = null;
  private parts = 1;
  private part = 0;
  private tone: Tone | null = null;
  /** Made when it first shows: many pictures of a window never do. */
  private node: Sprite | NineSliceSprite | null = null;
  private shade = 0xffffff;

  /** `add` puts a node into the control, perhaps in place of an earlier one; `changed` hears of a new natural size. */
  constructor(
    private readonly add: (node: object, earlier?: object) => void,
    private readonly changed: () => void,
  ) {}

  get skin(): string {
    return this.path;
  }
  set skin(path: string) {
    if (path === this.path) return;
    if (this.path) pictures.forget(this.path, this);
    this.path = path;
    // Until the new picture comes nothing shows: a cell used again must not keep the icon of another item.
    if (!pictures.has(path)) this.show(null);
    if (path) pictures.whenLoaded(path, this, this.show);
  }

  /** A texture from elsewhere in place of a path. */
  show(texture: Texture | null) {
    this.stayWith(texture);
    this.whole = texture;
    this.refresh();
    this.changed();
  }

  get texture(): Texture | null {
    return this.whole;
  }

  get naturalWidth(): number {
    return this.size?.width ?? 0;
  }

  get naturalHeight(): number {
    return (this.size?.height ?? 0) / this.parts;
  }

  private get size(): { width: number; height: number } | undefined {
    return this.whole ?? pictures.sizeOf(this.path);
  }

  get sizeGrid(): string {
    return this.borders?.join() ?? '';
  }
  set sizeGrid(text: string) {
    const [top = 0, right = 0, bottom = 0, left = 0] = text.split(',').map(Number);
    this.borders = top || right || bottom || left ? [top, right, bottom, left] : null;
    this.refresh();
    this.changed();
  }

  /** The widths of the left and right borders together. */
  get borderWidth(): number {
    return this.borders ? this.borders[1] + this.borders[3] : 0;
  }

  /** The picture holds several parts, one below the other; one of them shows. */
  split(parts: number, part: number) {
    if (parts === this.parts && part === this.part) return;
    const resized = parts !== this.parts;
    this.parts = parts;
    this.part = part;
    this.refresh();
    if (resized) this.changed();
  }

  setTone(tone: Tone | null) {
    this.tone = tone;
    this.refresh();
  }

  /** Multiplies the colours. */
  set tint(color: number) {
    this.shade = color;
    this.refresh();
  }

  place(x: number, y: number, width: number, height: number) {
    if (!this.whole && !this.node) return;
    const node = this.nodeForBorders();
    node.visible = width > 0 && height > 0;
    if (!node.visible) return;
    node.position.set(x, y);
    if (node instanceof NineSliceSprite && this.borders) {
      // Borders that don't fit shrink together, so that the corners keep their shape.
      const [top, right, bottom, left] = this.borders;
      const fit = Math.min(1, width / Math.max(1, left + right), height / Math.max(1, top + bottom));
      node.scale.set(fit);
      node.setSize(width / fit, height / fit);
    } else {
      node.setSize(width, height);
    }
  }

  destroy() {
    if (this.path) pictures.forget(this.path, this);
    this.path = '';
    this.stayWith(null);
    this.isDestroyed = true;
  }

  private stayWith(texture: Texture | null) {
    const sheet = texture && !this.isDestroyed ? Sheet.of(texture) : undefined;
    sheet?.join();
    this.sheet?.leave();
    this.sheet = sheet;
  }

  private refresh() {
    const { node, whole } = this;
    if (!node) return;
    // Without a picture it would be drawn, too, and is often as large as the screen.
    node.renderable = whole !== null;
    node.tint = this.shade;
    if (!whole) return;
    node.texture = pictures.toned(pictures.part(whole, this.part, this.parts), this.tone);
    if (node instanceof NineSliceSprite && this.borders) {
      const [top, right, bottom, left] = this.borders;
      Object.assign(node, { topHeight: top, rightWidth: right, bottomHeight: bottom, leftWidth: left });
    }
  }

  private nodeForBorders(): Sprite | NineSliceSprite {
    const earlier = this.node;
    const isSliced = this.borders !== null;
    if (earlier && earlier instanceof NineSliceSprite === isSliced) return earlier;
    const node = isSliced ? new NineSliceSprite(Texture.EMPTY) : new Sprite();
    this.node = node;
    this.add(node, earlier ?? undefined);
    earlier?.destroy();
    this.refresh();
    return node;
  }
}
