import { adverts, foreignInsults, indecent, insults } from './barredWords';
import { soundsAlike } from './soundsAlike';

/** What players put between the characters of a word to hide it. */
const SEPARATORS = ['', ' ', '.', '*', '-', '_', '·', ',', '，', '、', '~', '+', '/'];

const list = (text: string): string[] => text.trim().split(/\s+/);
const from = (first: string, last: string): string => {
  const start = first.charCodeAt(0);
  return String.fromCharCode(...Array.from({ length: last.charCodeAt(0) - start + 1 }, (_, i) => start + i));
};

/** Every way to write a word that is given by its sounds. */
function spellings(sounds: string): string[][] {
  return sounds
    .split(' ')
    .reduce<string[][]>(
      (beginnings, sound) =>
        beginnings.flatMap((word) => [...soundsAlike[sound]].map((character) => [...word, character])),
      [[]],
    );
}

const letterCases = (word: string) => [word, word.toUpperCase(), word.charAt(0).toUpperCase() + word.slice(1)];

// A text is barred too when it is a piece of a barred one: these two rows keep out names that are mere signs or numbers.
const signs = [
  '?'.repeat(288),
  ...[from('!', '/'), ' ', from(':', '>'), '@', from('[', '`'), from('{', '~')],
  ...[from('Α', 'Ρ'), from('Σ', 'Ω'), from('α', 'ω'), from('А', 'я')],
  ...[from('←', '↙'), from('∀', '∱'), from('─', '╿'), from('■', '◿')],
].join('');
const numerals = [
  '0123456789零一二三四五六七八九十百千万亿壹贰叁肆伍陆柒捌玖拾?????',
  ...[from('⑴', '⒇'), from('①', '⑳'), from('㈠', '㈩'), from('⒈', '⒑'), from('Ⅰ', 'Ⅻ'), from('ⅰ', 'ⅹ')],
].join('');

/** Searched first. */
export const wordstock: readonly string[] = list(adverts);

export const FilterString: readonly string[] = [
  signs,
  numerals,
  ...list(indecent),
  ...[
    ...insults.trim().split(/,\s*/).flatMap(spellings),
    ...list(foreignInsults)
      .flatMap(letterCases)
      .map((word) => [...word]),
  ].flatMap((characters) => SEPARATORS.map((separator) => characters.join(separator))),
];
