import { HotBarSize } from '../../../base/HotBarSize';
import { itemCell } from '../../../windows/ui/itemCell';
import { OVER_WORLD, redDot, WHOLE } from '../../../windows/ui/marks';

const CELL = 74;
const GAP = 5;
/** Beside the cells there is room for a button at each end. */
const WIDTH = HotBarSize * (CELL + GAP) + 203;

/** At the lower edge. */
export const BAR = {
  skin: 'subpkg/GameUI/hud_itembar.png',
  sizeGrid: '40,40,40,40',
  width: WIDTH,
  height: 92,
  centerX: 0,
  bottom: 6,
  mouseEnabled: true,
} as const;

/** The bar's cells; `more` and `clockX` as in `itemCell`. */
export const atHand = <const More extends readonly object[]>(more: More, clockX?: number) =>
  ({
    type: 'List',
    props: { var: 'itemList', repeatX: HotBarSize, repeatY: 1, spaceX: GAP, centerX: 0, y: 9 },
    child: [itemCell(CELL, more, clockX)],
  }) as const;

/** What the player has at hand. */
export const itemBar = [
  {
    type: 'Image',
    props: BAR,
    child: [
      atHand([]),
      {
        type: 'Button',
        props: { var: 'packageBtn', skin: 'subpkg/GameUI/hud_backpack.png', right: 12, centerY: -2 },
        child: [redDot('dotPackage', 0, 0)],
      },
      {
        type: 'Button',
        props: { var: 'buildBtn', width: 80, height: 80, left: 12, centerY: -2 },
        child: [
          {
            type: 'Image',
            props: {
              var: 'buildImg',
              skin: 'subpkg/GameUI/hud_build_glow.png',
              scaleX: 0.5,
              scaleY: 0.5,
              centerX: 0,
              centerY: 0,
              blendAdd: true,
              alpha: 0.45,
              visible: false,
            },
          },
        ],
      },
    ],
  },
  {
    type: 'ProgressBar',
    props: {
      var: 'expPro',
      skin: 'subpkg/GameUI/hud_exp.png',
      sizeGrid: '0,6,0,6',
      width: WIDTH - 100,
      height: 10,
      centerX: 0,
      bottom: 102,
    },
  },
  {
    type: 'Box',
    props: { var: 'expBox', width: 64, height: 64, anchorX: 0.5, anchorY: 0.5, mouseEnabled: false, visible: false },
    child: [
      { type: 'Image', compId: 401, props: { skin: 'subpkg/exp/tw_1.png', width: 96, height: 96, x: -16, y: -16 } },
    ],
  },
] as const;

/** Lets the hands be seen, which move behind it. */
const SEEN_THROUGH = { alpha: 0.8 } as const;

export const chatLine = [
  {
    type: 'Button',
    props: { var: 'chatBox', width: 630, height: 60, centerX: 0, bottom: 118 },
    child: [
      {
        type: 'Image',
        props: {
          var: 'chatPlate',
          skin: 'subpkg/GameUI/hud_chat.png',
          sizeGrid: '26,28,26,28',
          ...WHOLE,
          ...SEEN_THROUGH,
        },
        child: [
          {
            type: 'Label',
            props: {
              var: 'chatName',
              text: '系统:',
              fontSize: 22,
              ...OVER_WORLD,
              color: '#ff871b',
              strokeColor: '#ffffff',
              x: 90,
              height: 60,
              valign: 'middle',
            },
          },
          {
            type: 'Label',
            props: {
              var: 'chatText',
              text: '欢迎来到VorleniaKelmira，祝你游戏愉快！',
              fontSize: 22,
              ...OVER_WORLD,
              bold: false,
              left: 157,
              right: 20,
              height: 60,
              valign: 'middle',
              overflow: 'ellipsis',
            },
          },
        ],
      },
      // What is left to be seen of a quiet strip, over white gloves too.
      {
        type: 'Image',
        props: {
          skin: 'subpkg/GameUI/hud_chat.png',
          sizeGrid: '26,28,26,28',
          width: 60,
          height: 60,
          x: 18,
          alpha: 0.6,
        },
      },
      {
        type: 'Image',
        props: {
          var: 'chatHorn',
          skin: 'subpkg/GameUI/tip_laba.png',
          width: 44,
          height: 44,
          x: 48,
          y: 30,
          anchorX: 0.5,
          anchorY: 0.5,
          ...SEEN_THROUGH,
        },
      },
    ],
  },
] as const;
