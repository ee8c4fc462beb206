import { defineLayout } from '../../../engine';
import { buildingWindow } from '../../../station/ui/buildingWindow';
import { closeButton } from '../../../windows/ui/closeButton';
import { HEADING, INK } from '../../../windows/ui/marks';
import { thingsList } from '../../../windows/ui/thingsList';
import { IN_HEAD } from '../../../windows/ui/titlePlace';

/** What was found at a building, find by find. */
export const WorkDetailsUI = defineLayout(
  'WorkDetailsUI',
  buildingWindow(900, 600, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_log.png', ...IN_HEAD } },
    closeButton('backBtn'),
    { type: 'Label', props: { var: 'noneLabel', text: '暂时没有工作记录', ...HEADING, centerX: 0, centerY: 30 } },
    {
      type: 'List',
      props: {
        var: 'logList',
        width: 840,
        centerX: 0,
        top: 104,
        bottom: 30,
        repeatX: 1,
        spaceY: 8,
        elasticEnabled: true,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 840, height: 110 },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/ui_youjian_1.png', sizeGrid: '24,24,24,24', width: 840, height: 110 },
            },
            { type: 'Label', props: { name: 'timeLabel', fontSize: 22, color: '#68788c', left: 24, top: 16 } },
            {
              type: 'Label',
              props: { name: 'nameLabel', fontSize: 22, bold: true, color: '#f07a10', left: 150, top: 16 },
            },
            {
              type: 'Label',
              props: {
                name: 'desLabel',
                fontSize: 20,
                ...INK,
                wordWrap: true,
                leading: 4,
                left: 24,
                width: 600,
                top: 48,
              },
            },
            thingsList('foundList', 84, { spaceX: 6, right: 18, centerY: 0 }),
          ],
        },
      ],
    },
  ]),
);
