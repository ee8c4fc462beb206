import * as barredTexts from './tables/barredTexts';
import { WordIndex } from './WordIndex';

/** Keeps barred words out of names and chats. Texts are compared as they stand, letter by letter. */
export class TextFilter {
  /** Searched first. */
  static wordstock = barredTexts.wordstock;
  static FilterString = barredTexts.FilterString;

  private static readonly indexes = new WeakMap<readonly string[], WordIndex>();

  /** Reads the lists, which takes a while, before the first text comes. */
  static prepare() {
    for (const list of [TextFilter.wordstock, TextFilter.FilterString]) TextFilter.indexOf(list);
  }

  static CheckName(text: string): boolean {
    return TextFilter.find(text) === undefined;
  }

  /** Masks the first barred word of the lists; a text that is a piece of one is masked whole. */
  static CheckTxt(text: string): string {
    const word = TextFilter.find(text);
    if (word === undefined) return text;
    return text.includes(word) ? text.replace(word, () => '*'.repeat(word.length)) : '*'.repeat(text.length);
  }

  private static find(text: string): string | undefined {
    return (
      TextFilter.indexOf(TextFilter.wordstock).find(text) ?? TextFilter.indexOf(TextFilter.FilterString).find(text)
    );
  }

  private static indexOf(list: readonly string[]): WordIndex {
    const known = TextFilter.indexes.get(list) ?? new WordIndex(list);
    TextFilter.indexes.set(list, known);
    return known;
  }
}
