/** The round dot that says there is something to fetch. */
export const redDot = <const Name extends string>(name: Name, right = -6, top = -6) =>
  ({
    type: 'Image',
    props: { var: name, skin: 'subpkg/GameUI/dot.png', width: 26, height: 26, right, top, visible: false },
  }) as const;

/** White on a dark rim, to be read over anything. */
export const OVER_WORLD = { color: '#ffffff', bold: true, stroke: 3, strokeColor: '#10183a' } as const;
