import { EMPTY_CELL, LIGHT } from './marks';

const WRITING = { fontSize: 22, ...LIGHT, bottom: 4 } as const;

/** A list's cell for one item of a price: what the player has of it, and what is asked. `showPrice` fills it. */
export const priceCell = {
  type: 'Box',
  props: { name: 'render', width: 96, height: 122 },
  child: [
    {
      type: 'Image',
      props: { ...EMPTY_CELL, width: 88, height: 88, centerX: 0 },
      child: [{ type: 'Image', props: { name: 'icon', width: 68, height: 68, centerX: 0, centerY: 0 } }],
    },
    { type: 'Label', props: { name: 'lab_withNum', ...WRITING, right: 48 } },
    { type: 'Label', props: { name: 'lab_needNum', ...WRITING, left: 48 } },
  ],
} as const;

/** The list itself, as wide as four cells. */
export const PRICE_LIST = { repeatX: 4, repeatY: 1, spaceX: 8, width: 408, height: 122 } as const;
