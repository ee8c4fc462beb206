import { dimmed } from '../../windows/ui/popup';

/** The window of a building's screen, `mainBox`: its light face begins below a dark head of 86. */
export const buildingWindow = <const Inside extends readonly object[]>(width: number, height: number, inside: Inside) =>
  dimmed([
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
  ]);
