import { DOMAdapter, ImageSource, Rectangle, Texture, type TextureSource } from 'pixi.js';
import { files } from '../io/Files';
import { KeptFiles } from '../io/KeptFiles';
import { loader, type ResourceReader } from '../io/Loader';
import { reportFault } from '../time/reportFault';
import { Sheet } from './Sheet';
import type { Tone } from './Tone';

interface AtlasFile {
  pictures: string[];
  /** How many of its pixels, in a row, stand for one of the stage's. */
  resolution: number;
  frames: Record<string, { page: number; x: number; y: number; w: number; h: number }>;
}

/** Where a picture lies. */
interface Place {
  sheet: Sheet;
  /** None: it is all of the sheet. */
  frame?: Rectangle;
  /** Its size on the stage. */
  size: Rectangle;
}

interface Waiting {
  owner: object;
  handler: (texture: Texture) => void;
}

const PICTURE = /\.(png|jpe?g|webp|gif)$/i;
const ADDRESS = /^(https?:|data:|blob:)/;
const PACK = 'subpkg/';
const SMALL_WIDTH = 240;

/** The natural size of a picture, whatever number of pixels it has. */
const sized = (width: number, height: number) => new Rectangle(0, 0, width, height);

/** Pictures by their path, whether they are files of their own, parts of an atlas or outside addresses. */
export class Pictures implements ResourceReader {
  /** Tells where the packed pictures lie. */
  readonly atlases = `${PACK}atlases.json`;
  private readonly files = new KeptFiles(async (url) => new Blob([await files.read(url)]));
  private opening: Promise<boolean> | undefined;
  /** Where each picture lies: the packed ones, once their list has come, and files of their own that were opened. */
  private readonly places = new Map<string, Place>();
  /** What can't be opened again: drawings, and pictures from other sites, which may be gone. */
  private readonly drawn = new Map<string, Texture>();
  private readonly waiting = new Map<string, Waiting[]>();
  private readonly parts = new WeakMap<Texture, Map<string, Texture>>();

  reads(path: string): boolean {
    return PICTURE.test(path) || ADDRESS.test(path) || path === this.atlases;
  }

  has(path: string): boolean {
    return this.get(path) !== undefined;
  }

  isAtHand(path: string): boolean {
    const sheet = this.places.get(path)?.sheet;
    return sheet !== undefined && (sheet.wasOpen || this.files.has(sheet.url));
  }

  get(path: string): Texture | undefined {
    const { sheet, frame, size } = this.places.get(path) ?? {};
    return this.drawn.get(path) ?? sheet?.cut(path, frame, size);
  }

  /** Which of these pictures have yet to come, or to be opened again. */
  missing(paths: readonly string[]): string[] {
    return paths.filter((path) => this.places.has(path) && !this.has(path));
  }

  /** How large a picture is on the stage, also before it has come, if it is a packed one. */
  sizeOf(path: string): { width: number; height: number } | undefined {
    return this.drawn.get(path) ?? this.places.get(path)?.size;
  }

  /** Calls at once when the picture is there, else loads it and calls when it comes. */
  whenLoaded(path: string, owner: object, handler: (texture: Texture) => void) {
    const texture = this.get(path);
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
    const isPacked = path.startsWith(PACK) && (await this.openAtlases());
    if (path === this.atlases) {
      if (!isPacked) throw new Error('No atlases');
      return;
    }
    if (ADDRESS.test(path)) this.drawn.set(path, new Texture({ source: await this.readPicture(url) }));
    else await this.openSheet(path, url);
    this.tell(path);
  }

  /** Brings a drawing in under a path, as if it had been loaded. */
  addDrawn(path: string, drawing: HTMLCanvasElement | HTMLImageElement) {
    this.drawn.set(path, new Texture({ source: new ImageSource({ resource: drawing }) }));
    this.tell(path);
  }

  /** Keeps a small copy of a picture under another path, to stand in for it while it is opened again. */
  keepSmall(path: string, copy: string) {
    const { source, width = 0, height = 0 } = this.get(path) ?? {};
    if (!source?.resource || this.drawn.has(copy)) return;
    const canvas = DOMAdapter.get().createCanvas(SMALL_WIDTH, Math.round((SMALL_WIDTH * height) / width));
    canvas.getContext('2d')?.drawImage(source.resource, 0, 0, canvas.width, canvas.height);
    this.drawn.set(copy, new Texture({ source: new ImageSource({ resource: canvas }) }));
  }

  release(path: string) {
    this.drawn.delete(path);
  }

  /** Closes the sheets with these pictures at once, unless one of them is still shown. */
  close(paths: readonly string[]) {
    for (const path of paths) this.places.get(path)?.sheet.close();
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
    const bitmap = await createImageBitmap(await this.files.get(url), { premultiplyAlpha: 'premultiply' });
    return new ImageSource({ resource: bitmap, alphaMode: 'premultiplied-alpha' });
  }

  private derived(texture: Texture, key: string, make: () => Texture): Texture {
    const known = this.parts.get(texture) ?? new Map<string, Texture>();
    this.parts.set(texture, known);
    const made = known.get(key) ?? make();
    known.set(key, made);
    return made;
  }

  private async openSheet(path: string, url: string) {
    const known = this.places.get(path);
    const sheet = known?.sheet ?? this.sheetOf(url);
    await sheet.open();
    if (known) return;
    const { width = 0, height = 0 } = sheet.cut(path) ?? {};
    this.places.set(path, { sheet, size: sized(width, height) });
  }

  private sheetOf(url: string): Sheet {
    return new Sheet(url, () => this.readPicture(url));
  }

  /** Calls whoever has waited for a picture. */
  private tell(path: string) {
    const texture = this.get(path);
    const list = this.waiting.get(path) ?? [];
    this.waiting.delete(path);
    if (texture) for (const { owner, handler } of list) handler.call(owner, texture);
  }

  /**
   * Fetches all packed pictures, one sheet after the other while nothing else is loaded, and leaves them packed: opened,
   * they would fill a phone.
   */
  async fetchAll() {
    for (const { url } of new Set([...this.places.values()].map(({ sheet }) => sheet))) {
      await loader.idle();
      // The browser takes its copy now, not in the frame that opens a window.
      await this.files.get(url).catch(() => {});
    }
  }

  /** Whether the list is there; without it all pictures are files of their own. */
  private openAtlases(): Promise<boolean> {
    this.opening ??= files
      .readText(loader.urlOf(this.atlases))
      .then((text) => {
        const atlases: AtlasFile[] = JSON.parse(text);
        for (const atlas of atlases) this.open(atlas);
        return true;
      })
      .catch((fault) => {
        reportFault(fault);
        // The next picture asks again.
        this.opening = undefined;
        return false;
      });
    return this.opening;
  }

  private open({ pictures: sheets, resolution, frames }: AtlasFile) {
    const pages = sheets.map((file) => this.sheetOf(loader.urlOf(PACK + file)));
    for (const [picture, { page, x, y, w, h }] of Object.entries(frames)) {
      // Natural sizes are whole numbers: half pixels at the edges were filled up.
      const size = sized(Math.round(w / resolution), Math.round(h / resolution));
      this.places.set(picture, { sheet: pages[page], frame: new Rectangle(x, y, w, h), size });
    }
  }
}

export const pictures = new Pictures();
loader.addReader(pictures);
