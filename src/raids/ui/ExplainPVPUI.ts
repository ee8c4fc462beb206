import { defineLayout } from '../../engine';
import { INK, WHOLE } from '../../windows/ui/marks';
import { socialWindow } from '../../windows/ui/socialWindow';
import { thingsList } from '../../windows/ui/thingsList';

const HEADING = { fontSize: 28, bold: true, color: '#f07a10', x: 0 } as const;

/** The rules of the rift, and what a season's places are worth. */
export const ExplainPVPUI = defineLayout(
  'ExplainPVPUI',
  socialWindow('title_rules', 980, 600, [
    {
      type: 'Panel',
      props: { var: 'panel1', left: 56, right: 40, top: 106, bottom: 28, scrollable: true },
      child: [
        { type: 'Label', props: { text: '规则说明：', ...HEADING, y: 0 } },
        { type: 'Box', props: { var: 'ruleBox', width: 860, x: 0, y: 44 } },
        { type: 'Label', props: { var: 'rewardLabel', text: '排名奖励：', ...HEADING } },
        {
          type: 'List',
          props: { var: 'rewardList', width: 860, x: 0, repeatX: 1, repeatY: 6, spaceY: 8 },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 860, height: 90 },
              child: [
                {
                  type: 'Image',
                  props: { skin: 'subpkg/GameUI/ui_youjian_1.png', sizeGrid: '24,24,24,24', ...WHOLE },
                },
                {
                  type: 'Label',
                  props: { name: 'placeLabel', fontSize: 26, ...INK, left: 26, centerY: 0 },
                },
                thingsList('itemList', 76, { spaceX: 10, left: 260, centerY: 0 }),
              ],
            },
          ],
        },
      ],
    },
  ]),
);
