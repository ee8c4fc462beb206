/** The round dot that says there is something to fetch. */
export const redDot = <const Name extends string>(name: Name, right = -6, top = -6) =>
  ({
    type: 'Image',
    props: { var: name, skin: 'subpkg/GameUI/dot.png', width: 26, height: 26, right, top, visible: false },
  }) as const;

/** White on a dark rim, to be read over anything. */
export const OVER_WORLD = { color: '#ffffff', bold: true, stroke: 3, strokeColor: '#10183a' } as const;

/** The golden frame around what is chosen. */
export const CHOSEN = {
  skin: 'subpkg/GameUI/battle_ui_03.png',
  sizeGrid: '24,24,24,24',
  left: -3,
  right: -3,
  top: -3,
  bottom: -3,
} as const;
