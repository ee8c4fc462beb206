import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { defensePanels } from './defensePanels';

/** The window of a turret, a trap or the shield. */
export const CannonUI = defineLayout(
  'CannonUI',
  buildingWindow(820, 600, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_defense.png', ...IN_HEAD } },
    closeButton('eqitBtn'),
    ...defensePanels(28),
  ]),
);
