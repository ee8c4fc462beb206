import { defineLayout } from '../../engine';
import { emptyBox } from '../../windows/ui/emptyBox';
import { BLUE_BUTTON, INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { playerRow } from '../../windows/ui/playerRow';
import { portrait } from '../../windows/ui/portrait';
import { socialWindow } from '../../windows/ui/socialWindow';
import { thingsList } from '../../windows/ui/thingsList';

const ORANGE = { bold: true, color: '#f07a10' } as const;
const REWARD = { size: 76, gap: 8, top: 244, left: 20 } as const;
const BUTTON = { height: 84, bottom: 26, ...ON_BUTTON, labelSize: 34 } as const;

/** The way into the rift: the season's best raiders, what the player's own place is worth, and the tries left. */
export const RiftPVPUI = defineLayout(
  'RiftPVPUI',
  socialWindow('title_pvp', 1200, 650, [
    {
      type: 'Label',
      props: { var: 'timeLabel', fontSize: 24, bold: true, color: '#ffd15c', right: 150, top: 30 },
    },
    {
      type: 'Button',
      props: { var: 'explainBtn', skin: 'subpkg/GameUI/bt_bz_1.png', width: 60, height: 60, right: 66, top: 13 },
    },
    {
      type: 'Image',
      props: {
        skin: 'subpkg/GameUI/panel_light.png',
        sizeGrid: '26,26,26,26',
        left: 28,
        top: 104,
        width: 452,
        height: 346,
      },
      child: [
        { type: 'Box', props: { width: 110, height: 110, left: 20, top: 22 }, child: portrait(110) },
        {
          type: 'Label',
          props: { var: 'nameLabel', fontSize: 28, ...INK, left: 154, width: 280, overflow: 'ellipsis', top: 16 },
        },
        {
          type: 'Label',
          props: {
            var: 'idLabel',
            fontSize: 20,
            color: '#68788c',
            left: 154,
            top: 58,
          },
        },
        {
          type: 'Label',
          props: { var: 'rankLabel', text: '未上榜', fontSize: 30, ...ORANGE, left: 154, top: 98 },
        },
        { type: 'Label', props: { text: '挑战积分:', fontSize: 24, ...INK, left: 20, top: 158 } },
        { type: 'Label', props: { var: 'scoreLabel', text: '0', fontSize: 28, ...ORANGE, left: 136, top: 154 } },
        {
          type: 'Label',
          props: {
            var: 'rewardLabel',
            text: '保持当前排名你将获得以下奖励:',
            fontSize: 22,
            ...INK,
            left: 20,
            top: 206,
          },
        },
        thingsList('rewardList', REWARD.size, { spaceX: REWARD.gap, left: REWARD.left, top: REWARD.top }),
      ],
    },
    {
      type: 'Label',
      props: { var: 'numLabel', fontSize: 26, ...INK, left: 44, top: 474 },
    },
    {
      type: 'Button',
      props: { var: 'challengeBtn', ...ORANGE_BUTTON, label: '挑战', ...BUTTON, left: 28, width: 260 },
    },
    {
      type: 'Button',
      props: { var: 'reportBtn', ...BLUE_BUTTON, label: '战报', ...BUTTON, left: 304, width: 176 },
    },
    {
      type: 'List',
      props: {
        var: 'rankList',
        left: 500,
        right: 28,
        top: 104,
        bottom: 26,
        repeatX: 1,
        spaceY: 8,
        elasticEnabled: true,
      },
      child: [
        playerRow({ name: 'render', width: 672 }, [
          { type: 'Label', props: { text: '挑战积分:', fontSize: 20, color: '#68788c', left: 372, top: 16 } },
          { type: 'Label', props: { var: 'scoreLabel', fontSize: 28, ...ORANGE, left: 372, top: 46 } },
          { type: 'Label', props: { var: 'rankLabel', fontSize: 28, ...ORANGE, right: 22, centerY: 0 } },
        ]),
      ],
    },
    emptyBox('emptyBox', { left: 500, right: 28, top: 104, bottom: 26 }, '暂时没有排行'),
  ]),
);
