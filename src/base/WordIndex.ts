const BETWEEN = '\n';

/** Looks for barred words in a text without going through the whole list each time. */
export class WordIndex {
  /** Place in the list, by word. */
  private readonly places = new Map<string, number>();
  private readonly lengths: number[];
  /** All words in a row, each where the list has it. */
  private readonly row: string;
  /** Where each word begins in the row. */
  private readonly starts: number[] = [];

  constructor(private readonly words: readonly string[]) {
    let start = 0;
    words.forEach((word, place) => {
      if (!this.places.has(word)) this.places.set(word, place);
      this.starts.push(start);
      start += word.length + BETWEEN.length;
    });
    this.lengths = [...new Set(words.map((word) => word.length))];
    this.row = words.join(BETWEEN);
  }

  /** The first word of the list that the text holds, or is a piece of. */
  find(text: string): string | undefined {
    return this.words[Math.min(this.firstWithin(text), this.firstAround(text))];
  }

  private firstWithin(text: string): number {
    let first = Number.POSITIVE_INFINITY;
    for (const length of this.lengths) {
      for (let start = 0; start + length <= text.length; start++) {
        first = Math.min(first, this.places.get(text.slice(start, start + length)) ?? first);
      }
    }
    return first;
  }

  private firstAround(text: string): number {
    const at = text.includes(BETWEEN) || this.words.length === 0 ? -1 : this.row.indexOf(text);
    if (at < 0) return Number.POSITIVE_INFINITY;
    let [low, high] = [0, this.starts.length];
    while (high - low > 1) {
      const middle = (low + high) >> 1;
      if (this.starts[middle] <= at) low = middle;
      else high = middle;
    }
    return low;
  }
}
