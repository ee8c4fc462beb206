import { defineLayout, keys } from '../../engine';
import { BLUE_BUTTON, LIGHT, ON_BUTTON, ORANGE_BUTTON, OVER_WORLD } from '../../windows/ui/marks';
import { dimmed } from '../../windows/ui/popup';

const MIDDLE = { anchorX: 0.5, anchorY: 0.5 } as const;
/** From the middle of the stage: the grade to the left, the chests to the right. */
const GRADE = { centerX: -270, centerY: -80 } as const;
const CHESTS = { centerX: 270 } as const;
const BUTTON = { width: 270, height: 84, ...CHESTS, ...ON_BUTTON, labelSize: 32 } as const;

/** How a raid went, and the chests that it has earned. */
export const EndPVPUI = defineLayout('EndPVPUI', {
  ...dimmed([
    {
      type: 'Image',
      props: {
        var: 'band',
        skin: 'subpkg/GameUI/ui_new_23.png',
        sizeGrid: '40,0,40,0',
        left: 0,
        right: 0,
        height: 560,
        centerY: 0,
        ...MIDDLE,
      },
    },
    { type: 'Image', props: { var: 'raysImg', skin: 'subpkg/GameUI/rays.png', ...MIDDLE, ...GRADE } },
    { type: 'Image', props: { var: 'scoreImg', skin: 'subpkg/pvp/score_1.png', ...MIDDLE, ...GRADE } },
    {
      type: 'Label',
      props: { var: 'scoreLabel', fontSize: 42, ...OVER_WORLD, color: '#ffd15c', centerX: GRADE.centerX, centerY: 120 },
    },
    { type: 'Image', props: { var: 'boxImg', skin: 'subpkg/pvp/box1_1.png', ...MIDDLE, ...CHESTS, centerY: -130 } },
    { type: 'Label', props: { var: 'numLabel', fontSize: 28, ...OVER_WORLD, ...CHESTS, centerY: 8 } },
    {
      type: 'Button',
      props: { var: 'openBtn', ...ORANGE_BUTTON, ...BUTTON, centerY: 84 },
      child: [
        {
          type: 'Image',
          props: {
            var: 'adImg',
            skin: 'subpkg/GameUI/mode_icon_01.png',
            width: 44,
            height: 44,
            left: 34,
            centerY: -3,
          },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'homeBtn', ...BLUE_BUTTON, label: '返回基地', ...BUTTON, centerY: 184 },
    },
    {
      type: 'Label',
      props: {
        var: 'homeLabel',
        text: '返回基地',
        fontSize: 28,
        ...LIGHT,
        underline: true,
        underlineColor: '#ffffff',
        padding: '12,40,12,40',
        ...CHESTS,
        centerY: 170,
        mouseEnabled: true,
      },
    },
  ]),
  animations: [
    {
      name: 'ani1',
      nodes: [
        { target: 'band', keyframes: { scaleY: keys([0, 0.01, 'quadOut'], [15, 1]) } },
        {
          target: 'scoreImg',
          keyframes: {
            scaleX: keys([0, 0], [15, 0, 'backOut'], [25, 1]),
            scaleY: keys([0, 0], [15, 0, 'backOut'], [25, 1]),
          },
        },
        {
          target: 'raysImg',
          keyframes: { scaleX: keys([0, 0], [25, 0], [30, 1]), scaleY: keys([0, 0], [25, 0], [30, 1]) },
        },
      ],
    },
    { name: 'aniRays', nodes: [{ target: 'raysImg', keyframes: { rotation: keys([0, 0], [1200, 360]) } }], action: 2 },
  ],
});
