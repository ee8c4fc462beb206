import {
  DARK_PANEL,
  EMPTY_CELL,
  HEADING,
  LIGHT,
  ON_BUTTON,
  ORANGE_BUTTON,
  OVER_WORLD,
  WARNING,
} from '../../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../../windows/ui/priceCell';
import { SIDE, upgradeButton } from './side';

/** The building's own level, and how near the next one is. */
const levelHeader = [
  { type: 'Label', props: { var: 'lab_buildName', ...HEADING, x: 4, y: 0 } },
  { type: 'Label', props: { var: 'lab_curLevel', fontSize: 26, bold: true, color: '#ff8a1c', right: 190, y: 3 } },
  {
    type: 'ProgressBar',
    props: { var: 'buildProgress', skin: 'subpkg/GameUI/progress.png', sizeGrid: '0,13,0,13', width: 350, y: 42 },
  },
  { type: 'Label', props: { var: 'lab_UpgradePlayerLevel', fontSize: 20, ...LIGHT, x: 14, y: 44 } },
  { type: 'Label', props: { var: 'lab_makeMore', fontSize: 20, ...OVER_WORLD, width: 350, align: 'center', y: 43 } },
  upgradeButton('uBtn_ConfirmUpgrade1'),
  {
    type: 'Label',
    props: { var: 'maxLevel', text: '最高等级！', fontSize: 28, bold: true, color: '#ff8a1c', right: 14, y: 18 },
  },
] as const;

/** What the chosen recipe gives and takes. */
const recipe = {
  type: 'Image',
  props: { var: 'box_make', ...DARK_PANEL, width: 544, height: 244, y: 80 },
  child: [
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/backpack_ui_9.png', x: 14, y: 12, width: 92, height: 92 },
      child: [
        { type: 'Image', props: { var: 'productIcon', width: 74, height: 74, centerX: 0, centerY: 0 } },
        { type: 'Label', props: { var: 'lab_productNum', fontSize: 24, ...OVER_WORLD, right: 8, bottom: 4 } },
      ],
    },
    { type: 'Label', props: { var: 'lab_pItemName', fontSize: 28, ...LIGHT, x: 120, y: 18, width: 230, height: 36 } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_icon_shiz.png', width: 34, height: 34, x: 118, y: 62 } },
    { type: 'Label', props: { var: 'lab_produceTime', fontSize: 26, ...LIGHT, x: 160, y: 64 } },
    {
      type: 'Button',
      props: {
        var: 'btn_create',
        ...ORANGE_BUTTON,
        right: 14,
        y: 12,
        label: '制造',
        ...ON_BUTTON,
        labelSize: 32,
      },
    },
    { type: 'Label', props: { var: 'lab_makeTip', ...WARNING, color: '#ffb3a6', right: 16, y: 84 } },
    { type: 'List', props: { var: 'listNeedProduceItems', ...PRICE_LIST, centerX: 0, y: 114 }, child: [priceCell] },
  ],
} as const;

const ON_SLOT = { width: 116, centerX: 0 } as const;

/** What is being made. */
const slots = {
  type: 'List',
  props: { var: 'listSlots', x: 31, y: 334, width: 482, height: 178, repeatX: 4, repeatY: 1, spaceX: 6 },
  child: [
    {
      type: 'Box',
      props: { name: 'render', width: 116, height: 178 },
      child: [
        { type: 'Image', props: { ...EMPTY_CELL, ...ON_SLOT, height: 116 } },
        {
          type: 'Box',
          props: { name: 'aniBox', ...ON_SLOT, height: 116 },
          child: [
            { type: 'Image', props: { name: 'pIcon', width: 76, height: 76, centerX: 0, y: 8 } },
            { type: 'Label', props: { name: 'pNum', fontSize: 22, ...OVER_WORLD, right: 10, y: 8 } },
          ],
        },
        {
          type: 'ProgressBar',
          props: {
            name: 'imgProIng',
            skin: 'subpkg/GameUI/progress.png',
            sizeGrid: '0,13,0,13',
            width: 108,
            height: 28,
            centerX: 0,
            y: 86,
          },
        },
        { type: 'Label', props: { name: 'pTime', fontSize: 20, ...OVER_WORLD, centerX: 0, y: 88 } },
        {
          type: 'Image',
          props: {
            name: 'lock',
            skin: 'subpkg/GameUI/cell_locked.png',
            sizeGrid: '24,24,24,24',
            ...ON_SLOT,
            height: 116,
          },
        },
        {
          type: 'Button',
          props: {
            name: 'btn_open',
            skin: 'subpkg/GameUI/backpack_bt_1.png',
            sizeGrid: '20,24,22,24',
            ...ON_SLOT,
            height: 56,
            y: 122,
            ...ON_BUTTON,
          },
        },
      ],
    },
  ],
} as const;

/** A product on its way into the backpack. */
const collected = {
  type: 'Box',
  props: { var: 'aniBox', width: 0, height: 0, scaleX: 0.5, scaleY: 0.5, visible: false },
  child: [
    { type: 'Image', props: { var: 'getAniIcon', width: 128, height: 128, centerX: 0, centerY: 0 } },
    { type: 'Label', props: { var: 'getAniNum', fontSize: 48, ...OVER_WORLD, stroke: 6, x: 60, y: -30 } },
  ],
} as const;

/** Makes things: the usual right half of the window. */
export const makingPanel = {
  type: 'Box',
  props: { var: 'produceBox', ...SIDE },
  child: [
    ...levelHeader,
    recipe,
    slots,
    // `SlotRow` counts the places of what is collected from here.
    { type: 'Box', props: { x: 17, width: 0, height: 0 }, child: [collected] },
  ],
} as const;
