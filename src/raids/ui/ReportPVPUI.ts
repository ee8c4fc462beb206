import { defineLayout } from '../../engine';
import { emptyBox } from '../../windows/ui/emptyBox';
import { INK, ON_BUTTON, ORANGE_BUTTON, WHOLE } from '../../windows/ui/marks';
import { socialWindow } from '../../windows/ui/socialWindow';
import { thingsList } from '../../windows/ui/thingsList';

/** The raids of the player, and those on the player's base. */
export const ReportPVPUI = defineLayout(
  'ReportPVPUI',
  socialWindow('title_report', 1120, 620, [
    {
      type: 'List',
      props: {
        var: 'reportList',
        width: 1064,
        centerX: 0,
        top: 102,
        height: 490,
        repeatX: 1,
        spaceY: 8,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 1064, height: 158 },
          child: [
            { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_1.png', sizeGrid: '24,24,24,24', ...WHOLE } },
            { type: 'Image', props: { name: 'gradeImg', width: 130, height: 130, left: 34, centerY: 0 } },
            { type: 'Image', props: { name: 'sceneImg', width: 186, height: 136, left: 10, centerY: 0 } },
            { type: 'Box', props: { name: 'textBox', width: 640, left: 212, top: 16 } },
            {
              type: 'Label',
              props: { name: 'timeLabel', fontSize: 20, color: '#68788c', right: 20, top: 16 },
            },
            {
              type: 'Label',
              props: { name: 'scoreLabel', fontSize: 24, bold: true, color: '#f07a10', right: 20, centerY: 12 },
            },
            {
              type: 'Label',
              props: {
                name: 'avengedLabel',
                text: '对方已复仇',
                fontSize: 22,
                color: '#68788c',
                right: 20,
                bottom: 18,
              },
            },
            { type: 'Label', props: { name: 'savedLabel', fontSize: 22, ...INK, left: 212, top: 90 } },
            thingsList('itemList', 84, { spaceX: 8, left: 212, bottom: 12 }),
            {
              type: 'Button',
              props: {
                name: 'revengeBtn',
                ...ORANGE_BUTTON,
                width: 170,
                height: 76,
                label: '复仇',
                ...ON_BUTTON,
                labelSize: 30,
                right: 20,
                bottom: 18,
              },
            },
            {
              type: 'Label',
              props: {
                name: 'lateLabel',
                text: '已过期',
                fontSize: 28,
                bold: true,
                color: '#8a94a6',
                right: 62,
                bottom: 40,
              },
            },
          ],
        },
      ],
    },
    emptyBox('emptyBox', { left: 30, right: 30, top: 104, bottom: 24 }, '暂时没有战报'),
  ]),
);
