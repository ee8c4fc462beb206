import { ItemTable } from '../../src/core/tables/ItemTable';

const ATLASES = 'GameUI createhelp more icon buff tx map exp FourCartoon skin Activity pvp forever'.split(' ');

/** Paths that the code puts together while it runs, `*` for each part that it fills in, with all that can come out. */
export const templates: Record<string, string[]> = {
  'subpkg/*.atlas': ATLASES.map((name) => `subpkg/${name}.atlas`),
  'subpkg/icon/*.png': ItemTable.map(({ Icon }) => Icon),
};
