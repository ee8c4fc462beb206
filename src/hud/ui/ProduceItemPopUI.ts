import { defineLayout } from '../../engine';

const WHITE = { color: '#ffffff', bold: true } as const;
const LOWER_BUTTON = {
  skin: 'subpkg/GameUI/mode_bt_01.png',
  sizeGrid: '26,30,28,30',
  height: 50,
  bottom: 20,
  centerX: 0,
} as const;

/** A heading with a list of short lines below it. */
const lines = <const Box extends string, const List extends string>(
  box: Box,
  list: List,
  heading: string,
  bottom: number | null,
) =>
  ({
    type: 'Box',
    props: { var: box, left: 15, right: 15, bottom },
    child: [
      { type: 'Box', props: { left: 0, right: 0, height: 2, bgColor: '#8fa6d2', alpha: 0.5 } },
      { type: 'Label', props: { text: heading, fontSize: 20, color: '#ff9a3c', bold: true, y: 12 } },
      {
        type: 'List',
        props: { var: list, repeatX: 1, spaceY: 4, y: 44 },
        child: [
          {
            type: 'Box',
            props: { name: 'render', width: 440, height: 20 },
            child: [{ type: 'Label', props: { name: 'desLabel', fontSize: 18, height: 20, valign: 'middle' } }],
          },
        ],
      },
    ],
  }) as const;

/** What an item is, what it is good for and where it comes from. */
export const ProduceItemPopUI = defineLayout('ProduceItemPopUI', {
  type: 'View',
  props: { width: 500, height: 520, centerX: 0, centerY: 0, mouseEnabled: true },
  child: [
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/ui_kuang_1.png', sizeGrid: '40,40,40,40', left: 0, right: 0, top: 0, bottom: 0 },
    },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/backpack_ui_9.png', left: 20, top: 18 },
      child: [{ type: 'Image', props: { var: 'pIcon', width: 60, height: 60, centerX: 0, centerY: 0 } }],
    },
    { type: 'Label', props: { var: 'lab_pname', fontSize: 25, ...WHITE, top: 20, left: 130 } },
    { type: 'Label', props: { var: 'itemEffect', fontSize: 22, bold: true, color: '#ffe45c', top: 70, left: 130 } },
    { type: 'Button', props: { var: 'btn_close', skin: 'subpkg/map/map_bt_X.png', right: -12, top: -12 } },
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/ui_kuang_2.png',
        sizeGrid: '24,24,24,24',
        left: 10,
        right: 10,
        top: 130,
        bottom: 90,
      },
      child: [
        {
          type: 'Label',
          props: {
            var: 'itemDescribe',
            fontSize: 20,
            ...WHITE,
            wordWrap: true,
            leading: 5,
            left: 15,
            right: 15,
            top: 15,
          },
        },
        lines('useBox', 'useList', '用途：', null),
        lines('getBox', 'getList', '获得途径：', 10),
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'btn_ok',
        ...LOWER_BUTTON,
        width: 130,
        label: '确 定',
        labelSize: 24,
        labelBold: true,
        labelColors: '#3d4546',
      },
    },
  ],
});
