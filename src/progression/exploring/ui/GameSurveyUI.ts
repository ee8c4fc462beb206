/*
 * Lays out the window of the probe dish as plain data, which defineLayout turns into the base
 * class of GameSurveyView. Nodes with a var are fields there, such as btn_probe, and those with a
 * name inside the render box are reached through cell.parts, so the view depends on these names.
 * The grid's size follows from its cells: 6 columns of 78 with 5 gaps of 6 make 498, 5 rows with 4
 * gaps make 414, and the 30 places match the number of cells the view fills in. The aniWave
 * animation grows waveImg from 0.1 to 1.1 while it fades.
 */
import { defineLayout, keys } from '../../../engine';
import { buildingWindow } from '../../../station/ui/buildingWindow';
import { ACTION } from '../../../station/ui/levelUps';
import { closeButton } from '../../../windows/ui/closeButton';
import { CHOSEN, DARK_PANEL, EMPTY_CELL, INK, LIGHT, ON_PICTURE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../../windows/ui/priceCell';
import { IN_HEAD } from '../../../windows/ui/titlePlace';

/**
 * Centres a node in its parent. It is spread last wherever it is used, so its two keys win over
 * equal ones from a shared style such as INK or ON_PICTURE. The margins follow from the sizes: a
 * 62 icon in a 78 cell leaves 8 on each side, and in the 150 picture frame probeIcon at 128 leaves
 * 11 and lockIcon at 90 leaves 30. waveImg also needs its anchors at 0.5, so that it grows from
 * the middle of the frame and not from a corner.
 */
const MIDDLE = { centerX: 0, centerY: 0 } as const;

/** The areas of space to the left; what is known of the chosen one, and the price of a probe, to the right. */
export const GameSurveyUI = defineLayout('GameSurveyUI', {
  ...buildingWindow(1110, 640, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/make_ui_13.png', ...IN_HEAD } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { name: 'boxSpaceArea', ...DARK_PANEL, left: 28, width: 540, top: 102, bottom: 28 },
      child: [
        { type: 'Label', props: { text: '选择想要探索的空域:', fontSize: 26, ...LIGHT, left: 22, top: 18 } },
        {
          type: 'List',
          props: {
            var: 'listSpaceArea',
            repeatX: 6,
            repeatY: 5,
            spaceX: 6,
            spaceY: 6,
            left: 21,
            top: 66,
            width: 498,
            height: 414,
            elasticEnabled: true,
          },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 78, height: 78 },
              child: [
                { type: 'Image', props: { name: 'bg', ...EMPTY_CELL, width: 78, height: 78 } },
                { type: 'Image', props: { name: 'pIcon', width: 62, height: 62, ...MIDDLE } },
                {
                  type: 'Image',
                  props: { name: 'lock', skin: 'subpkg/GameUI/cell_locked.png', width: 78, height: 78 },
                },
                { type: 'Image', props: { name: 'select', ...CHOSEN } },
                { type: 'Label', props: { name: 'lab_time', fontSize: 20, ...ON_PICTURE, centerX: 0, bottom: 2 } },
              ],
            },
          ],
        },
      ],
    },
    {
      type: 'Image',
      props: { var: 'probeBox', ...DARK_PANEL, right: 28, width: 500, top: 102, bottom: 28 },
      child: [
        {
          type: 'Image',
          props: {
            skin: 'subpkg/GameUI/backpack_ui_9.png',
            sizeGrid: '24,24,24,24',
            width: 150,
            height: 150,
            left: 22,
            top: 22,
          },
          child: [
            {
              type: 'Image',
              props: { var: 'lockIcon', skin: 'subpkg/GameUI/mode_ui_06.png', width: 90, height: 90, ...MIDDLE },
            },
            { type: 'Image', props: { var: 'probeIcon', width: 128, height: 128, ...MIDDLE } },
            {
              type: 'Image',
              props: { var: 'waveImg', skin: 'subpkg/GameUI/wave.png', anchorX: 0.5, anchorY: 0.5, ...MIDDLE },
            },
            { type: 'Label', props: { var: 'lab_time', fontSize: 30, ...ON_PICTURE, ...MIDDLE } },
          ],
        },
        { type: 'Label', props: { var: 'lab_name', fontSize: 32, ...LIGHT, left: 192, top: 24 } },
        {
          type: 'Label',
          props: {
            var: 'lab_des',
            fontSize: 21,
            bold: true,
            color: '#c9d6f2',
            wordWrap: true,
            leading: 6,
            width: 288,
            left: 192,
            top: 72,
          },
        },
        { type: 'List', props: { var: 'probeNeedItemList', ...PRICE_LIST, centerX: 0, top: 198 }, child: [priceCell] },
        {
          type: 'Label',
          props: {
            var: 'lab_tip',
            fontSize: 22,
            bold: true,
            color: '#ffae3d',
            leading: 4,
            align: 'center',
            centerX: 0,
            top: 336,
          },
        },
        {
          type: 'Button',
          props: { var: 'btn_probe', ...ORANGE_BUTTON, ...ACTION, width: 220, centerX: 0, bottom: 24 },
          child: [{ type: 'Label', props: { var: 'lab_btnName', fontSize: 30, ...INK, ...MIDDLE } }],
        },
      ],
    },
  ]),
  animations: [
    {
      name: 'aniWave',
      nodes: [
        {
          target: 'waveImg',
          keyframes: {
            scaleX: keys([0, 0.1, 'quadOut'], [80, 1.1]),
            scaleY: keys([0, 0.1, 'quadOut'], [80, 1.1]),
            alpha: keys([0, 1], [80, 0], [100, 0]),
          },
        },
      ],
      action: 2,
    },
  ],
});
