const FAMILY = 1;
/** What the numbers of a whole font file add up to. */
const SUM = 0xb1b0afba;

/** What a .ttf file calls its font. Texts in it have two bytes a letter. */
export class FontNames {
  private readonly view: DataView;
  private readonly start: number;

  constructor(private readonly font: Uint8Array) {
    this.view = new DataView(font.buffer, font.byteOffset, font.byteLength);
    this.start = this.view.getUint32(this.entryOf('name') + 8);
  }

  /** By this name phones find it. */
  get family(): string {
    const { view, start } = this;
    const texts = start + view.getUint16(start + 4);
    for (let i = 0; i < view.getUint16(start + 2); i++) {
      const record = start + 6 + 12 * i;
      if (view.getUint16(record + 6) !== FAMILY) continue;
      const [length, place] = [view.getUint16(record + 8), texts + view.getUint16(record + 10)];
      return this.letters(place, length / 2);
    }
    return '';
  }

  /** Puts a word in the place of another one that is as long. */
  replace(word: string, by: string) {
    const { view, start } = this;
    const entry = this.entryOf('name');
    const length = view.getUint32(entry + 12);
    for (let at = start; at <= start + length - 2 * word.length; at++) {
      if (this.letters(at, word.length) !== word) continue;
      for (let i = 0; i < word.length; i++) view.setUint16(at + 2 * i, by.charCodeAt(i));
    }
    view.setUint32(entry + 4, this.sum(start, length));
    const total = view.getUint32(this.entryOf('head') + 8) + 8;
    view.setUint32(total, 0);
    view.setUint32(total, SUM - this.sum(0, this.font.length));
  }

  private letters(start: number, count: number): string {
    return String.fromCharCode(...Array.from({ length: count }, (_, i) => this.view.getUint16(start + 2 * i)));
  }

  /** Where the file says what it holds under a tag: the sum of its numbers, its place and its length. */
  private entryOf(tag: string): number {
    for (let entry = 12; entry < 12 + 16 * this.view.getUint16(4); entry += 16) {
      if (String.fromCharCode(...this.font.subarray(entry, entry + 4)) === tag) return entry;
    }
    throw new Error(`This is no font: it has no ${tag}`);
  }

  private sum(start: number, length: number): number {
    let sum = 0;
    for (let at = start; at < start + length; at += 4) sum += this.view.getUint32(at);
    return sum >>> 0;
  }
}
