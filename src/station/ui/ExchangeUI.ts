/*
 * Lays out the merchant's window in three panels: his picture, words and leaving time, the shelf
 * of three goods, and the exchange with its button. Parts that exist once carry a var, while those
 * inside the shelf's cell carry a name, because the list repeats the cell. That is why itemImg,
 * numLabel and timeImg can occur both in the cell and in the exchange below without a clash. The
 * three cells of 204 with two gaps of 20 fill the list's width of 652 exactly, so these numbers
 * have to change together.
 */
import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { lentClock } from '../../windows/ui/lentClock';
import { BLUE_BUTTON, CHOSEN, DARK_PANEL, EMPTY_CELL, LIGHT, ON_PICTURE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { ACTION, levelArrow } from './levelUps';

/**
 * Zero offsets from the parent's middle, for a picture alone in its cell: 96 in a cell of 130
 * leaves 17 on each side. The needed item's picture doesn't use it, since it sits 10 from the top
 * and ends at 94, which keeps the lower 36 free for the two amounts.
 */
const MIDDLE = { centerX: 0, centerY: 0 } as const;
/**
 * Both panels on the right stretch between these two edges, so they have no width of their own: in
 * a window of 1110 they come to 742. The merchant's panel ends at 28 + 300 = 328, which leaves a
 * gap of 12. Each user adds its vertical place. The shelf ends at 102 + 316 = 418 and the lower
 * panel starts at 430, the same gap of 12, so a taller shelf means moving the lower one too.
 */
const RIGHT = { ...DARK_PANEL, left: 340, right: 28 } as const;
/**
 * The video mark, used on the refresh button, on the buy button and in adBox, where it stands in
 * for the needed item. The needed item's cell starts at 250 - 8 - 130 = 112 inside changeBox, and
 * adBox has its left at 112 with the same size, so the two cover each other and only one may be
 * visible at a time. The arrow at 256 follows both, so it needn't move when they are swapped.
 */
const VIDEO = 'subpkg/GameUI/mode_icon_01.png';

/** The travelling merchant to the left, his shelf to the right, and below it what is given for what. */
export const ExchangeUI = defineLayout(
  'ExchangeUI',
  buildingWindow(1110, 640, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_merchant.png', ...IN_HEAD } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { ...DARK_PANEL, left: 28, width: 300, top: 102, bottom: 28 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_new_12.png', centerX: 0, top: 15 } },
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_new_13.png', centerX: 0, top: 36 } },
        {
          type: 'Label',
          props: {
            var: 'desLabel',
            fontSize: 24,
            ...LIGHT,
            wordWrap: true,
            // The first sentence and the next word don't fit: the line breaks between the sentences.
            padding: '0,11,0,11',
            leading: 6,
            align: 'center',
            width: 240,
            centerX: 0,
            top: 334,
          },
        },
        { type: 'Label', props: { text: '离开时间', fontSize: 24, ...LIGHT, left: 30, bottom: 30 } },
        {
          type: 'Label',
          props: { var: 'timeLabel', fontSize: 28, bold: true, color: '#ffae3d', right: 30, bottom: 27 },
        },
      ],
    },
    {
      type: 'Image',
      props: { ...RIGHT, top: 102, height: 316 },
      child: [
        { type: 'Label', props: { text: '货架', fontSize: 28, ...LIGHT, left: 28, top: 20 } },
        {
          type: 'Button',
          props: {
            var: 'refreshBtn',
            ...BLUE_BUTTON,
            ...ACTION,
            width: 160,
            height: 60,
            right: 20,
            top: 10,
            label: '刷新',
            labelPadding: '0,0,0,40',
          },
          child: [{ type: 'Image', props: { skin: VIDEO, width: 34, height: 34, left: 26, centerY: -3 } }],
        },
        {
          type: 'List',
          props: { var: 'itemList', repeatX: 3, repeatY: 1, spaceX: 20, width: 652, height: 214, centerX: 0, top: 82 },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 204, height: 214 },
              child: [
                { type: 'Image', props: { ...EMPTY_CELL, width: 204, height: 214 } },
                { type: 'Image', props: { name: 'itemImg', width: 118, height: 118, centerX: 0, top: 20 } },
                { type: 'Image', props: { name: 'timeImg', ...lentClock(28, 6) } },
                { type: 'Label', props: { name: 'numLabel', fontSize: 28, ...ON_PICTURE, right: 16, top: 124 } },
                { type: 'Label', props: { name: 'nameLabel', fontSize: 24, ...LIGHT, centerX: 0, bottom: 16 } },
                { type: 'Image', props: { name: 'selectImg', ...CHOSEN } },
                { type: 'Image', props: { name: 'outImg', skin: 'subpkg/GameUI/sold_out.png', centerX: 0, top: 62 } },
              ],
            },
          ],
        },
      ],
    },
    {
      type: 'Image',
      props: { ...RIGHT, top: 430, bottom: 28 },
      child: [
        {
          type: 'Box',
          props: { var: 'changeBox', left: 0, width: 250, top: 0, bottom: 0 },
          child: [
            { type: 'Label', props: { text: '需要', fontSize: 26, ...LIGHT, left: 28, centerY: 0 } },
            {
              type: 'Image',
              props: {
                var: 'needBox',
                ...EMPTY_CELL,
                width: 130,
                height: 130,
                right: 8,
                centerY: 0,
                mouseEnabled: true,
              },
              child: [
                { type: 'Image', props: { var: 'needImg', width: 84, height: 84, centerX: 0, top: 10 } },
                { type: 'Label', props: { var: 'hasLabel', fontSize: 22, ...LIGHT, right: 66, bottom: 8 } },
                { type: 'Label', props: { var: 'needLabel', fontSize: 22, ...LIGHT, left: 66, bottom: 8 } },
              ],
            },
          ],
        },
        {
          type: 'Image',
          props: { var: 'adBox', ...EMPTY_CELL, width: 130, height: 130, left: 112, centerY: 0 },
          child: [{ type: 'Image', props: { skin: VIDEO, width: 76, height: 76, ...MIDDLE } }],
        },
        { type: levelArrow.type, props: { skin: levelArrow.props.skin, left: 256, centerY: 0 } },
        {
          type: 'Image',
          props: { var: 'itemBox', ...EMPTY_CELL, width: 130, height: 130, left: 330, centerY: 0, mouseEnabled: true },
          child: [
            { type: 'Image', props: { var: 'itemImg', width: 96, height: 96, ...MIDDLE } },
            { type: 'Label', props: { var: 'numLabel', fontSize: 26, ...ON_PICTURE, right: 12, bottom: 8 } },
            { type: 'Image', props: { var: 'timeImg', ...lentClock(28, 6) } },
          ],
        },
        {
          type: 'Button',
          props: {
            var: 'buyBtn',
            ...ORANGE_BUTTON,
            ...ACTION,
            width: 200,
            height: 80,
            right: 28,
            centerY: 0,
            label: '购买',
          },
          child: [
            { type: 'Image', props: { var: 'adImg', skin: VIDEO, width: 36, height: 36, left: 22, centerY: -3 } },
          ],
        },
      ],
    },
  ]),
);
