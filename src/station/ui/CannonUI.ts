import { defineLayout } from '../../engine';
import { buildingWindow } from './buildingWindow';
import { defensePanels } from './defensePanels';

/** The window of a turret, a trap or the shield. */
export const CannonUI = defineLayout(
  'CannonUI',
  buildingWindow(820, 600, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_defense.png', centerX: 0, top: 20 } },
    { type: 'Button', props: { var: 'eqitBtn', skin: 'subpkg/map/map_bt_X.png', right: -12, top: -8 } },
    ...defensePanels(28),
  ]),
);
