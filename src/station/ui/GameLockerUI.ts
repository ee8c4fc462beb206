import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { itemCell } from '../../windows/ui/itemCell';
import { DARK_PANEL, LIGHT, WHITE_BUTTON } from '../../windows/ui/marks';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { ACTION } from './levelUps';

/** One of the two grids, with its name and the button that sorts it. */
const store = <const Sort extends string, const List extends string, const Place extends object>(
  text: string,
  sortBtn: Sort,
  list: List,
  place: Place,
) =>
  ({
    type: 'Image',
    props: { ...DARK_PANEL, width: 510, top: 102, bottom: 28, ...place },
    child: [
      { type: 'Label', props: { text, fontSize: 28, ...LIGHT, left: 22, top: 20 } },
      {
        type: 'Button',
        props: {
          var: sortBtn,
          ...WHITE_BUTTON,
          ...ACTION,
          width: 120,
          height: 50,
          labelSize: 24,
          right: 18,
          top: 12,
          label: '整理',
        },
      },
      {
        type: 'List',
        props: { var: list, repeatX: 6, spaceX: 6, spaceY: 6, left: 18, top: 78, bottom: 20 },
        child: [itemCell(74, [])],
      },
    ],
  }) as const;

/** What the player carries to the left, what the locker holds to the right. */
export const GameLockerUI = defineLayout(
  'GameLockerUI',
  buildingWindow(1110, 620, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_storage.png', ...IN_HEAD } },
    closeButton('backBtn'),
    store('物品栏', 'arrange2Btn', 'packageList', { left: 28 }),
    store('储物箱', 'arrange1Btn', 'lockerList', { right: 28 }),
    // The item panel covers the grid that the item lies in, and leaves the other one free.
    { type: 'Box', props: { var: 'pointPos', left: 546, centerY: 30 } },
    { type: 'Box', props: { var: 'lockerPointPos', right: 60, centerY: 30 } },
  ]),
);
