import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, EMPTY_CELL, INK, LIGHT, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';

const BUTTON = { width: 220, height: 76, ...ON_BUTTON } as const;
const FIGURE = { fontSize: 34, ...LIGHT, y: 62 } as const;

/** What the generator holds, and its fuel. */
export const GameElectricityUI = defineLayout(
  'GameElectricityUI',
  buildingWindow(820, 560, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_generator.png', ...IN_HEAD } },
    closeButton('btn_close'),
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 740, height: 150, centerX: 0, y: 108 },
      child: [
        { type: 'Label', props: { text: '还可以提供电力:', fontSize: 26, ...LIGHT, x: 28, y: 20 } },
        {
          type: 'Label',
          props: {
            var: 'lab_supplying',
            text: '供电中',
            fontSize: 26,
            bold: true,
            color: '#9be86a',
            right: 28,
            y: 20,
          },
        },
        { type: 'Label', props: { var: 'lab_curElectricity', ...FIGURE, x: 28 } },
        { type: 'Label', props: { var: 'lab_MaxElectricity', ...FIGURE, color: '#b9c8ea' } },
        {
          type: 'ProgressBar',
          props: {
            var: 'powerBar',
            skin: 'subpkg/GameUI/progress.png',
            sizeGrid: '0,13,0,13',
            width: 684,
            x: 28,
            y: 110,
          },
        },
      ],
    },
    {
      type: 'Image',
      props: { ...EMPTY_CELL, width: 110, height: 110, x: 42, y: 274 },
      child: [
        { type: 'Image', props: { var: 'fuelIcon', width: 74, height: 74, centerX: 0, y: 8 } },
        { type: 'Label', props: { var: 'lab_fuelNum', fontSize: 24, ...LIGHT, centerX: 0, bottom: 6 } },
      ],
    },
    { type: 'Button', props: { var: 'btn_addFuel', ...BLUE_BUTTON, ...BUTTON, x: 200, y: 290, label: '补充燃料' } },
    { type: 'Button', props: { var: 'btn_oneKeyAdd', ...ORANGE_BUTTON, ...BUTTON, x: 440, y: 290, label: '一键补充' } },
    {
      type: 'Label',
      props: {
        var: 'lab_des',
        fontSize: 24,
        ...INK,
        wordWrap: true,
        leading: 6,
        valign: 'middle',
        width: 460,
        height: 80,
        x: 48,
        y: 436,
      },
    },
    { type: 'Button', props: { var: 'btn_closeOrOpen', ...BLUE_BUTTON, ...BUTTON, x: 548, y: 438 } },
  ]),
);
