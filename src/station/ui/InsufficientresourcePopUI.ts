import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { HEADLINE, popup } from '../../windows/ui/popup';
import { HEADING, LIGHT, ON_BUTTON } from './produce/marks';

/** What is missing of a price. */
export const InsufficientresourcePopUI = defineLayout(
  'InsufficientresourcePopUI',
  popup({ width: 720, height: 440, centerY: -40 }, [
    { type: 'Label', props: { var: 'lab_name', text: '资源不足', fontSize: 50, ...HEADLINE, top: 30 } },
    {
      type: 'List',
      props: {
        var: 'listItems',
        height: 110,
        repeatY: 1,
        spaceX: 10,
        horizontal: true,
        selectEnable: false,
        centerX: 0,
        top: 116,
      },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 110, height: 110 },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/backpack_ui_11.png', sizeGrid: '34,34,34,34', width: 110, height: 110 },
            },
            { type: 'Image', props: { name: 'pIcon', width: 80, height: 80, centerX: 0, centerY: 0 } },
            {
              type: 'Label',
              props: {
                name: 'lab_num',
                fontSize: 26,
                ...LIGHT,
                stroke: 4,
                strokeColor: '#10183a',
                right: 10,
                bottom: 6,
              },
            },
          ],
        },
      ],
    },
    {
      type: 'Label',
      props: { var: 'lab_des1', text: '你想购买更多的资源吗？', ...HEADING, fontSize: 28, centerX: 0, top: 246 },
    },
    {
      type: 'Button',
      props: {
        var: 'btn_shop',
        skin: 'subpkg/GameUI/mode_bt_01.png',
        width: 230,
        height: 80,
        sizeGrid: '26,30,28,30',
        label: '商店',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 0,
        bottom: 44,
      },
    },
    closeButton('btn_close'),
  ]),
);
