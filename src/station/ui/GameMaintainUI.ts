import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { DARK_PANEL, LIGHT, ORANGE_BUTTON } from '../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../windows/ui/priceCell';
import { IN_HEAD } from '../../windows/ui/titlePlace';
import { buildingWindow } from './buildingWindow';
import { ACTION, GAIN, levelArrow, portrait } from './levelUps';

/** The columns of this level and of the next one. */
const [NOW, NEXT] = [-170, 170];

/** What life support adds to the player now, and what the next level takes and adds. */
export const GameMaintainUI = defineLayout(
  'GameMaintainUI',
  buildingWindow(820, 640, [
    { type: 'Image', props: { var: 'titleIcon', ...IN_HEAD } },
    { type: 'Label', props: { var: 'lab_curLevel', fontSize: 28, ...LIGHT, right: 80, top: 26 } },
    closeButton('backBtn'),
    {
      type: 'Image',
      props: { ...DARK_PANEL, left: 28, right: 28, top: 102, bottom: 28 },
      child: [
        { type: 'Label', props: { var: 'lab_name', fontSize: 26, ...LIGHT, centerX: 0, top: 18 } },
        portrait('icon1', { centerX: NOW, top: 62 }),
        { type: levelArrow.type, props: { ...levelArrow.props, top: 98 } },
        portrait('icon2', { centerX: NEXT, top: 62 }),
        { type: 'Label', props: { var: 'lab_level1', fontSize: 26, ...LIGHT, centerX: NOW, top: 188 } },
        { type: 'Label', props: { var: 'lab_level2', fontSize: 26, ...GAIN, centerX: NEXT, top: 188 } },
        { type: 'Label', props: { var: 'lab_produceSpeed1', fontSize: 24, ...LIGHT, centerX: NOW, top: 226 } },
        { type: 'Label', props: { var: 'lab_produceSpeed2', fontSize: 24, ...GAIN, centerX: NEXT, top: 226 } },
        {
          type: 'List',
          props: { var: 'rocketNeedItemList', ...PRICE_LIST, centerX: 0, top: 276 },
          child: [priceCell],
        },
        {
          type: 'Button',
          props: {
            var: 'btn_upgrade',
            ...ORANGE_BUTTON,
            ...ACTION,
            width: 240,
            centerX: 0,
            bottom: 18,
            label: '升  级',
          },
        },
      ],
    },
  ]),
);
