import { DOMAdapter, ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { files } from '../io/Files';
import { loader, type ResourceReader } from '../io/Loader';
import type { Tone } from './Tone';

interface AtlasFile {
  pictures: string[];
  /** How many of its pixels, in a row, stand for one of the stage's. */
  resolution: number;
  frames: Record<string, { page: number; x: number; y: number; w: number; h: number }>;
}

interface Atlas extends AtlasFile {
  folder: string;
  pages: Map<number, Promise<TextureSource>>;
}

interface Waiting {
  owner: object;
  handler: (texture: Texture) => void;
}

const PICTURE = /\.(png|jpe?g|webp|gif)$/i;
const ADDRESS = /^(https?:|data:|blob:)/;
/** The folders of small pictures that are packed into one file. */
const PACKED = 'GameUI createhelp more icon buff tx map exp FourCartoon skin Activity pvp forever'.split(' ');
const atlasOf = (folder: string) => `subpkg/${folder}.atlas`;

/** The natural size of a picture, whatever number of pixels it has. */
const sized = (width: number, height: number) => new Rectangle(0, 0, width, height);

/** Pictures by their path, whether they are files of their own, parts of an atlas or outside addresses. */
export class Pictures implements ResourceReader {
  /** To load all small pictures at once. */
  readonly atlasFiles: readonly string[] = PACKED.map(atlasOf);
  private readonly textures = new Map<string, Texture>();
  private readonly atlases = new Map<string, Promise<Atlas | null>>();
  private readonly waiting = new Map<string, Waiting[]>();
  private readonly parts = new WeakMap<Texture, Map<string, Texture>>();

  reads(path: string): boolean {
    return PICTURE.test(path) || ADDRESS.test(path) || path.endsWith('.atlas');
  }

  has(path: string): boolean {
    return this.textures.has(path);
  }

  get(path: string): Texture | undefined {
    return this.textures.get(path);
  }

  /** Calls at once when the picture is there, else loads it and calls when it comes. */
  whenLoaded(path: string, owner: object, handler: (texture: Texture) => void) {
    const texture = this.textures.get(path);
    if (texture) {
      handler.call(owner, texture);
      return;
    }
    const list = this.waiting.get(path) ?? [];
    list.push({ owner, handler });
    this.waiting.set(path, list);
    loader.loadFirst(path);
  }

  /** The owner waits for this picture no longer. */
  forget(path: string, owner: object) {
    const list = this.waiting.get(path);
    if (list)
      this.waiting.set(
        path,
        list.filter((one) => one.owner !== owner),
      );
  }

  async load(path: string, url: string) {
    if (path.endsWith('.atlas')) {
      const atlas = await this.openAtlas(path);
      if (!atlas) throw new Error(`No atlas ${path}`);
      await Promise.all(Object.keys(atlas.frames).map((frame) => this.load(frame, '')));
      return;
    }
    const texture = (await this.fromAtlas(path)) ?? new Texture({ source: await this.readPicture(url) });
    this.add(path, texture);
  }

  /** Brings a drawing in under a path, as if it had been loaded. */
  addDrawn(path: string, canvas: HTMLCanvasElement) {
    this.add(path, new Texture({ source: new ImageSource({ resource: canvas }) }));
  }

  /** The same with a texture. */
  add(path: string, texture: Texture) {
    this.textures.set(path, texture);
    const list = this.waiting.get(path) ?? [];
    this.waiting.delete(path);
    for (const { owner, handler } of list) handler.call(owner, texture);
  }

  release(path: string) {
    const texture = this.textures.get(path);
    this.textures.delete(path);
    // A control that still shows it keeps the picture; it goes back to the graphics card when drawn.
    if (texture?.noFrame) texture.source.unload();
  }

  /** One of several equal parts, counted from the top. */
  part(texture: Texture, index: number, count: number): Texture {
    if (count <= 1) return texture;
    return this.derived(texture, `${index}/${count}`, () => {
      const { x, y, width, height } = texture.frame;
      const partHeight = height / count;
      const frame = new Rectangle(x, y + partHeight * Math.min(index, count - 1), width, partHeight);
      return new Texture({ source: texture.source, frame, orig: sized(texture.width, texture.height / count) });
    });
  }

  /** The same picture in other colours. */
  toned(texture: Texture, tone: Tone | null): Texture {
    const { resource } = texture.source;
    if (!tone || !resource) return texture;
    return this.derived(texture, tone.key, () => {
      const { x, y, width, height } = texture.frame;
      const canvas = DOMAdapter.get().createCanvas(Math.ceil(width), Math.ceil(height));
      // Reading pixels back from the graphics card takes many times as long as drawing without it.
      const context = canvas.getContext('2d', { willReadFrequently: true });
      if (!context) return texture;
      context.drawImage(resource, x, y, width, height, 0, 0, width, height);
      const image = context.getImageData(0, 0, canvas.width, canvas.height);
      tone.apply(image.data);
      context.putImageData(image, 0, 0);
      return new Texture({
        source: new ImageSource({ resource: canvas, alphaMode: 'premultiply-alpha-on-upload' }),
        orig: sized(texture.width, texture.height),
      });
    });
  }

  /** Reads one picture file; hosts that decode pictures their own way replace it. */
  async readPicture(url: string): Promise<TextureSource> {
    const bitmap = await createImageBitmap(new Blob([await files.read(url)]), { premultiplyAlpha: 'premultiply' });
    return new ImageSource({ resource: bitmap, alphaMode: 'premultiplied-alpha' });
  }

  private derived(texture: Texture, key: string, make: () => Texture): Texture {
    const known = this.parts.get(texture) ?? new Map<string, Texture>();
    this.parts.set(texture, known);
    const made = known.get(key) ?? make();
    known.set(key, made);
    return made;
  }

  private async fromAtlas(path: string): Promise<Texture | undefined> {
    const folder = /^subpkg\/([^/]+)\//.exec(path)?.[1];
    if (!folder || !PACKED.includes(folder)) return undefined;
    const atlas = await this.openAtlas(atlasOf(folder));
    const place = atlas?.frames[path];
    if (!atlas || !place) return undefined;
    const page =
      atlas.pages.get(place.page) ?? this.readPicture(loader.urlOf(atlas.folder + atlas.pictures[place.page]));
    atlas.pages.set(place.page, page);
    page.catch(() => atlas.pages.delete(place.page));
    const { x, y, w, h } = place;
    return new Texture({
      source: await page,
      frame: new Rectangle(x, y, w, h),
      // Natural sizes are whole numbers: half pixels at the edges were filled up.
      orig: sized(Math.round(w / atlas.resolution), Math.round(h / atlas.resolution)),
    });
  }

  /** null when there is no such atlas: its pictures are then files of their own. */
  private openAtlas(path: string): Promise<Atlas | null> {
    const known = this.atlases.get(path);
    if (known) return known;
    const opened = files
      .readText(loader.urlOf(path))
      .then((text): Atlas => {
        const file: AtlasFile = JSON.parse(text);
        return { ...file, folder: path.slice(0, path.lastIndexOf('/') + 1), pages: new Map() };
      })
      .catch(() => {
        // The next picture asks again.
        this.atlases.delete(path);
        return null;
      });
    this.atlases.set(path, opened);
    return opened;
  }
}

export const pictures = new Pictures();
loader.addReader(pictures);
