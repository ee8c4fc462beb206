import { defineLayout } from '../../../engine';
import { EMPTY_CELL, INK, ON_BUTTON, WHITE_BUTTON } from '../../../windows/ui/marks';
import { thingsList } from '../../../windows/ui/thingsList';
import { CARD, festivalWindow } from './festivalWindow';

const ROW = { width: 1020, height: 152 } as const;

export const ActivityTaskUI = defineLayout(
  'ActivityTaskUI',
  festivalWindow('任务', [
    {
      type: 'List',
      props: {
        var: 'listTask',
        width: ROW.width,
        height: 508,
        centerX: 0,
        top: 78,
        spaceY: 8,
        repeatX: 1,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', ...ROW },
          child: [
            {
              type: 'Image',
              props: { name: 'face', skin: CARD, sizeGrid: '26,26,26,26', ...ROW },
            },
            {
              type: 'Image',
              props: { name: 'slot', ...EMPTY_CELL, width: 96, height: 96, left: 16, centerY: 0 },
              child: [{ type: 'Image', props: { name: 'icon', width: 76, height: 76, centerX: 0, centerY: 0 } }],
            },
            { type: 'Image', props: { name: 'newImg', skin: 'subpkg/Activity/ui_xc_4.png', left: 2, top: 4 } },
            { type: 'Label', props: { name: 'lab_ItemName', fontSize: 28, ...INK, left: 130, top: 16 } },
            {
              type: 'Label',
              props: { name: 'lab_reward', fontSize: 26, bold: true, color: '#e07810', left: 430, top: 17 },
            },
            {
              type: 'Label',
              props: {
                name: 'lab_des',
                fontSize: 21,
                color: '#5d6c80',
                left: 130,
                top: 56,
                width: 448,
                wordWrap: true,
              },
            },
            { type: 'Label', props: { name: 'lab_award', text: '奖励', fontSize: 22, ...INK, left: 596, top: 16 } },
            thingsList('list_Awards', 72, { spaceX: 8, left: 596, bottom: 18 }),
            {
              type: 'Button',
              props: { name: 'button', ...WHITE_BUTTON, ...ON_BUTTON, right: 20, centerY: 0 },
            },
          ],
        },
      ],
    },
    {
      type: 'Label',
      props: { var: 'nobodyLabel', text: '任务都完成了，新春快乐！', fontSize: 30, ...INK, centerX: 0, centerY: 0 },
    },
  ]),
);
