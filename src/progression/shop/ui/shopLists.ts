import { BLUE_BUTTON, INK, ON_BUTTON, ON_FACE, ORANGE_BUTTON, WHITE_BUTTON } from '../../../windows/ui/marks';
import { thingCell } from '../../../windows/ui/thingsList';

const BUY = { width: 186, height: 62, right: 14, bottom: 12 } as const;
const FACE = { sizeGrid: '26,26,26,26', width: 440, height: 260 } as const;

/** The kinds of goods, one below the other, with their icons where there is room. */
export const goodTypes = <const Place extends { width: number; height: number }>(place: Place, hasIcons: boolean) => {
  const tab = {
    width: place.width,
    height: 74,
    ...ON_BUTTON,
    labelPadding: hasIcons ? '0,0,0,44' : '0,0,0,0',
  } as const;
  return {
    type: 'List',
    props: { var: 'TypeList', ...place, spaceY: 10, repeatX: 1 },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: place.width, height: 74 },
        child: [
          { type: 'Button', props: { name: 'imgBg', ...WHITE_BUTTON, ...tab } },
          { type: 'Button', props: { name: 'imgSelect', ...ORANGE_BUTTON, ...tab } },
          { type: 'Image', props: { name: 'icon', width: 48, height: 48, left: 14, centerY: -2, visible: hasIcons } },
        ],
      },
    ],
  } as const;
};

/** What is for sale, two cards in a row. */
export const goodList = <const Place extends object>(place: Place, face = 'subpkg/GameUI/panel_light.png') =>
  ({
    type: 'List',
    props: { var: 'GoodList', width: 894, ...place, spaceX: 14, spaceY: 14, repeatX: 2, elasticEnabled: true },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: 440, height: 260 },
        child: [
          { type: 'Image', props: { name: 'face', skin: face, ...FACE } },
          { type: 'Image', props: { name: 'Icon', width: 84, height: 84, left: 14, top: 10 } },
          { type: 'Label', props: { name: 'lab_ItemName', fontSize: 28, ...INK, left: 108, top: 8 } },
          {
            type: 'Label',
            props: { name: 'lab_des', fontSize: 20, color: '#68788c', left: 108, top: 44, width: 326, wordWrap: true },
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
            },
            child: [thingCell(70)],
          },
          {
            type: 'Label',
            props: { name: 'lab_CdTime', fontSize: 20, ...INK, color: '#d06a10', left: 18, bottom: 32 },
          },
          {
            type: 'Box',
            props: { name: 'numBox', left: 18, bottom: 14, width: 130, height: 58, visible: false },
            child: [
              { type: 'Label', props: { text: '剩余', fontSize: 22, ...INK, left: 0, centerY: 0 } },
              {
                type: 'Label',
                props: { name: 'numLabel', fontSize: 28, bold: true, color: '#d0301c', left: 54, centerY: 0 },
              },
            ],
          },
          {
            type: 'Button',
            props: { name: 'btn_buy', ...BLUE_BUTTON, ...BUY },
            child: [
              { type: 'Label', props: { text: '购买', fontSize: 24, ...ON_FACE, left: 22 } },
              { type: 'Image', props: { name: 'adImg', width: 34, height: 34, left: 80, centerY: -3 } },
              { type: 'Label', props: { name: 'lab_price', fontSize: 24, ...ON_FACE, left: 120 } },
            ],
          },
          {
            type: 'Button',
            props: { name: 'btn_video', ...ORANGE_BUTTON, ...BUY },
            child: [
              {
                type: 'Image',
                props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 38, height: 38, left: 40, centerY: -3 },
              },
              { type: 'Label', props: { text: '免费', fontSize: 26, ...ON_FACE, left: 92 } },
            ],
          },
        ],
      },
    ],
  }) as const;
