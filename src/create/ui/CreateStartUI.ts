import { defineLayout } from '../../engine';
import { goldBox } from '../../hud/ui/level/topBar';
import { BLUE_BUTTON, INK, ON_BUTTON, ORANGE_BUTTON, OVER_WORLD, WHOLE } from '../../windows/ui/marks';

const BUTTON = { height: 72, centerY: 0 } as const;
const CAPTION = { ...INK, centerY: -2 } as const;
const WORDS = [
  '说明：',
  '在创造模式中自由修建自己的基地吧！',
  '将精心装扮后的基地通过聊天频道分享给其他玩家，并邀请他们来参观你的杰作。',
  '创造模式中有任何不懂的地方都可以点击主界面右上角的问号按钮查看教程',
  '每人最多拥有三个可自由编辑的地图。',
].join('\n');

/** Where a map to build on is chosen. */
export const CreateStartUI = defineLayout('CreateStartUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'GameLoading/loading_bg.jpg', background: true, ...WHOLE } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_frame.png', ...WHOLE } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/mode_ui_07.png', left: 40, top: 16 } },
    goldBox({ left: 290, top: 34 }),
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/hud_panel.png',
        sizeGrid: '28,28,28,28',
        width: 380,
        height: 518,
        centerX: -420,
        top: 112,
      },
      child: [
        {
          type: 'Label',
          props: {
            text: WORDS,
            fontSize: 24,
            color: '#ffffff',
            wordWrap: true,
            leading: 8,
            left: 26,
            right: 26,
            top: 26,
          },
        },
      ],
    },
    {
      type: 'List',
      props: { var: 'mapList', repeatX: 1, repeatY: 3, spaceY: 12, centerX: 210, top: 112 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 800, height: 164 },
          child: [
            {
              type: 'Image',
              props: { skin: 'subpkg/GameUI/hud_panel.png', sizeGrid: '28,28,28,28', width: 800, height: 164 },
            },
            {
              type: 'Image',
              props: {
                name: 'mapImg',
                skin: 'subpkg/GameUI/mode_ui_04.png',
                left: 12,
                top: 12,
                width: 146,
                height: 140,
              },
              child: [
                {
                  type: 'Box',
                  props: { name: 'blackImg', ...WHOLE, bgColor: '#050a1e', alpha: 0.6 },
                },
                {
                  type: 'Image',
                  props: {
                    name: 'lockImg',
                    skin: 'subpkg/GameUI/mode_ui_06.png',
                    width: 90,
                    height: 90,
                    centerX: 0,
                    centerY: 0,
                  },
                },
              ],
            },
            { type: 'Label', props: { name: 'nameLabel', fontSize: 36, ...OVER_WORLD, left: 184, top: 34 } },
            {
              type: 'Label',
              props: { text: '创造模式', fontSize: 24, color: '#ffd15c', bold: true, left: 184, top: 92 },
            },
            {
              type: 'Box',
              props: { name: 'unlockBox', width: 220, height: 164, right: 26 },
              child: [
                {
                  type: 'Button',
                  props: {
                    name: 'joinBtn',
                    ...ORANGE_BUTTON,
                    ...BUTTON,
                    width: 210,
                    centerX: 0,
                    label: '进入',
                    ...ON_BUTTON,
                    labelSize: 30,
                  },
                },
              ],
            },
            {
              type: 'Box',
              props: { name: 'lockBox', width: 440, height: 164, right: 20 },
              child: [
                {
                  type: 'Button',
                  props: { name: 'adBtn', ...ORANGE_BUTTON, ...BUTTON, width: 210, left: 0 },
                  child: [
                    {
                      type: 'Image',
                      props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 38, height: 38, left: 14, centerY: -2 },
                    },
                    { type: 'Label', props: { name: 'adLabel', fontSize: 24, ...CAPTION, left: 58 } },
                  ],
                },
                {
                  type: 'Button',
                  props: { name: 'goldBtn', ...BLUE_BUTTON, ...BUTTON, width: 214, right: 0 },
                  child: [{ type: 'Label', props: { name: 'goldLabel', fontSize: 24, ...CAPTION, centerX: 0 } }],
                },
              ],
            },
          ],
        },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'backBtn',
        ...BLUE_BUTTON,
        ...BUTTON,
        centerY: null,
        width: 250,
        centerX: 0,
        bottom: 18,
        label: '返回模式选择',
        ...ON_BUTTON,
      },
    },
  ],
});
