import { type Rectangle, Texture, type TextureSource } from 'pixi.js';
import { pictureFiles } from '../space/pictures';
import { hostTimer } from '../time/hostTimer';
import { foresight } from './Foresight';
import { spares } from './Spares';

/** ms for which any sheet stays open that nobody shows. */
const REST = 60_000;
/** ms out of view after which it counts as another view. */
const PAUSE = 100;

/**
 * A file with one picture or many. Opened, it takes fifty times as much room as packed: it stays open for whoever shows
 * one of its pictures, or has hidden it, and for a while longer.
 */
export class Sheet {
  private static readonly bySource = new WeakMap<TextureSource, Sheet>();
  /** Just opened: the graphics card has yet to get them. */
  private static readonly fresh = new Set<Sheet>();
  /** Called when there is one more, before whoever waits for it hears of it. */
  static onFresh = () => {};

  /** From now on it can be opened without a network. */
  wasOpen = false;
  /** How often it has come into view. */
  views = 0;
  private opened: TextureSource | null = null;
  private opening: Promise<void> | undefined;
  private readonly textures = new Map<string, Texture>();
  private users = 0;
  private leftAt = -PAUSE;
  private stopRest = () => {};

  constructor(
    readonly url: string,
    private readonly read: () => Promise<TextureSource>,
  ) {}

  /** The sheet that a texture was cut out of; a drawing has none. */
  static of(texture: Texture): Sheet | undefined {
    return Sheet.bySource.get(texture.source);
  }

  /** The next one that the graphics card gets: all at once they would hold up the window that needs them. */
  static takeFresh(): TextureSource | undefined {
    for (const sheet of Sheet.fresh) {
      Sheet.fresh.delete(sheet);
      if (sheet.opened) return sheet.opened;
    }
    return undefined;
  }

  /** Its pixels, while it is open. */
  get source(): TextureSource | null {
    return this.opened;
  }

  get pixels(): number {
    return this.opened ? this.opened.pixelWidth * this.opened.pixelHeight : 0;
  }

  open(): Promise<void> {
    if (this.opened) {
      this.rest();
      return Promise.resolve();
    }
    this.opening ??= this.read()
      .then((source) => {
        this.opened = source;
        this.wasOpen = true;
        Sheet.bySource.set(source, this);
        Sheet.fresh.add(this);
        Sheet.onFresh();
        this.rest();
      })
      .finally(() => {
        this.opening = undefined;
      });
    return this.opening;
  }

  /** One of its pictures, while it is open; without a frame all of it. */
  cut(path: string, frame?: Rectangle, size?: Rectangle): Texture | undefined {
    const { source, textures } = this;
    if (!source) return undefined;
    const texture = textures.get(path) ?? new Texture({ source, frame, orig: size });
    textures.set(path, texture);
    return texture;
  }

  /** Somebody shows one of its pictures until `leave`. */
  join() {
    if (this.users === 0) {
      if (performance.now() - this.leftAt >= PAUSE) this.views++;
      foresight.see(this);
      this.stay();
    }
    this.users++;
  }

  leave() {
    this.users--;
    if (this.users > 0) return;
    this.leftAt = performance.now();
    this.rest();
  }

  /** Unless one of its pictures is shown. */
  close() {
    const { source } = this;
    if (!source || this.users > 0) return;
    this.stay();
    this.opened = null;
    this.textures.clear();
    source.unload();
    pictureFiles.letGo(source.resource);
  }

  private stay() {
    this.stopRest();
    spares.remove(this);
  }

  private rest() {
    this.stay();
    if (this.users === 0) this.stopRest = hostTimer.after(REST, () => spares.add(this));
  }
}
