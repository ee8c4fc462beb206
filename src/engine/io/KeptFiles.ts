/** Files that are asked for once and then kept: what has come once needs no network again. */
export class KeptFiles<Content> {
  private readonly files = new Map<string, Promise<Content>>();
  private readonly arrived = new Set<string>();

  constructor(private readonly read: (url: string) => Promise<Content>) {}

  has(url: string): boolean {
    return this.arrived.has(url);
  }

  get(url: string): Promise<Content> {
    const known = this.files.get(url);
    if (known) return known;
    const file = this.read(url);
    this.files.set(url, file);
    file.then(
      () => this.arrived.add(url),
      // One that failed is asked for again the next time.
      () => this.files.delete(url),
    );
    return file;
  }
}
