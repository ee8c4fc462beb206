import { defineLayout } from '../../engine';
import { buildingWindow } from '../../station/ui/buildingWindow';
import { defensePanels } from '../../station/ui/defensePanels';
import { ACTION, GAIN } from '../../station/ui/levelUps';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, LIGHT } from '../../windows/ui/marks';
import { portraitWith } from '../../windows/ui/portrait';
import { IN_HEAD } from '../../windows/ui/titlePlace';

const PILOT_WIDTH = 300;
const NOTE = { fontSize: 22, wordWrap: true, align: 'center', leading: 8, width: 260, centerX: 0, top: 282 } as const;

/** The window of the airplane, with its pilot beside what it can do. */
export const AirplaneUI = defineLayout(
  'AirplaneUI',
  buildingWindow(1132, 600, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_defense.png', ...IN_HEAD } },
    closeButton('eqitBtn'),
    ...defensePanels(28 + PILOT_WIDTH + 12),
    {
      type: 'Image',
      props: { ...DARK_PANEL, right: 28, width: PILOT_WIDTH, top: 102, bottom: 28 },
      child: [
        { type: 'Label', props: { text: '驾驶员', fontSize: 28, ...LIGHT, centerX: 0, top: 20 } },
        {
          type: 'Label',
          props: { var: 'nobodyLabel', text: '暂无驾驶员', fontSize: 24, color: '#c9d6f2', centerX: 0, top: 190 },
        },
        {
          type: 'Box',
          props: { var: 'pilotBox', left: 0, right: 0, top: 70, bottom: 100 },
          child: [
            {
              type: 'Box',
              props: { width: 108, height: 108, centerX: 0 },
              child: portraitWith(108, 'friendLevelLabel'),
            },
            { type: 'Label', props: { var: 'friendLabel', fontSize: 26, ...LIGHT, centerX: 0, top: 128 } },
            { type: 'Label', props: { var: 'idLabel', fontSize: 20, color: '#c9d6f2', centerX: 0, top: 166 } },
          ],
        },
        { type: 'Label', props: { var: 'workLabel', ...NOTE, ...GAIN } },
        {
          type: 'Label',
          props: { var: 'tiredLabel', text: '他的工作已经结束,需要休息了', ...NOTE, bold: true, color: '#ffae3d' },
        },
        {
          type: 'Button',
          props: { var: 'changeBtn', ...BLUE_BUTTON, ...ACTION, width: 200, centerX: 0, bottom: 20, label: '更换' },
        },
      ],
    },
  ]),
);
