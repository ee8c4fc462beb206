import { unzipSync } from 'fflate';

/** A host's folder of downloaded files, for as long as the page lasts. */
export class HostFolder {
  private readonly files = new Map<string, Uint8Array>();
  private readonly folders = new Set<string>();

  has(path: string): boolean {
    const name = path.replace(/\/$/, '');
    return this.files.has(name) || this.folders.has(name) || this.list(name).length > 0;
  }

  makeFolder(path: string) {
    this.folders.add(path.replace(/\/$/, ''));
  }

  /** The names right below a folder. */
  list(folder: string): string[] {
    const start = `${folder.replace(/\/$/, '')}/`;
    const below = [...this.files.keys(), ...this.folders].filter((path) => path.startsWith(start));
    return [...new Set(below.map((path) => path.slice(start.length).split('/')[0]))];
  }

  isFolder(path: string): boolean {
    return this.has(path) && !this.files.has(path);
  }

  removeFolder(path: string) {
    if (!this.isFolder(path)) throw new Error(`${path} is no folder`);
    const name = path.replace(/\/$/, '');
    for (const one of [...this.files.keys()]) if (one.startsWith(`${name}/`)) this.files.delete(one);
    for (const one of [...this.folders]) if (`${one}/`.startsWith(`${name}/`)) this.folders.delete(one);
  }

  removeFile(path: string) {
    if (!this.files.delete(path)) throw new Error(`${path} is no file`);
  }

  write(path: string, bytes: Uint8Array) {
    this.files.set(path, bytes);
  }

  read(path: string): Uint8Array<ArrayBuffer> | undefined {
    const bytes = this.files.get(path);
    return bytes && new Uint8Array(bytes);
  }

  unzip(zip: string, folder: string) {
    const packed = this.files.get(zip);
    if (!packed) throw new Error(`${zip} isn't there`);
    for (const [name, bytes] of Object.entries(unzipSync(packed))) this.write(folder + name, bytes);
  }
}
