const WHOLE_STAGE = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** The orange words on top of a window. */
export const HEADLINE = { bold: true, color: '#ff8a1c', stroke: 5, strokeColor: '#ffffff', centerX: 0 } as const;

/** Dims the screen and stands a framed window, `panel`, in its middle. */
export const popup = <const Place extends object, const Child extends readonly object[]>(place: Place, child: Child) =>
  ({
    type: 'View',
    props: { width: 1334, height: 750, ...WHOLE_STAGE, mouseEnabled: true },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE_STAGE } },
      {
        type: 'Image',
        props: {
          var: 'panel',
          skin: 'subpkg/GameUI/backpack_ui_17.png',
          sizeGrid: '60,60,60,60',
          centerX: 0,
          anchorX: 0.5,
          anchorY: 0.5,
          ...place,
        },
        child,
      },
    ],
  }) as const;
