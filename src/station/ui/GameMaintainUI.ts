import { defineLayout } from '../../engine';
import { priceCell, priceList } from '../../hud/ui/priceCell';
import { ACTION, GAIN, levelArrow, portrait } from './levelUps';
import { darkPanel, LIGHT } from './produce/marks';

const WHOLE_STAGE = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/** The columns of this level and of the next one. */
const [NOW, NEXT] = [-170, 170];

/** What life support adds to the player now, and what the next level takes and adds. */
export const GameMaintainUI = defineLayout('GameMaintainUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE_STAGE, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE_STAGE } },
    {
      type: 'Image',
      props: {
        var: 'mainBox',
        skin: 'subpkg/GameUI/make_frame_1.png',
        sizeGrid: '120,60,60,60',
        width: 820,
        height: 640,
        centerX: 0,
        centerY: 0,
      },
      child: [
        { type: 'Image', props: { var: 'titleIcon', left: 40, top: 14 } },
        { type: 'Label', props: { var: 'lab_curLevel', fontSize: 28, ...LIGHT, right: 80, top: 26 } },
        { type: 'Button', props: { var: 'backBtn', skin: 'subpkg/map/map_bt_X.png', right: -12, top: -8 } },
        {
          type: 'Image',
          props: { ...darkPanel, left: 28, right: 28, top: 102, bottom: 28 },
          child: [
            { type: 'Label', props: { text: '生命维系舱', fontSize: 26, ...LIGHT, centerX: 0, top: 18 } },
            portrait('icon1', { centerX: NOW, top: 62 }),
            { type: levelArrow.type, props: { ...levelArrow.props, top: 98 } },
            portrait('icon2', { centerX: NEXT, top: 62 }),
            { type: 'Label', props: { var: 'lab_level1', fontSize: 26, ...LIGHT, centerX: NOW, top: 188 } },
            { type: 'Label', props: { var: 'lab_level2', fontSize: 26, ...GAIN, centerX: NEXT, top: 188 } },
            { type: 'Label', props: { var: 'lab_produceSpeed1', fontSize: 24, ...LIGHT, centerX: NOW, top: 226 } },
            { type: 'Label', props: { var: 'lab_produceSpeed2', fontSize: 24, ...GAIN, centerX: NEXT, top: 226 } },
            {
              type: 'List',
              props: { var: 'rocketNeedItemList', ...priceList, centerX: 0, top: 276 },
              child: [priceCell],
            },
            {
              type: 'Button',
              props: {
                var: 'btn_upgrade',
                skin: 'subpkg/GameUI/mode_bt_01.png',
                ...ACTION,
                width: 240,
                centerX: 0,
                bottom: 18,
                label: '升  级',
              },
            },
          ],
        },
      ],
    },
  ],
});
