import { type Screen, Screens } from '../core/Screens';
import type { GamePackageUI } from '../hud/ui/GamePackageUI';
import { bindButtons } from './bindButtons';

type Tabs = Pick<InstanceType<typeof GamePackageUI>, 'packageBtn' | 'buildBtn' | 'skinBtn' | 'collectionBtn'>;

/** Each tab of a `tabbedWindow` closes it and opens another. */
export function bindTabs(screen: Screen & Tabs) {
  const moveTo = (name: 'GamePackageView' | 'GameBuildView' | 'SkinView' | 'CollectionView') => {
    screen.onLeave();
    Screens.Open(name);
  };
  bindButtons(screen, [
    [screen.packageBtn, () => moveTo('GamePackageView')],
    [screen.buildBtn, () => moveTo('GameBuildView')],
    [screen.skinBtn, () => moveTo('SkinView')],
    [screen.collectionBtn, () => moveTo('CollectionView')],
  ]);
}
