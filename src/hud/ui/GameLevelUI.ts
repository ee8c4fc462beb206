import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';
import { jetHint, leftHand, rightHand, stick, useButton } from './level/actions';
import { chatLine, itemBar } from './level/itemBar';
import { banners, conditions, layers, middle, signs } from './level/layers';
import { avatar, meters } from './level/playerState';
import { goals, helpButton, rareButtons, smallButtons, taskBox } from './level/sideBoxes';
import { timelines } from './level/timelines';
import { keepOffers, roundButtons, settingsRow, titleBar } from './level/topBar';

/** Everything that lies over the world while surviving; what comes later lies above. */
export const GameLevelUI = defineLayout('GameLevelUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseThrough: true },
  child: [
    ...layers,
    ...meters,
    ...settingsRow,
    ...titleBar,
    ...middle,
    ...roundButtons,
    ...banners,
    ...stick,
    ...conditions,
    ...smallButtons,
    ...rightHand,
    ...avatar,
    ...taskBox,
    ...useButton,
    ...leftHand,
    ...itemBar,
    ...rareButtons,
    ...helpButton,
    ...jetHint,
    ...chatLine,
    ...goals,
    ...keepOffers,
    ...signs,
  ],
  animations: timelines,
});
