import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** An icon's inner SVG and the side of its square drawing space. */
export interface IconBody {
  body: string;
  side: number;
}

/** Icons by name. The sets are large, so an entry is cut out of the file's text instead of reading all of it. */
class IconSet {
  private text: Buffer | null = null;
  private readonly known = new Map<string, IconBody>();

  constructor(
    private readonly module: string,
    private readonly side: number,
  ) {}

  get(name: string): IconBody {
    const known = this.known.get(name);
    if (known) return known;
    this.text ??= readFileSync(createRequire(import.meta.url).resolve(`${this.module}/icons.json`));
    const entry = this.text.indexOf(`"${name}": {`);
    if (entry < 0) throw new Error(`${this.module} has no icon "${name}"`);
    const begin = this.text.indexOf('"', this.text.indexOf('"body":', entry) + 7);
    let end = begin + 1;
    while (this.text[end] !== 34 || this.text[end - 1] === 92) end++;
    const icon = { body: JSON.parse(this.text.toString('utf8', begin, end + 1)) as string, side: this.side };
    this.known.set(name, icon);
    return icon;
  }
}

/** Soft coloured icons, and glyphs of one colour. */
export const colouredIcons = new IconSet('@iconify-json/fluent-emoji', 32);
export const glyphs = new IconSet('@iconify-json/game-icons', 512);
