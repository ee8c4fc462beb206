import type { Pictures } from './kit/Picture';
import { RESOLUTION } from './resolution';

interface Folder {
  module: string;
  /** Whose pictures its own ones show: steps that come first. */
  shows?: string[];
  /** Its pictures stay files of their own, drawn so many times as large. */
  loose?: number;
  /** Less than RESOLUTION for pictures that are soft, or mostly shown smaller than they are. */
  resolution?: number;
}

const MODELS = ['renders/'];
const VIEWS = ['renders/', 'views/'];

/** Where the pictures of each folder of the packs are described. */
export const folders: Record<string, Folder> = {
  '.': { module: 'app.ts', shows: VIEWS, loose: 1 },
  GameLoading: { module: 'GameLoading.ts', shows: VIEWS, loose: RESOLUTION },
  'subpkg/GameUI': { module: 'GameUI/index.ts', shows: VIEWS },
  'subpkg/createhelp': { module: 'createhelp.ts' },
  'subpkg/more': { module: 'more.ts' },
  'subpkg/icon': { module: 'icon/index.ts', shows: MODELS, resolution: 1.25 },
  'subpkg/buff': { module: 'buff.ts' },
  'subpkg/tx': { module: 'tx.ts', shows: MODELS },
  'subpkg/map': { module: 'map.ts', shows: VIEWS },
  'subpkg/exp': { module: 'exp.ts' },
  'subpkg/FourCartoon': { module: 'FourCartoon.ts', shows: VIEWS, resolution: 1.25 },
  'subpkg/skin': { module: 'skin.ts', shows: MODELS },
  'subpkg/Activity': { module: 'Activity.ts', shows: VIEWS },
  'subpkg/pvp': { module: 'pvp.ts' },
  'subpkg/forever': { module: 'forever.ts', shows: MODELS },
  UI: { module: 'UI.ts', loose: 1 },
  icon_ui: { module: 'icon_ui.ts', loose: 1 },
  share: { module: 'share.ts', shows: VIEWS, loose: 1 },
  'subpkg/story': { module: 'story.ts', loose: 1 },
};

export const packedFolders = Object.keys(folders).filter((folder) => !folders[folder].loose);

export async function loadPictures(folder: string): Promise<Pictures> {
  const { pictures } = (await import(`./${folders[folder].module}`)) as { pictures: Pictures };
  return pictures;
}
