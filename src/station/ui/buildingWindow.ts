const WHOLE_STAGE = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** The window of a building's screen, `mainBox`: its light face begins below a dark head of 86. */
export const buildingWindow = <const Inside extends readonly object[]>(width: number, height: number, inside: Inside) =>
  ({
    type: 'View',
    props: { width: 1334, height: 750, ...WHOLE_STAGE, mouseEnabled: true },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE_STAGE } },
      {
        type: 'Image',
        props: {
          var: 'mainBox',
          skin: 'subpkg/GameUI/make_frame_1.png',
          sizeGrid: '120,60,60,60',
          centerX: 0,
          centerY: 0,
          width,
          height,
        },
        child: inside,
      },
    ],
  }) as const;
