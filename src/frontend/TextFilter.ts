/** Keeps barred words out of names and chats. Texts are compared as they stand, letter by letter. */
export class TextFilter {
  /** Searched first. */
  static wordstock: readonly string[] = [];
  static FilterString: readonly string[] = [];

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
    const matches = (word: string) => text.includes(word) || word.includes(text);
    return TextFilter.wordstock.find(matches) ?? TextFilter.FilterString.find(matches);
  }
}
