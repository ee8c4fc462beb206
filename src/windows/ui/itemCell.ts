import { lentClock } from './lentClock';
import { CHOSEN, EMPTY_CELL, OVER_WORLD } from './marks';

/** A list's cell for whatever a player can hold; `showItemCell` fills it. `more` lies above the rest, a clock at `clockX`. */
export const itemCell = <const More extends readonly object[]>(size: number, more: More, clockX = 3) =>
  ({
    type: 'Box',
    props: { name: 'render', width: size, height: size },
    child: [
      { type: 'Image', props: { name: 'bgImg', ...EMPTY_CELL, width: size, height: size, centerX: 0 } },
      { type: 'Image', props: { name: 'itemImg', width: size - 9, height: size - 9, centerX: 0, centerY: 0 } },
      {
        type: 'ProgressBar',
        props: {
          name: 'durPro',
          skin: 'subpkg/GameUI/progress_small.png',
          sizeGrid: '0,5,0,5',
          width: size - 16,
          height: 8,
          centerX: 0,
          bottom: 6,
        },
      },
      { type: 'Image', props: { name: 'selectImg', ...CHOSEN, visible: false } },
      { type: 'Label', props: { name: 'numLabel', fontSize: 20, ...OVER_WORLD, right: 7, bottom: 4 } },
      { type: 'Image', props: { name: 'timeImg', ...lentClock(24, 3), x: clockX } },
      {
        type: 'Image',
        props: { name: 'dotImg', skin: 'subpkg/GameUI/dot.png', width: 22, height: 22, right: 0, top: 0 },
      },
      ...more,
    ],
  }) as const;
