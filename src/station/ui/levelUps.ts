import { ON_BUTTON } from '../../windows/ui/marks';

const ICON = { width: 96, height: 96, centerX: 0, centerY: 0 } as const;

/** A building's picture in a dark cell, 116 wide. */
export const portrait = <const Var extends string, const Place extends object>(icon: Var, place: Place) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/backpack_ui_9.png', sizeGrid: '24,24,24,24', width: 116, height: 116, ...place },
    child: [{ type: 'Image', props: { var: icon, ...ICON } }],
  }) as const;

/** Leads from the building as it is to the building as it can be. */
export const levelArrow = { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', centerX: 0 } } as const;

/** What the next level brings. */
export const GAIN = { color: '#9be86a', bold: true } as const;

export const ACTION = { height: 72, ...ON_BUTTON } as const;
