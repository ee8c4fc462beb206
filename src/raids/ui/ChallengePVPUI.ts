import { defineLayout } from '../../engine';
import { emptyBox } from '../../windows/ui/emptyBox';
import { ON_BUTTON, ORANGE_BUTTON, OVER_WORLD } from '../../windows/ui/marks';
import { portrait } from '../../windows/ui/portrait';
import { socialWindow } from '../../windows/ui/socialWindow';

const LINE = { fontSize: 22, color: '#ffffff', centerX: 0 } as const;

/** Three players whose bases may be raided. */
export const ChallengePVPUI = defineLayout(
  'ChallengePVPUI',
  socialWindow('title_challenge', 1040, 590, [
    {
      type: 'Button',
      props: {
        var: 'refreshBtn',
        skin: 'subpkg/GameUI/backpack_bt_1.png',
        sizeGrid: '20,26,22,26',
        width: 172,
        height: 60,
        label: '换一批',
        ...ON_BUTTON,
        labelSize: 26,
        labelPadding: '0,0,0,38',
        right: 74,
        top: 13,
      },
      child: [
        {
          type: 'Image',
          props: {
            var: 'refreshAdImg',
            skin: 'subpkg/GameUI/mode_icon_01.png',
            width: 36,
            height: 36,
            left: 18,
            centerY: -2,
          },
        },
      ],
    },
    {
      type: 'List',
      props: { var: 'playerList', width: 960, height: 440, centerX: 0, top: 114, repeatX: 3, repeatY: 1, spaceX: 30 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 300, height: 440 },
          child: [
            { type: 'Image', props: { name: 'bgImg', skin: 'subpkg/pvp/ui_sklx_3.png', width: 300, height: 440 } },
            { type: 'Box', props: { width: 120, height: 120, centerX: 0, top: 54 }, child: portrait(120) },
            { type: 'Image', props: { name: 'ratioImg', skin: 'subpkg/pvp/ui_sklx_6.png', left: -12, top: -10 } },
            {
              type: 'Label',
              props: {
                name: 'nameLabel',
                fontSize: 28,
                ...OVER_WORLD,
                width: 276,
                align: 'center',
                overflow: 'ellipsis',
                centerX: 0,
                top: 190,
              },
            },
            { type: 'Label', props: { name: 'idLabel', ...LINE, fontSize: 20, color: '#b6c6e6', top: 228 } },
            {
              type: 'Label',
              props: { name: 'scoreLabel', ...LINE, bold: true, color: '#ffd15c', top: 258 },
            },
            { type: 'Label', props: { name: 'areaLabel', ...LINE, top: 292 } },
            {
              type: 'Button',
              props: {
                name: 'challengeBtn',
                ...ORANGE_BUTTON,
                width: 220,
                height: 80,
                label: '挑战',
                ...ON_BUTTON,
                labelSize: 32,
                centerX: 0,
                bottom: 22,
              },
              child: [
                {
                  type: 'Image',
                  props: {
                    name: 'adImg',
                    skin: 'subpkg/GameUI/mode_icon_01.png',
                    width: 42,
                    height: 42,
                    left: 36,
                    centerY: -3,
                  },
                },
              ],
            },
          ],
        },
      ],
    },
    emptyBox('emptyBox', { left: 30, right: 30, top: 104, bottom: 24 }, '暂时没有玩家可以挑战'),
  ]),
);
