/*
 * Lays out the shop: the gold held and a column of tabs on the left, the goods of a tab in two
 * columns on the right. Parts that occur once carry a `var`, while those inside a list's `render`
 * box carry a `name`, because that box is repeated for each entry. Tabs and goods each stack two
 * versions of a part in one place, and the code that fills a row has to choose which one shows.
 */
import { defineLayout } from '../../engine';
import { popup } from '../../hud/ui/popup';
import { giftCell } from './giftCell';

/**
 * Colour and weight of most text on the light cards. A `color` written after the spread wins,
 * which is how `lab_CdTime` becomes orange.
 */
const DARK = { bold: true, color: '#3d4546' } as const;
/**
 * Shared by the plain and the selected face of a tab, so that nothing shifts when one replaces the
 * other. The left padding of 44 moves the label aside for the icon, which is drawn over both
 * faces.
 */
const TAB = {
  width: 176,
  height: 74,
  sizeGrid: '26,30,28,30',
  labelSize: 28,
  labelBold: true,
  labelPadding: '0,0,0,44',
} as const;
/**
 * Place of both `btn_buy` and `btn_video`. They cover each other fully, so a card may show only
 * one of them.
 */
const BUY = { sizeGrid: '26,30,28,30', width: 186, height: 62, right: 14, bottom: 12 } as const;

/**
 * The sizes depend on each other. Two cards of 440 and a gap of 14 make the 894 of `GoodList`, and
 * two rows of 260 with the same gap make its 534, so four goods are seen before scrolling. In a
 * card, five gifts of 70 with four gaps of 5 fill the 370 of `ItemList`. That strip starts at 104
 * and the description at 50, which leaves room for about two lines of text. `lab_CdTime` has the
 * space from 18 to 240, where the button begins. On the left, five tabs of 74 with gaps of 10 take
 * 410 of the 436 in `TypeList`.
 */
export const ShopUI = defineLayout(
  'ShopUI',
  popup({ width: 1180, height: 640, centerY: 0 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_shop.png', centerX: 0, top: -22 } },
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/panel_dark.png',
        sizeGrid: '26,26,26,26',
        width: 196,
        height: 64,
        left: 36,
        top: 56,
      },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/battle_icon_03.png', left: 10, centerY: 0 } },
        {
          type: 'Label',
          props: { var: 'lab_gooldNum', fontSize: 26, bold: true, color: '#ffe9a8', left: 62, centerY: 0 },
        },
        { type: 'Button', props: { var: 'btn_gold', skin: 'subpkg/GameUI/plus.png', right: 8, centerY: 0 } },
      ],
    },
    {
      type: 'Image',
      props: {
        var: 'imgListBg',
        skin: 'subpkg/GameUI/panel_dark.png',
        sizeGrid: '26,26,26,26',
        width: 196,
        height: 456,
        left: 36,
        top: 134,
      },
    },
    {
      type: 'List',
      props: {
        var: 'TypeList',
        width: 176,
        height: 436,
        left: 46,
        top: 146,
        spaceY: 10,
        repeatX: 1,
        selectEnable: false,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 176, height: 74 },
          child: [
            {
              type: 'Button',
              props: { name: 'imgBg', skin: 'subpkg/GameUI/backpack_bt_1.png', ...TAB, labelColors: '#3d4546' },
            },
            {
              type: 'Button',
              props: { name: 'imgSelect', skin: 'subpkg/GameUI/mode_bt_01.png', ...TAB, labelColors: '#3d4546' },
            },
            { type: 'Image', props: { name: 'icon', width: 48, height: 48, left: 14, centerY: -2 } },
          ],
        },
      ],
    },
    {
      type: 'List',
      props: {
        var: 'GoodList',
        width: 894,
        height: 534,
        left: 250,
        top: 56,
        spaceX: 14,
        spaceY: 14,
        repeatX: 2,
        elasticEnabled: true,
        selectEnable: false,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 440, height: 260 },
          child: [
            {
              type: 'Image',
              props: {
                name: 'face',
                skin: 'subpkg/GameUI/panel_light.png',
                sizeGrid: '26,26,26,26',
                width: 440,
                height: 260,
              },
            },
            { type: 'Image', props: { name: 'Icon', width: 84, height: 84, left: 14, top: 10 } },
            { type: 'Label', props: { name: 'lab_ItemName', fontSize: 28, ...DARK, left: 112, top: 14 } },
            {
              type: 'Label',
              props: {
                name: 'lab_des',
                fontSize: 20,
                color: '#68788c',
                left: 112,
                top: 50,
                width: 316,
                wordWrap: true,
              },
            },
            {
              type: 'List',
              props: {
                name: 'ItemList',
                width: 370,
                height: 70,
                centerX: 0,
                top: 104,
                spaceX: 5,
                repeatY: 1,
                horizontal: true,
                elasticEnabled: true,
                selectEnable: false,
              },
              child: [giftCell(70, 'lab_num')],
            },
            {
              type: 'Label',
              props: { name: 'lab_CdTime', fontSize: 20, ...DARK, color: '#d06a10', left: 18, bottom: 32 },
            },
            {
              type: 'Image',
              props: { name: 'btn_buy', skin: 'subpkg/GameUI/mode_bt_01.png', ...BUY, mouseEnabled: true },
              child: [
                { type: 'Label', props: { text: '购买', fontSize: 24, ...DARK, left: 22, centerY: -3 } },
                { type: 'Image', props: { name: 'adImg', width: 34, height: 34, left: 80, centerY: -3 } },
                { type: 'Label', props: { name: 'lab_price', fontSize: 24, ...DARK, left: 120, centerY: -3 } },
              ],
            },
            {
              type: 'Button',
              props: { name: 'btn_video', skin: 'subpkg/GameUI/mode_bt_02.png', ...BUY },
              child: [
                {
                  type: 'Image',
                  props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 38, height: 38, left: 40, centerY: -3 },
                },
                { type: 'Label', props: { text: '免费', fontSize: 26, ...DARK, left: 92, centerY: -3 } },
              ],
            },
          ],
        },
      ],
    },
    { type: 'Button', props: { var: 'backBtn', skin: 'subpkg/map/map_bt_X.png', right: -8, top: -8 } },
  ]),
);
