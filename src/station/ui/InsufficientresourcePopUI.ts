import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { EMPTY_CELL, HEADING, INK, ON_BUTTON, ON_PICTURE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

/** What is missing of a price. */
export const InsufficientresourcePopUI = defineLayout(
  'InsufficientresourcePopUI',
  popup({ width: 720, height: 476, centerY: -40 }, [
    { type: 'Label', props: { var: 'lab_name', text: '资源不足', fontSize: 50, ...HEADLINE, top: 30 } },
    {
      type: 'List',
      props: { var: 'listItems', height: 110, repeatY: 1, spaceX: 10, horizontal: true, centerX: 0, top: 116 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 110, height: 110 },
          child: [
            { type: 'Image', props: { ...EMPTY_CELL, width: 110, height: 110 } },
            { type: 'Image', props: { name: 'pIcon', width: 80, height: 80, centerX: 0, centerY: 0 } },
            { type: 'Label', props: { name: 'lab_num', fontSize: 26, ...ON_PICTURE, right: 10, bottom: 6 } },
          ],
        },
      ],
    },
    { type: 'Label', props: { text: '获得途径：', ...HEADING, fontSize: 24, left: 48, top: 242 } },
    {
      type: 'List',
      props: { var: 'wayList', repeatX: 1, spaceY: 6, left: 48, top: 280 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 640, height: 24 },
          child: [{ type: 'Label', props: { name: 'wayLabel', ...INK, fontSize: 20 } }],
        },
      ],
    },
    {
      type: 'Label',
      props: { var: 'lab_des1', text: '你想购买更多的资源吗？', ...HEADING, fontSize: 28, centerX: 0, bottom: 140 },
    },
    {
      type: 'Button',
      props: {
        var: 'btn_shop',
        ...ORANGE_BUTTON,
        width: 230,
        height: 80,
        label: '商店',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 0,
        bottom: 44,
      },
    },
    closeButton('btn_close'),
  ]),
);
