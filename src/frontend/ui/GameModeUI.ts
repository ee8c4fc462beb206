import { defineLayout, keys } from '../../engine';
import { ON_BUTTON, ORANGE_BUTTON, WHOLE } from '../../windows/ui/marks';

const CARD = { width: 440, height: 420, centerY: -6, anchorX: 0.5, anchorY: 0.5, mouseEnabled: true } as const;
const SELECTION = {
  skin: 'subpkg/GameUI/mode_ui_05.png',
  sizeGrid: '80,80,80,80',
  left: -10,
  right: -10,
  top: -10,
  bottom: -10,
} as const;
const TITLE = { centerX: 0, bottom: -24 } as const;

export const GameModeUI = defineLayout('GameModeUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'GameLoading/loading_bg.jpg', background: true, ...WHOLE } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_frame.png', ...WHOLE } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_ui_02.png', left: 40, top: 16 } },
    {
      type: 'Box',
      props: { var: 'mode1Btn', ...CARD, centerX: -250 },
      child: [
        { type: 'Image', props: { var: 'mode1Img', skin: 'subpkg/GameUI/mode_ui_03.png' } },
        { type: 'Image', props: { var: 'select1Img', ...SELECTION } },
        { type: 'Image', props: { var: 'title1Img', skin: 'subpkg/GameUI/mode_ui_10.png', ...TITLE } },
      ],
    },
    {
      type: 'Box',
      props: { var: 'mode2Btn', ...CARD, centerX: 250 },
      child: [
        { type: 'Image', props: { var: 'mode2Img', skin: 'subpkg/GameUI/mode_ui_04.png' } },
        { type: 'Image', props: { var: 'select2Img', ...SELECTION } },
        { type: 'Image', props: { var: 'title2Img', skin: 'subpkg/GameUI/mode_ui_08.png', ...TITLE } },
        { type: 'Image', props: { var: 'lockImg', skin: 'subpkg/GameUI/mode_ui_06.png', centerX: 0, bottom: 60 } },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'startBtn',
        ...ORANGE_BUTTON,
        stateNum: 1,
        width: 250,
        height: 76,
        anchorX: 0.5,
        anchorY: 0.5,
        label: '开始游戏',
        ...ON_BUTTON,
        centerX: 0,
        bottom: 18,
      },
    },
  ],
  animations: [
    {
      name: 'enter',
      nodes: [
        {
          target: 'mode1Btn',
          keyframes: { centerY: keys([0, 60, 'backOut'], [26, -6]), alpha: keys([0, 0], [14, 1]) },
        },
        {
          target: 'mode2Btn',
          keyframes: { centerY: keys([0, 60], [6, 60, 'backOut'], [32, -6]), alpha: keys([0, 0], [6, 0], [20, 1]) },
        },
      ],
    },
    {
      name: 'breathe',
      nodes: [
        {
          target: 'startBtn',
          keyframes: {
            scaleX: keys([0, 1, 'quadInOut'], [45, 1.05, 'quadInOut'], [90, 1]),
            scaleY: keys([0, 1, 'quadInOut'], [45, 1.05, 'quadInOut'], [90, 1]),
          },
        },
      ],
    },
  ],
});
