import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { DARK_PANEL, EMPTY_CELL, INK, ON_FACE, ON_PICTURE } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { ON_EDGE } from '../../../windows/ui/titlePlace';

const COLUMN = 105;
const CELL = 92;
const CLAIM = { sizeGrid: '26,26,28,26', width: COLUMN, height: 56 } as const;
const BAND = { ...DARK_PANEL, left: 30, right: 30 } as const;
const BAND_TEXT = { fontSize: 24, bold: true, color: '#ffe9a8', centerX: 0 } as const;

/** A reward, and the check mark that covers it once it is claimed. */
const reward = <const Name extends string>(name: Name, place: { x?: number; y?: number } = {}) =>
  ({
    type: 'Box',
    props: { name, width: CELL, height: CELL, ...place },
    child: [
      { type: 'Image', props: { ...EMPTY_CELL, width: CELL, height: CELL } },
      { type: 'Image', props: { name: 'icon', width: 66, height: 66, centerX: 0, centerY: -3 } },
      { type: 'Label', props: { name: 'num', fontSize: 22, ...ON_PICTURE, right: 9, bottom: 4 } },
      {
        type: 'Image',
        props: {
          name: 'geted',
          skin: 'subpkg/GameUI/cell_cover.png',
          sizeGrid: '24,24,24,24',
          width: CELL,
          height: CELL,
        },
        child: [
          {
            type: 'Image',
            props: { name: 'check', skin: 'subpkg/GameUI/bingo.png', x: 46, y: 46, anchorX: 0.5, anchorY: 0.5 },
          },
        ],
      },
    ],
  }) as const;

export const LevelRewardsUI = defineLayout(
  'LevelRewardsUI',
  popup({ width: 1240, height: 620, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_level.png', ...ON_EDGE } },
    { type: 'Label', props: { text: '等级', fontSize: 28, ...INK, left: 56, top: 38 } },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/levelImg.png', width: 62, height: 62, left: 124, top: 24 },
      child: [
        {
          type: 'Label',
          props: { var: 'PlayerLevel', text: '1', fontSize: 28, ...ON_PICTURE, centerX: 0, centerY: 0 },
        },
      ],
    },
    {
      type: 'ProgressBar',
      props: {
        var: 'levelProgress',
        skin: 'subpkg/GameUI/progress.png',
        sizeGrid: '0,13,0,13',
        left: 200,
        top: 44,
        width: 380,
      },
    },
    {
      type: 'Label',
      props: {
        var: 'lab_levelProgress',
        text: '2/12',
        fontSize: 22,
        ...ON_PICTURE,
        left: 200,
        width: 380,
        align: 'center',
        top: 42,
      },
    },
    { type: 'Image', props: { ...BAND, top: 124, height: 168 } },
    { type: 'Image', props: { ...BAND, top: 298, height: 266 } },
    {
      type: 'Box',
      props: { left: 36, top: 138, width: 124, height: 140 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_renwu_2.png', centerX: 0, top: 14 } },
        { type: 'Label', props: { text: '基础奖励', ...BAND_TEXT, bottom: 12 } },
      ],
    },
    {
      type: 'Box',
      props: { left: 36, top: 360, width: 124, height: 140 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/hud_superchest.png', centerX: 0, top: 14 } },
        { type: 'Label', props: { text: '额外奖励', ...BAND_TEXT, bottom: 12 } },
      ],
    },
    {
      type: 'List',
      props: {
        var: 'levelRewardsList',
        left: 168,
        top: 88,
        width: 1030,
        height: 476,
        repeatY: 1,
        spaceX: 10,
        horizontal: true,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: COLUMN, height: 476 },
          child: [
            {
              type: 'Label',
              props: { name: 'level', text: '1级', fontSize: 26, ...INK, centerX: 0, top: 2 },
            },
            reward('baseReward', { x: 6, y: 44 }),
            {
              type: 'Button',
              props: { name: 'btnBaseGet', skin: 'subpkg/GameUI/mode_bt_02.png', ...CLAIM, y: 140 },
              child: [{ type: 'Label', props: { text: '领取', fontSize: 24, ...ON_FACE, centerX: 0 } }],
            },
            {
              type: 'List',
              props: { name: 'extraRewardsList', x: 6, y: 216, width: CELL, repeatX: 1, spaceY: 6 },
              child: [reward('render')],
            },
            {
              type: 'Button',
              props: { name: 'btn_getExtraRewards', skin: 'subpkg/GameUI/mode_bt_01.png', ...CLAIM, y: 412 },
              child: [
                {
                  type: 'Image',
                  props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 30, height: 30, left: 10, centerY: -3 },
                },
                { type: 'Label', props: { text: '领取', fontSize: 24, ...ON_FACE, left: 44 } },
              ],
            },
          ],
        },
      ],
    },
    closeButton('btnClose'),
  ]),
);
