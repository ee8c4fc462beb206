import { ItemTable } from '../../src/core/tables/ItemTable';

const ATLASES = 'GameUI createhelp more icon buff tx map exp FourCartoon skin Activity pvp forever'.split(' ');
const atlases = ATLASES.map((name) => `subpkg/${name}.atlas`);

/** Every path in the game's code that is put together while it runs, with all that can come out of it. */
export const templates: Record<string, string[]> = {
  // biome-ignore-start lint/suspicious/noTemplateCurlyInString: they are the code's own words
  'subpkg/${folder}.atlas': atlases,
  'subpkg/${name}.atlas': atlases,
  'subpkg/icon/${picture}.png': ItemTable.map(({ Icon }) => Icon),
  // biome-ignore-end lint/suspicious/noTemplateCurlyInString: see above
};

/** `numbers(1, 3, 'a', '.png')` gives 'a1.png' to 'a3.png'. */
export function numbers(from: number, to: number, before: string, after: string): string[] {
  return Array.from({ length: to - from + 1 }, (_, i) => `${before}${from + i}${after}`);
}
