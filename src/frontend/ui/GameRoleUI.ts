import { defineLayout, keys } from '../../engine';
import { LIGHT, ON_FACE, ORANGE_BUTTON, WHOLE } from '../../windows/ui/marks';

const PANEL = {
  skin: 'subpkg/GameUI/ui_kuang_1.png',
  sizeGrid: '40,40,40,40',
  width: 340,
  height: 400,
  centerY: 0,
} as const;
const DESCRIPTION = { left: 26, right: 18, top: 88, fontSize: 32, ...LIGHT, leading: 5, wordWrap: true } as const;
const BADGE = { centerX: 0, top: -52 } as const;

export const GameRoleUI = defineLayout('GameRoleUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseThrough: true },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/title_role.png', centerX: 0, top: 20 } },
    {
      type: 'Image',
      props: { var: 'boysm', ...PANEL, left: 20 },
      child: [
        { type: 'Label', props: { var: 'boyDes', ...DESCRIPTION } },
        { type: 'Image', props: { var: 'boyBtn', skin: 'subpkg/tx/tx_1.png', ...BADGE } },
      ],
    },
    {
      type: 'Image',
      props: { var: 'girlsm', ...PANEL, right: -400 },
      child: [
        { type: 'Label', props: { var: 'girlDes', ...DESCRIPTION } },
        { type: 'Image', props: { var: 'girlBtn', skin: 'subpkg/tx/tx_2.png', ...BADGE } },
      ],
    },
    {
      type: 'Box',
      props: { var: 'nameBox', width: 280, height: 50, centerX: 0, bottom: 34 },
      child: [
        {
          type: 'TextInput',
          props: {
            var: 'nameInput',
            skin: 'subpkg/GameUI/field.png',
            sizeGrid: '22,22,22,22',
            width: 280,
            height: 65,
            centerY: 0,
            fontSize: 22,
            ...LIGHT,
            align: 'center',
            padding: '0,12,0,60',
          },
        },
        {
          type: 'Image',
          props: {
            var: 'randomBtn',
            skin: 'subpkg/GameUI/dice.png',
            anchorX: 0.5,
            anchorY: 0.5,
            x: 34,
            y: 25,
            mouseEnabled: true,
          },
        },
      ],
    },
    {
      type: 'Image',
      props: {
        var: 'bingoBtn',
        ...ORANGE_BUTTON,
        centerX: 260,
        bottom: 23,
        mouseEnabled: true,
      },
      child: [
        {
          type: 'Label',
          props: { text: '进入', fontSize: 24, ...ON_FACE, centerX: 0 },
        },
      ],
    },
  ],
  animations: [
    {
      name: 'roll',
      nodes: [
        {
          target: 'randomBtn',
          keyframes: {
            rotation: keys([0, 0, 'quadOut'], [24, 360]),
            y: keys([0, 25, 'quadOut'], [9, 7, 'quadIn'], [18, 25, 'quadOut'], [22, 21, 'quadIn'], [26, 25]),
          },
        },
      ],
    },
  ],
});
