import { defineLayout } from '../../engine';
import { atHand, BAR } from '../../hud/ui/level/itemBar';
import { itemCell } from '../../windows/ui/itemCell';
import { BLUE_BUTTON, LIGHT, ON_BUTTON, OVER_WORLD, WHOLE } from '../../windows/ui/marks';

const CELL = 88;

/** The catalogue, at the right: what is being built stays in sight. Below it the hot bar, in its usual place. */
export const CreatePackageUI = defineLayout('CreatePackageUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    { type: 'Box', props: { var: 'closeBox', ...WHOLE, mouseEnabled: true } },
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/hud_panel.png',
        sizeGrid: '28,28,28,28',
        width: 540,
        right: 14,
        top: 14,
        bottom: 112,
        mouseEnabled: true,
      },
      child: [
        {
          type: 'List',
          props: { var: 'optionList', repeatX: 3, repeatY: 1, spaceX: 8, left: 20, top: 18 },
          child: [
            {
              type: 'Box',
              props: { name: 'render', width: 136, height: 60 },
              child: [
                {
                  type: 'Image',
                  props: {
                    name: 'optionImg',
                    skin: 'subpkg/GameUI/backpack_bt_tab2.png',
                    sizeGrid: '28,10,28,28',
                    width: 136,
                    height: 60,
                  },
                  child: [
                    { type: 'Label', props: { name: 'optionLabel', fontSize: 26, bold: true, centerX: 0, centerY: 0 } },
                  ],
                },
              ],
            },
          ],
        },
        { type: 'Button', props: { var: 'backBtn', skin: 'subpkg/map/map_bt_X.png', right: 8, top: 10 } },
        {
          type: 'TextInput',
          props: {
            var: 'searchInput',
            skin: 'subpkg/GameUI/field.png',
            sizeGrid: '22,22,22,22',
            prompt: '输入名字',
            promptColor: '#9aa6b4',
            padding: '0,20,0,20',
            width: 340,
            height: 54,
            fontSize: 24,
            ...LIGHT,
            left: 20,
            top: 90,
          },
        },
        {
          type: 'Button',
          props: {
            var: 'searchBtn',
            ...BLUE_BUTTON,
            width: 136,
            height: 58,
            label: '搜索',
            ...ON_BUTTON,
            labelSize: 24,
            right: 26,
            top: 88,
          },
        },
        {
          type: 'List',
          props: {
            var: 'packageList',
            left: 20,
            right: 20,
            top: 162,
            bottom: 18,
            repeatX: 5,
            spaceX: 14,
            spaceY: 12,
            elasticEnabled: true,
          },
          child: [
            itemCell(CELL, [
              {
                type: 'Image',
                props: {
                  name: 'lockImg',
                  skin: 'subpkg/GameUI/mode_ui_06.png',
                  width: 40,
                  height: 40,
                  right: 2,
                  bottom: 2,
                },
              },
            ]),
          ],
        },
        {
          type: 'Label',
          props: {
            var: 'emptyLabel',
            text: '没有找到',
            fontSize: 26,
            color: '#cfd8e6',
            centerX: 0,
            top: 290,
            visible: false,
          },
        },
      ],
    },
    {
      type: 'Image',
      props: BAR,
      child: [atHand([{ type: 'Label', props: { name: 'indexLabel', fontSize: 20, ...OVER_WORLD, left: 7, top: 4 } }])],
    },
  ],
});
