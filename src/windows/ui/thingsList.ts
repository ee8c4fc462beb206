import { lentClock } from './lentClock';
import { EMPTY_CELL, ON_PICTURE, WHOLE } from './marks';

/** Something that is given, lent or sold, and how much of it. */
export const thingCell = (size: number) =>
  ({
    type: 'Box',
    props: { name: 'render', width: size, height: size },
    child: [
      { type: 'Image', props: { ...EMPTY_CELL, ...WHOLE } },
      { type: 'Image', props: { name: 'frameImg', sizeGrid: '24,24,24,24', ...WHOLE } },
      { type: 'Image', props: { name: 'itemImg', width: size * 0.76, height: size * 0.76, centerX: 0, centerY: -1 } },
      { type: 'Label', props: { name: 'numLabel', fontSize: 22, ...ON_PICTURE, right: 8, bottom: 4 } },
      { type: 'Image', props: { name: 'timeImg', ...lentClock(30, 6), visible: false } },
    ],
  }) as const;

/** A row of them; `showThings` fills it. */
export const thingsList = <const Name extends string, const Place extends object>(
  name: Name,
  size: number,
  place: Place,
) =>
  ({
    type: 'List',
    props: { var: name, height: size, repeatY: 1, horizontal: true, ...place },
    child: [thingCell(size)],
  }) as const;
