export const DARK = '#3d4546';
/** A heading on the light face of a window. */
export const HEADING = { fontSize: 30, bold: true, color: DARK } as const;
export const NOTE = { fontSize: 22, bold: true, color: '#7a8794' } as const;
/** Why something can't be done yet. */
export const WARNING = { fontSize: 22, bold: true, color: '#e2402c' } as const;
export const ON_BUTTON = { labelSize: 28, labelBold: true, labelColors: DARK } as const;
/** Text on a dark panel. */
export const LIGHT = { bold: true, color: '#ffffff' } as const;

/** A dark panel on the light face. */
export const darkPanel = { skin: 'subpkg/GameUI/panel_dark.png', sizeGrid: '26,26,26,26' } as const;
export const upgradeButton = <const Name extends string>(name: Name) =>
  ({
    type: 'Button',
    props: {
      var: name,
      skin: 'subpkg/GameUI/mode_bt_02.png',
      sizeGrid: '26,30,28,30',
      width: 170,
      height: 64,
      right: 0,
      y: 2,
      label: '升级',
      ...ON_BUTTON,
    },
  }) as const;

/** What all sides of the window's right half have in common. */
export const SIDE = { width: 544, height: 512, x: 620, y: 104 } as const;
