import type { Sheet } from './Sheet';

/** Pixels, of 4 bytes each. */
const ROOM = 2_000_000;
/** Those with fewer pixels aren't worth the trouble. */
const SMALL = 100_000;

/**
 * The sheets that nobody has shown for a while. Those that came into view most often stay open as far as there is room:
 * most windows share them.
 */
class Spares {
  private readonly sheets = new Set<Sheet>();

  add(added: Sheet) {
    if (added.pixels < SMALL) return;
    this.sheets.add(added);
    let room = ROOM;
    for (const sheet of [...this.sheets].sort((one, other) => other.views - one.views)) {
      if (sheet.views === 0 || sheet.pixels > room) sheet.close();
      else room -= sheet.pixels;
    }
  }

  remove(sheet: Sheet) {
    this.sheets.delete(sheet);
  }
}

export const spares = new Spares();
