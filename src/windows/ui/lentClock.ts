/** The clock that what doesn't last wears in its corner. */
export const lentClock = (size: number, edge: number) =>
  ({ skin: 'subpkg/GameUI/ui_icon_shiz.png', width: size, height: size, x: edge, y: edge }) as const;
