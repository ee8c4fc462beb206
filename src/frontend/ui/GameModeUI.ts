import { defineLayout } from '../../engine';

const CARD = { width: 440, height: 420, top: 130, mouseEnabled: true } as const;
const FRAME = {
  skin: 'subpkg/GameUI/mode_ui_05.png',
  sizeGrid: '80,80,80,80',
  left: -10,
  right: -10,
  top: -10,
  bottom: -10,
} as const;
const TITLE = { centerX: 0, bottom: -22 } as const;

export const GameModeUI = defineLayout('GameModeUI', {
  type: 'View',
  props: { width: 1334, height: 750, left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'GameLoading/loading_bg.jpg', left: 0, right: 0, top: 0, bottom: 0 } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_frame.png', left: 0, right: 0, top: 0, bottom: 0 } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_ui_02.png', left: 40, top: 18 } },
    {
      type: 'Box',
      props: { var: 'mode1Btn', ...CARD, centerX: -250 },
      child: [
        { type: 'Image', props: { var: 'mode1Img', skin: 'subpkg/GameUI/mode_ui_03.png' } },
        { type: 'Image', props: { var: 'select1Img', ...FRAME } },
        { type: 'Image', props: { var: 'title1Img', skin: 'subpkg/GameUI/mode_ui_10.png', ...TITLE } },
      ],
    },
    {
      type: 'Box',
      props: { var: 'mode2Btn', ...CARD, centerX: 250 },
      child: [
        { type: 'Image', props: { var: 'mode2Img', skin: 'subpkg/GameUI/mode_ui_04.png' } },
        { type: 'Image', props: { var: 'select2Img', ...FRAME } },
        { type: 'Image', props: { var: 'title2Img', skin: 'subpkg/GameUI/mode_ui_08.png', ...TITLE } },
        { type: 'Image', props: { var: 'lockImg', skin: 'subpkg/GameUI/mode_ui_06.png', centerX: 0, bottom: 60 } },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'startBtn',
        skin: 'subpkg/GameUI/mode_bt_01.png',
        stateNum: 1,
        label: '开始游戏',
        labelSize: 28,
        labelBold: true,
        labelColors: '#3d4546',
        centerX: 0,
        bottom: 20,
      },
    },
  ],
});
