import { defineLayout } from '../../../engine';
import { INK, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { thingsList } from '../../../windows/ui/thingsList';
import { festivalWindow } from './festivalWindow';

const RIGHT = { left: 606, width: 450 } as const;
const CHALLENGE = '每天可以挑战一次，成功驱赶年兽就能获得：';

export const ActivityTranscriptUI = defineLayout(
  'ActivityTranscriptUI',
  festivalWindow('年兽', [
    { type: 'Image', props: { skin: 'subpkg/Activity/beast.png', left: 52, top: 110 } },
    { type: 'Label', props: { text: '年兽来了！', fontSize: 40, bold: true, color: '#c8321f', ...RIGHT, top: 112 } },
    {
      type: 'Label',
      props: {
        text: '灯笼照亮的浮岛上，年兽又在捣乱了。把它引到地上的魔法阵里，趁它头晕眼花，用爆竹把它赶跑！',
        fontSize: 24,
        leading: 8,
        color: '#5a4a3c',
        wordWrap: true,
        ...RIGHT,
        top: 172,
      },
    },
    { type: 'Label', props: { text: CHALLENGE, fontSize: 22, ...INK, wordWrap: true, ...RIGHT, top: 302 } },
    thingsList('itemList', 88, { spaceX: 12, left: 606, top: 340 }),
    {
      type: 'Box',
      props: { ...RIGHT, height: 150, bottom: 32 },
      child: [
        {
          type: 'Button',
          props: { var: 'joinBtn', ...ORANGE_BUTTON, width: 280, height: 84, centerX: 0, bottom: 30 },
          child: [
            {
              type: 'Label',
              props: { var: 'joinLabel', text: '挑战', fontSize: 34, ...INK, centerX: 0, centerY: -4 },
            },
          ],
        },
        {
          type: 'Label',
          props: {
            var: 'nextLabel',
            text: '年兽已经被赶跑了，明天再来吧！',
            fontSize: 24,
            bold: true,
            color: '#b8402c',
            centerX: 0,
            bottom: 8,
          },
        },
      ],
    },
  ]),
);
