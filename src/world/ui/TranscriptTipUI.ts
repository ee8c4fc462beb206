import { defineLayout } from '../../engine';
import { buildingWindow } from '../../station/ui/buildingWindow';
import { closeButton } from '../../windows/ui/closeButton';
import { DARK, EMPTY_CELL, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE } from '../../windows/ui/popup';
import { IN_HEAD } from '../../windows/ui/titlePlace';

const CAPTION = { fontSize: 22, bold: true, color: '#5a6b82', top: 382 } as const;
const BUTTON = { width: 240, height: 84, bottom: 26 } as const;

/** What there is to find: icons in a row. */
const finds = <const Name extends string, const Place extends object>(name: Name, place: Place) =>
  ({
    type: 'List',
    props: { var: name, height: 80, spaceX: 10, repeatY: 1, horizontal: true, top: 416, ...place },
    child: [
      {
        type: 'Box',
        props: { name: 'render', width: 80, height: 80 },
        child: [
          { type: 'Image', props: { ...EMPTY_CELL, width: 80, height: 80 } },
          { type: 'Image', props: { name: 'aIcon', width: 64, height: 64, centerX: 0, centerY: 0 } },
        ],
      },
    ],
  }) as const;

/** The way into a ruin. */
export const TranscriptTipUI = defineLayout(
  'TranscriptTipUI',
  buildingWindow(880, 630, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_yijitansuo.png', ...IN_HEAD } },
    closeButton('btn_close'),
    {
      type: 'Image',
      props: { skin: 'subpkg/map/ui_yij_bg.png', left: 48, top: 112 },
      child: [{ type: 'Image', props: { var: 'img_icon', width: 226, height: 226, centerX: 0, centerY: 0 } }],
    },
    {
      type: 'Label',
      // In the middle between the picture and the edge.
      props: { var: 'lab_name', fontSize: 50, ...HEADLINE, centerX: 146, top: 122 },
    },
    {
      type: 'Label',
      props: {
        var: 'lab_des',
        fontSize: 24,
        color: DARK,
        wordWrap: true,
        leading: 10,
        left: 340,
        right: 48,
        top: 204,
      },
    },
    { type: 'Label', props: { text: '完美通关奖励', ...CAPTION, left: 48 } },
    finds('passList', { left: 48 }),
    { type: 'Label', props: { text: '探索中可能获得以下道具：', ...CAPTION, left: 340 } },
    finds('awardsList', { left: 340 }),
    {
      type: 'Button',
      props: {
        var: 'btn_go',
        ...ORANGE_BUTTON,
        label: '  探索',
        ...ON_BUTTON,
        labelSize: 32,
        ...BUTTON,
        centerX: -136,
      },
      child: [
        {
          type: 'Image',
          props: { var: 'NeedItem', skin: 'subpkg/icon/53.png', width: 50, height: 50, left: 26, centerY: -3 },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'adBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 136 },
      child: [
        { type: 'Image', props: { var: 'adImg', width: 46, height: 46, left: 44, centerY: -3 } },
        { type: 'Label', props: { var: 'adLabel', fontSize: 32, ...ON_FACE, centerX: 24 } },
      ],
    },
  ]),
);
