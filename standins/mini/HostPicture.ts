import type { MiniPicture } from '../../src/engine/mini/host';

/** What `createImage` gives: none of the browser's own pictures, and yet contexts can draw it. */
export class HostPicture implements MiniPicture {
  onload = () => {};
  onerror: MiniPicture['onerror'] = () => {};
  width = 0;
  height = 0;
  private address = '';
  private plain: ImageBitmap | undefined;
  private premultiplied: ImageBitmap | undefined;

  constructor(private readonly read: (path: string) => Promise<ArrayBuffer>) {}

  get src(): string {
    return this.address;
  }
  set src(path: string) {
    this.address = path;
    this.plain = undefined;
    this.premultiplied = undefined;
    this.open(path).then(
      () => this.onload(),
      (fault) => this.onerror(fault),
    );
  }

  private async open(path: string) {
    if (!path) throw new Error('createImage:fail no src');
    const blob = new Blob([await this.read(path)]);
    const colorSpaceConversion = 'none';
    this.plain = await createImageBitmap(blob, { premultiplyAlpha: 'none', colorSpaceConversion });
    this.premultiplied = await createImageBitmap(blob, { premultiplyAlpha: 'premultiply', colorSpaceConversion });
    this.width = this.plain.width;
    this.height = this.plain.height;
  }

  decoded(premultiplies: boolean): ImageBitmap | undefined {
    return premultiplies ? this.premultiplied : this.plain;
  }

  /** Has the drawing functions take these pictures, too. */
  static teachContexts() {
    let premultiplies = false;
    const gl = WebGL2RenderingContext.prototype;
    const { pixelStorei } = gl;
    gl.pixelStorei = function (name, value) {
      if (name === gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL) premultiplies = Boolean(value);
      pixelStorei.call(this, name, value);
    };
    const teach = (owner: object, name: string, isPremultiplied: () => boolean) => {
      const taught: (...values: unknown[]) => unknown = Reflect.get(owner, name);
      Reflect.set(owner, name, function (this: unknown, ...values: unknown[]) {
        const drawn = values.map((value) => (value instanceof HostPicture ? value.decoded(isPremultiplied()) : value));
        return Reflect.apply(taught, this, drawn);
      });
    };
    for (const name of ['texImage2D', 'texSubImage2D']) {
      teach(gl, name, () => premultiplies);
    }
    teach(OffscreenCanvasRenderingContext2D.prototype, 'drawImage', () => false);
  }
}
