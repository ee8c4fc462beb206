import { ON_BUTTON } from './marks';

/** A tab at the left edge of a window with a dark head; the open one joins the window's face. */
export const sideTab = (label: string, place: number, isOpen: boolean) =>
  ({
    label,
    skin: `subpkg/GameUI/backpack_bt_tab${isOpen ? 1 : 2}.png`,
    sizeGrid: '28,10,28,28',
    width: isOpen ? 120 : 106,
    height: 78,
    left: -104,
    top: 92 + 88 * place,
    ...ON_BUTTON,
    labelPadding: isOpen ? '6,0,0,12' : '6,0,0,10',
    mouseEnabled: !isOpen,
  }) as const;
