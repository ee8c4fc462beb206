import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { lentClock } from '../../../windows/ui/lentClock';
import {
  BLUE_BUTTON,
  DARK_PANEL,
  EMPTY_CELL,
  INK,
  ON_FACE,
  ON_PICTURE,
  ORANGE_BUTTON,
} from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { ON_EDGE } from '../../../windows/ui/titlePlace';

const CELL = 124;
const PITCH_X = 150;
const PITCH_Y = 136;
const FRAME = { width: CELL, height: CELL } as const;
const BUTTON = { width: 270, height: 96, bottom: 34 } as const;

/** Clockwise from the upper left. */
const RING = [0, 1, 2, 3, 4, 9, 14, 13, 12, 11, 10, 5].map((place) => ({
  column: place % 5,
  row: Math.floor(place / 5),
}));

const prize = ({ column, row }: (typeof RING)[number]) =>
  ({
    type: 'Box',
    props: {
      ...FRAME,
      x: column * PITCH_X + CELL / 2,
      y: row * PITCH_Y + CELL / 2,
      anchorX: 0.5,
      anchorY: 0.5,
    },
    child: [
      { type: 'Image', props: { ...EMPTY_CELL, ...FRAME } },
      {
        type: 'Image',
        props: {
          name: 'glowImg',
          skin: 'subpkg/GameUI/hud_build_glow.png',
          width: 190,
          height: 190,
          centerX: 0,
          centerY: 0,
          alpha: 0,
        },
      },
      {
        type: 'Image',
        props: {
          name: 'selectImg',
          skin: 'subpkg/GameUI/kuang2.png',
          sizeGrid: '24,24,24,24',
          width: CELL + 10,
          height: CELL + 10,
          centerX: 0,
          centerY: 0,
          visible: false,
        },
      },
      { type: 'Image', props: { name: 'itemImg', width: 84, height: 84, centerX: 0, centerY: -6 } },
      { type: 'Image', props: { name: 'timeImg', ...lentClock(30, 8), visible: false } },
      { type: 'Label', props: { name: 'numLabel', fontSize: 26, ...ON_PICTURE, right: 11, bottom: 6 } },
    ],
  }) as const;

export const TurntableUI = defineLayout(
  'TurntableUI',
  popup({ width: 860, height: 660, centerY: 14 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_turntable.png', ...ON_EDGE } },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 4 * PITCH_X + CELL + 44, height: 2 * PITCH_Y + CELL + 40, centerX: 0, top: 54 },
      child: [
        {
          type: 'Box',
          props: { var: 'itemBox', width: 4 * PITCH_X + CELL, height: 2 * PITCH_Y + CELL, centerX: 0, centerY: 0 },
          child: RING.map(prize),
        },
        {
          type: 'Label',
          props: {
            text: '每次转动转盘可得到一项奖励\n已获得的奖励不会重复获取',
            fontSize: 28,
            bold: true,
            color: '#cfe0ff',
            leading: 14,
            align: 'center',
            centerX: 0,
            centerY: 0,
          },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'ticketBtn', ...BLUE_BUTTON, ...BUTTON, centerX: -170 },
      child: [
        { type: 'Label', props: { text: '免费抽取', fontSize: 32, ...INK, centerX: 0, top: 10 } },
        { type: 'Label', props: { var: 'numLabel', text: '(1/5)', fontSize: 24, ...INK, centerX: 0, top: 50 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'adBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 170 },
      child: [
        { type: 'Image', props: { var: 'adImg', width: 46, height: 46, left: 22, centerY: -3 } },
        { type: 'Label', props: { text: '2~10倍抽取', fontSize: 30, ...ON_FACE, left: 78 } },
      ],
    },
    closeButton('backBtn'),
  ]),
);
