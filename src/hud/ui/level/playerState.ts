import { OVER_WORLD, redDot } from '../../../windows/ui/marks';

/** Who the player is and how they are, in the upper left corner. */
export const meters = [
  {
    type: 'List',
    props: { var: 'stateList', repeatX: 1, repeatY: 3, spaceY: 5, left: 130, top: 10 },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: 300, height: 27 },
        child: [
          {
            type: 'Image',
            props: { skin: 'subpkg/GameUI/hud_bar.png', sizeGrid: '0,12,0,12', x: 26, y: 0, width: 274, height: 27 },
          },
          {
            type: 'Panel',
            props: { name: 'statePanel', x: 28, y: 2, width: 270, height: 23 },
            child: [
              {
                type: 'Image',
                props: {
                  name: 'stateBar',
                  skin: 'subpkg/GameUI/hud_bar_fill.png',
                  sizeGrid: '0,10,0,10',
                  width: 270,
                  height: 23,
                },
              },
            ],
          },
          { type: 'Image', props: { name: 'stateImg', width: 20, height: 20, x: 0, centerY: 0 } },
          {
            type: 'Label',
            props: {
              name: 'stateLabel',
              fontSize: 20,
              ...OVER_WORLD,
              x: 28,
              width: 270,
              align: 'center',
              height: 27,
              valign: 'middle',
            },
          },
        ],
      },
    ],
  },
] as const;

/** The player's picture in its frame. */
export const face = [
  { type: 'Image', props: { skin: 'subpkg/tx/txk_2.png', width: 110, height: 110 } },
  { type: 'Image', props: { var: 'txImg', width: 100, height: 100, x: 5, y: 5 } },
  { type: 'Image', props: { skin: 'subpkg/tx/txk_1.png', width: 110, height: 110 } },
] as const;

export const avatar = [
  {
    type: 'Box',
    props: { var: 'txBox', width: 110, height: 110, left: 8, top: 8 },
    child: [
      ...face,
      {
        type: 'Image',
        props: { skin: 'subpkg/GameUI/levelImg.png', width: 40, height: 40, right: -8, bottom: -8 },
        child: [
          {
            type: 'Label',
            props: { var: 'levelLabel', text: '1', fontSize: 20, ...OVER_WORLD, centerX: 0, centerY: 0 },
          },
        ],
      },
      redDot('txDot'),
    ],
  },
] as const;
