import { ItemTable } from '../../src/core/tables/ItemTable';
import { TranscriptSceneTable } from '../../src/world/tables/TranscriptSceneTable';

const ATLASES = 'GameUI createhelp more icon buff tx map exp FourCartoon skin Activity pvp forever'.split(' ');

const numbered = (from: number, to: number, path: (n: number) => string) =>
  Array.from({ length: to - from + 1 }, (_, i) => path(from + i));

/** Paths that the code puts together while it runs, `*` for each part that it fills in, with all that can come out. */
export const templates: Record<string, string[]> = {
  'Resources/Conventional/Ruins*': TranscriptSceneTable.map(({ Url }) => Url),
  'subpkg/*.atlas': ATLASES.map((name) => `subpkg/${name}.atlas`),
  'subpkg/exp/tw_*.png': numbered(1, 16, (n) => `subpkg/exp/tw_${n}.png`),
  'subpkg/icon/*.png': ItemTable.map(({ Icon }) => Icon),
};
