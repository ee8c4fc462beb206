import type { Pictures } from './kit/Picture';

interface Folder {
  module: string;
  /** Some of its pictures show models. */
  models?: boolean;
  /** Its pictures stay files of their own. */
  loose?: boolean;
}

/** Where the pictures of each folder of the packs are described. */
export const folders: Record<string, Folder> = {
  '.': { module: 'app.ts', models: true, loose: true },
  GameLoading: { module: 'GameLoading.ts', models: true, loose: true },
  'subpkg/GameUI': { module: 'GameUI/index.ts', models: true },
  'subpkg/createhelp': { module: 'createhelp.ts' },
  'subpkg/more': { module: 'more.ts' },
  'subpkg/icon': { module: 'icon/index.ts', models: true },
  'subpkg/buff': { module: 'buff.ts' },
  'subpkg/tx': { module: 'tx.ts', models: true },
  'subpkg/map': { module: 'map.ts', models: true },
  'subpkg/exp': { module: 'exp.ts' },
  'subpkg/FourCartoon': { module: 'FourCartoon.ts', models: true },
  'subpkg/skin': { module: 'skin.ts', models: true },
  'subpkg/Activity': { module: 'Activity.ts' },
  'subpkg/pvp': { module: 'pvp.ts' },
  'subpkg/forever': { module: 'forever.ts', models: true },
  UI: { module: 'UI.ts', loose: true },
  icon_ui: { module: 'icon_ui.ts', loose: true },
  share: { module: 'share.ts', models: true, loose: true },
  'subpkg/story': { module: 'story.ts', loose: true },
};

export async function loadPictures(folder: string): Promise<Pictures> {
  const { pictures } = (await import(`./${folders[folder].module}`)) as { pictures: Pictures };
  return pictures;
}
