import { defineLayout } from '../../engine';
import {
  BLUE_BUTTON,
  CHOSEN,
  DARK_PANEL,
  EMPTY_CELL,
  ON_BUTTON,
  ON_FACE,
  ORANGE_BUTTON,
  OVER_WORLD,
} from '../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../windows/ui/priceCell';
import { tabbedWindow } from '../../windows/ui/tabbedWindow';

const ACTION = { height: 82, bottom: 20, ...ON_BUTTON } as const;

/** A page of the menu, with a picture of what is on it. */
const pageButton = <const Name extends string>(name: Name, label: string, icon: string) =>
  ({
    type: 'Button',
    props: {
      name,
      skin: 'subpkg/GameUI/category.png',
      stateNum: 2,
      sizeGrid: '26,30,28,30',
      width: 180,
      height: 64,
      label,
      ...ON_BUTTON,
      labelSize: 30,
      labelPadding: '0,0,0,52',
    },
    child: [{ type: 'Image', props: { skin: icon, width: 50, height: 50, left: 20, centerY: -3 } }],
  }) as const;

/** What can be made lies to the left; what one thing is, and what it takes, stands on the card to the right. */
export const GameBuildUI = defineLayout(
  'GameBuildUI',
  tabbedWindow(
    '建造',
    [
      {
        type: 'Tab',
        props: { var: 'buildingTab', left: 190, top: 13, space: 14 },
        child: [
          pageButton('item0', '基础', 'subpkg/icon/1111.png'),
          pageButton('item1', '生产', 'subpkg/icon/61.png'),
          pageButton('item2', '生存', 'subpkg/icon/65.png'),
        ],
      },
      {
        type: 'List',
        props: { var: 'buildingList', repeatX: 6, spaceX: 9, spaceY: 9, left: 32, top: 108, bottom: 26 },
        child: [
          {
            type: 'Box',
            props: { name: 'render', width: 78, height: 78 },
            child: [
              { type: 'Image', props: { ...EMPTY_CELL, width: 78, height: 78 } },
              { type: 'Image', props: { name: 'Icon', width: 68, height: 68, centerX: 0, centerY: 0 } },
              { type: 'Image', props: { name: 'select', ...CHOSEN } },
              {
                type: 'Image',
                props: {
                  name: 'lock',
                  skin: 'subpkg/GameUI/mode_ui_06.png',
                  width: 32,
                  height: 32,
                  right: 2,
                  bottom: 2,
                },
              },
              { type: 'Label', props: { name: 'numLabel', fontSize: 20, ...OVER_WORLD, right: 7, bottom: 4 } },
            ],
          },
        ],
      },
      {
        type: 'Label',
        props: {
          var: 'labTip',
          text: '温馨提示:资源不足时,可使用塞子获取太空中的漂浮物',
          fontSize: 20,
          bold: true,
          color: '#d9402f',
          left: 32,
          width: 513,
          align: 'center',
          bottom: 34,
        },
      },
      {
        type: 'Image',
        props: { ...DARK_PANEL, right: 28, width: 456, top: 102, bottom: 26 },
        child: [
          {
            type: 'Image',
            props: {
              var: 'curItem',
              skin: 'subpkg/GameUI/backpack_ui_9.png',
              sizeGrid: '24,24,24,24',
              width: 120,
              height: 120,
              left: 24,
              top: 20,
            },
            child: [
              { type: 'Image', props: { var: 'buildIcon', width: 108, height: 108, centerX: 0, centerY: 0 } },
              { type: 'Label', props: { var: 'numLabel', fontSize: 26, ...OVER_WORLD, right: 10, bottom: 6 } },
            ],
          },
          {
            type: 'Label',
            props: {
              var: 'lab_ItemName',
              fontSize: 32,
              bold: true,
              color: '#ffffff',
              left: 172,
              top: 24,
              width: 270,
            },
          },
          {
            type: 'Label',
            props: {
              var: 'lab_des',
              fontSize: 21,
              color: '#c9d6f2',
              left: 172,
              top: 72,
              width: 266,
              wordWrap: true,
              leading: 6,
            },
          },
          {
            type: 'Label',
            props: { var: 'lab_createCondition', fontSize: 28, bold: true, color: '#ffae3d', centerX: 0, top: 270 },
          },
          {
            type: 'Box',
            props: { var: 'unlockBox', left: 0, right: 0, top: 160, bottom: 0 },
            child: [
              {
                type: 'List',
                props: { var: 'needItemsList', ...PRICE_LIST, centerX: 0, top: 14 },
                child: [priceCell],
              },
              {
                type: 'Label',
                props: { var: 'buildIsPutOne', fontSize: 22, bold: true, color: '#ff7a68', centerX: 0, bottom: 116 },
              },
              {
                type: 'Button',
                props: {
                  var: 'createBtn',
                  ...ORANGE_BUTTON,
                  ...ACTION,
                  width: 300,
                  centerX: 0,
                  label: '建造',
                  labelSize: 38,
                },
              },
            ],
          },
          {
            type: 'Box',
            props: { var: 'lockBox', left: 0, right: 0, top: 160, bottom: 0 },
            child: [
              {
                type: 'Label',
                props: { var: 'unlockTime', fontSize: 72, bold: true, color: '#ff6a55', centerX: 0, top: 40 },
              },
              {
                type: 'Button',
                props: {
                  var: 'unlockBtn',
                  ...BLUE_BUTTON,
                  ...ACTION,
                  width: 300,
                  centerX: 0,
                  label: '研究图纸',
                  labelSize: 34,
                },
              },
              {
                type: 'Button',
                props: {
                  var: 'adBtn',
                  ...ORANGE_BUTTON,
                  ...ACTION,
                  width: 220,
                  centerX: -104,
                  label: '立即完成',
                  labelSize: 28,
                  labelPadding: '0,0,0,56',
                },
                child: [
                  {
                    type: 'Image',
                    props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 37, left: 24, centerY: -3 },
                  },
                ],
              },
              {
                type: 'Button',
                props: { var: 'goldBtn', ...BLUE_BUTTON, ...ACTION, width: 180, centerX: 112 },
                child: [
                  {
                    type: 'Image',
                    props: { skin: 'subpkg/GameUI/dajinbi.png', width: 44, height: 44, left: 28, centerY: -3 },
                  },
                  {
                    type: 'Label',
                    props: { var: 'goldNum', fontSize: 30, ...ON_FACE, left: 84 },
                  },
                ],
              },
            ],
          },
        ],
      },
    ],
    [],
  ),
);
