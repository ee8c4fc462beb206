/** From edge to edge. */
export const WHOLE = { left: 0, right: 0, top: 0, bottom: 0 } as const;

export const DARK = '#3d4546';
/** Text on the light face of a window. */
export const INK = { bold: true, color: DARK } as const;
/** A heading there. */
export const HEADING = { fontSize: 30, ...INK } as const;
export const NOTE = { fontSize: 22, bold: true, color: '#7a8794' } as const;
/** Why something can't be done yet. */
export const WARNING = { fontSize: 22, bold: true, color: '#e2402c' } as const;

/** The main way on. */
export const ORANGE_BUTTON = { skin: 'subpkg/GameUI/mode_bt_01.png', sizeGrid: '26,30,28,30' } as const;
/** The other way. */
export const BLUE_BUTTON = { skin: 'subpkg/GameUI/mode_bt_02.png', sizeGrid: '26,30,28,30' } as const;
/** For what is done beside these. */
export const WHITE_BUTTON = { skin: 'subpkg/GameUI/backpack_bt_1.png', sizeGrid: '26,30,28,30' } as const;
/** A button's own words. */
export const ON_BUTTON = { labelSize: 28, labelBold: true, labelColors: DARK } as const;
/** Words in a label of their own, in the middle of a button's face. */
export const ON_FACE = { ...INK, centerY: -3 } as const;

/** A dark panel on the light face. */
export const DARK_PANEL = { skin: 'subpkg/GameUI/panel_dark.png', sizeGrid: '26,26,26,26' } as const;
/** Text on a dark panel. */
export const LIGHT = { bold: true, color: '#ffffff' } as const;

/** A place for something that can be held. */
export const EMPTY_CELL = { skin: 'subpkg/GameUI/backpack_ui_11.png', sizeGrid: '34,34,34,34' } as const;

/** The round dot that says there is something to fetch. */
export const redDot = <const Name extends string>(name: Name, right = -6, top = -6) =>
  ({
    type: 'Image',
    props: { var: name, skin: 'subpkg/GameUI/dot.png', width: 26, height: 26, right, top, visible: false },
  }) as const;

/** White on a dark rim, to be read over anything. */
export const OVER_WORLD = { color: '#ffffff', bold: true, stroke: 3, strokeColor: '#10183a' } as const;
/** The same on the picture of a thing. */
export const ON_PICTURE = { ...OVER_WORLD, stroke: 4 } as const;

/** The golden frame around what is chosen. */
export const CHOSEN = {
  skin: 'subpkg/GameUI/battle_ui_03.png',
  sizeGrid: '24,24,24,24',
  left: -3,
  right: -3,
  top: -3,
  bottom: -3,
} as const;
