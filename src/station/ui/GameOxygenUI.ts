import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, LIGHT, ORANGE_BUTTON } from '../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../windows/ui/priceCell';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { ACTION, GAIN, levelArrow, portrait } from './levelUps';

const FACT = { fontSize: 22, color: '#c9d6f2' } as const;
const CAPTION = { type: 'Label', props: { text: '氧气图腾', fontSize: 28, ...LIGHT, centerX: 0, top: 12 } } as const;
const RIGHT_PANEL = { ...DARK_PANEL, right: 28, width: 500, top: 102, bottom: 28 } as const;
/** The columns of this level and of the next one. */
const [NOW, NEXT] = [-122, 122];

/** The air of the station's shield, its fuel, and what a stronger shield takes. */
export const GameOxygenUI = defineLayout(
  'GameOxygenUI',
  buildingWindow(1080, 650, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_oxygen.png', ...IN_HEAD } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { ...DARK_PANEL, left: 28, width: 508, top: 102, height: 316 },
      child: [
        portrait('oxIcon', { left: 24, top: 24 }),
        { type: 'Label', props: { var: 'lab_curOxLevel', fontSize: 30, ...LIGHT, left: 164, top: 30 } },
        { type: 'Label', props: { text: '氧气护罩剩余氧气:', ...FACT, left: 164, top: 74 } },
        {
          type: 'ProgressBar',
          props: {
            var: 'progressValue',
            skin: 'subpkg/GameUI/progress.png',
            sizeGrid: '0,13,0,13',
            width: 316,
            left: 164,
            top: 112,
          },
        },
        { type: 'Label', props: { var: 'lab_progressValue', fontSize: 24, ...LIGHT, right: 28, top: 74 } },
        { type: 'Label', props: { var: 'lab_depletionRate', ...FACT, left: 28, top: 176 } },
        { type: 'Label', props: { var: 'lab_OxygenRange', ...FACT, left: 28, top: 216 } },
        { type: 'Label', props: { var: 'lab_hp', ...FACT, left: 28, top: 256 } },
      ],
    },
    {
      type: 'Image',
      props: { ...DARK_PANEL, left: 28, width: 508, top: 430, bottom: 28 },
      child: [
        { type: 'Label', props: { text: '补充氧气', fontSize: 26, ...LIGHT, left: 164, top: 22 } },
        portrait('itemImg', { left: 24, top: 22 }),
        {
          type: 'Label',
          props: { var: 'lab_ItemNum', fontSize: 26, ...LIGHT, left: 24, width: 116, align: 'center', top: 146 },
        },
        {
          type: 'Button',
          props: { var: 'btn_addOxygen', ...BLUE_BUTTON, ...ACTION, width: 152, left: 160, top: 76, label: '补充氧气' },
        },
        {
          type: 'Button',
          props: {
            var: 'btn_oneKeyAdd',
            ...ORANGE_BUTTON,
            ...ACTION,
            width: 152,
            left: 328,
            top: 76,
            label: '一键补满',
          },
        },
      ],
    },
    {
      type: 'Image',
      props: { var: 'upgrade', ...RIGHT_PANEL },
      child: [
        CAPTION,
        portrait('oxIcon1', { centerX: NOW, top: 50 }),
        { type: levelArrow.type, props: { ...levelArrow.props, top: 88 } },
        portrait('oxIcon2', { centerX: NEXT, top: 50 }),
        { type: 'Label', props: { var: 'lab_curLeve', fontSize: 26, ...LIGHT, centerX: NOW, top: 170 } },
        { type: 'Label', props: { var: 'lab_nextL', fontSize: 26, ...GAIN, centerX: NEXT, top: 170 } },
        { type: 'Label', props: { var: 'lab_curOxMax', fontSize: 20, ...LIGHT, centerX: NOW, top: 206 } },
        { type: 'Label', props: { var: 'lab_nextLevelOxMax', fontSize: 20, ...GAIN, centerX: NEXT, top: 206 } },
        { type: 'Label', props: { var: 'lab_curOxRange', fontSize: 20, ...LIGHT, centerX: NOW, top: 233 } },
        { type: 'Label', props: { var: 'lab_nextLevelOxRange', fontSize: 20, ...GAIN, centerX: NEXT, top: 233 } },
        { type: 'Label', props: { var: 'lab_nextLevelhp', fontSize: 20, ...GAIN, centerX: NEXT, top: 260 } },
        { type: 'List', props: { var: 'itemList', ...PRICE_LIST, centerX: 0, top: 296 }, child: [priceCell] },
        {
          type: 'Label',
          props: {
            var: 'lab_upgradeConditon',
            fontSize: 20,
            bold: true,
            color: '#ffae3d',
            left: 28,
            bottom: 40,
          },
        },
        {
          type: 'Button',
          props: { var: 'btnUpgrade', ...ORANGE_BUTTON, ...ACTION, width: 220, centerX: 0, bottom: 14, label: '升级' },
        },
      ],
    },
    {
      type: 'Image',
      props: { var: 'maxLevel', ...RIGHT_PANEL },
      child: [
        CAPTION,
        portrait('oxicon', { centerX: 0, top: 62 }),
        { type: 'Label', props: { text: '等级', fontSize: 30, ...LIGHT, centerX: -14, top: 200 } },
        { type: 'Label', props: { var: 'mLevel', fontSize: 30, ...LIGHT, centerX: 32, top: 200 } },
        { type: 'Label', props: { var: 'maxOxLimit', ...FACT, centerX: 0, top: 254 } },
        { type: 'Label', props: { var: 'maxOxRange', ...FACT, centerX: 0, top: 290 } },
        { type: 'Label', props: { var: 'maxhp', ...FACT, centerX: 0, top: 326 } },
        { type: 'Label', props: { text: '已达最大等级', fontSize: 28, ...GAIN, centerX: 0, bottom: 104 } },
        {
          type: 'Button',
          props: {
            var: 'btn_upgradem',
            ...ORANGE_BUTTON,
            ...ACTION,
            width: 220,
            centerX: 0,
            bottom: 14,
            label: '升级',
            disabled: true,
          },
        },
      ],
    },
  ]),
);
