import { emptyBox } from './emptyBox';
import { INK, WHOLE } from './marks';
import { portrait } from './portrait';

/** Who a player is; `showPlayer` fills it. `more` lies to the right of it. */
export const playerRow = <const Place extends object, const More extends readonly object[]>(place: Place, more: More) =>
  ({
    type: 'Box',
    props: { height: 98, ...place },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/backpack_ui_10.png', sizeGrid: '24,24,24,24', ...WHOLE } },
      { type: 'Box', props: { var: 'txBox', width: 78, height: 78, left: 14, top: 8 }, child: portrait(78) },
      {
        type: 'Label',
        props: { var: 'nameLabel', fontSize: 26, ...INK, left: 116, top: 14 },
      },
      { type: 'Label', props: { var: 'idLabel', fontSize: 20, color: '#68788c', left: 116, top: 54 } },
      ...more,
    ],
  }) as const;

/** All players of a window, or instead of them a text that says that there are none. */
export const playerList = <const Name extends string, const More extends readonly object[]>(
  name: Name,
  top: number,
  nobody: string,
  more: More,
) =>
  [
    {
      type: 'Box',
      props: { var: 'hasBox', left: 30, right: 30, top, bottom: 24 },
      child: [
        {
          type: 'List',
          props: { var: name, ...WHOLE, repeatX: 1, spaceY: 8, elasticEnabled: true },
          child: [playerRow({ name: 'render', width: 1040 }, more)],
        },
      ],
    },
    emptyBox('nobodyBox', { left: 30, right: 30, top, bottom: 24 }, nobody),
  ] as const;
