import { type Screen, Screens } from '../core/Screens';
import { SoundManager } from '../core/SoundManager';
import type { GamePackageUI } from './ui/GamePackageUI';

type Tabs = Pick<InstanceType<typeof GamePackageUI>, 'packageBtn' | 'buildBtn' | 'skinBtn' | 'collectionBtn'>;

/** Each tab of a `tabbedWindow` closes it and opens another. */
export function bindTabs(screen: Screen & Tabs) {
  for (const [tab, name] of [
    [screen.packageBtn, 'GamePackageView'],
    [screen.buildBtn, 'GameBuildView'],
    [screen.skinBtn, 'SkinView'],
    [screen.collectionBtn, 'CollectionView'],
  ] as const) {
    tab.events.on('click', screen, () => {
      SoundManager.PlaySound('Button');
      screen.onLeave();
      Screens.Open(name);
    });
  }
}
