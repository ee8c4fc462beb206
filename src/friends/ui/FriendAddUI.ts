import { defineLayout } from '../../engine';
import { BLUE_BUTTON, DARK, INK, ON_BUTTON } from '../../windows/ui/marks';
import { socialWindow } from '../../windows/ui/socialWindow';

const GREY = { fontSize: 20, color: '#68788c' } as const;
const FIELD = { skin: 'subpkg/GameUI/battle_bt_common_03.png', sizeGrid: '18,18,18,18', color: '#ffffff' } as const;

export const FriendAddUI = defineLayout(
  'FriendAddUI',
  socialWindow('ui_new_10', 860, 460, [
    {
      type: 'TextInput',
      props: {
        var: 'idInput',
        ...FIELD,
        prompt: '请输入想要添加好友的玩家ID',
        promptColor: '#a9b9dc',
        fontSize: 26,
        padding: '0,16,0,16',
        width: 560,
        height: 71,
        left: 44,
        top: 136,
      },
    },
    {
      type: 'Button',
      props: {
        var: 'searchBtn',
        ...BLUE_BUTTON,
        label: '搜索',
        ...ON_BUTTON,
        right: 40,
        top: 136,
      },
    },
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/panel_light.png',
        sizeGrid: '26,26,26,26',
        left: 44,
        right: 44,
        top: 244,
        bottom: 40,
      },
      child: [
        { type: 'Label', props: { text: '我的ID: ', fontSize: 24, ...INK, left: 28, top: 26 } },
        {
          type: 'TextInput',
          props: { var: 'idLabel', fontSize: 24, color: DARK, left: 128, width: 460, height: 40, top: 20 },
        },
        {
          type: 'Label',
          props: {
            var: 'copyBtn',
            text: '点击复制',
            fontSize: 24,
            bold: true,
            color: '#e07810',
            underline: true,
            left: 28,
            top: 76,
            mouseEnabled: true,
          },
        },
        { type: 'Label', props: { text: '无法复制可点ID手动复制', ...GREY, left: 28, top: 118 } },
      ],
    },
  ]),
);
