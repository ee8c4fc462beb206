import { defineLayout } from '../../engine';
import { INK, ON_BUTTON, WHITE_BUTTON } from '../../windows/ui/marks';
import { playerList } from '../../windows/ui/playerRow';
import { sideTab } from '../../windows/ui/sideTab';
import { socialWindow } from '../../windows/ui/socialWindow';
import { friendHead } from './friendHead';

export const FriendRecommendUI = defineLayout(
  'FriendRecommendUI',
  socialWindow('ui_new_6', 1100, 600, [
    { type: 'Button', props: { var: 'friendBtn', ...sideTab('好友', 0, false) } },
    { type: 'Button', props: sideTab('推荐', 1, true) },
    ...friendHead,
    {
      type: 'Button',
      props: {
        var: 'refreshBtn',
        skin: 'subpkg/GameUI/backpack_bt_40.png',
        width: 190,
        height: 56,
        centerX: 0,
        top: 96,
      },
      child: [
        {
          type: 'Label',
          props: { var: 'refreshLabel', text: '换一批', fontSize: 24, ...INK, centerX: 0, centerY: 0 },
        },
      ],
    },
    ...playerList('firendList', 160, '暂无推荐', [
      {
        type: 'Button',
        props: {
          var: 'addBtn',
          ...WHITE_BUTTON,
          label: '添加',
          ...ON_BUTTON,
          labelSize: 24,
          right: 18,
          centerY: 0,
        },
      },
    ]),
  ]),
);
