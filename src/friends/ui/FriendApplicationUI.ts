import { defineLayout } from '../../engine';
import { ON_BUTTON, WHITE_BUTTON } from '../../windows/ui/marks';
import { playerList } from '../../windows/ui/playerRow';
import { socialWindow } from '../../windows/ui/socialWindow';

export const FriendApplicationUI = defineLayout(
  'FriendApplicationUI',
  socialWindow('ui_new_9', 1100, 540, [
    ...playerList('applicationList', 104, '您暂时没有申请', [
      {
        type: 'Button',
        props: {
          var: 'noBtn',
          ...WHITE_BUTTON,
          label: '拒绝',
          ...ON_BUTTON,
          labelSize: 24,
          right: 172,
          centerY: 0,
        },
      },
      {
        type: 'Button',
        props: {
          var: 'bingoBtn',
          skin: 'subpkg/GameUI/backpack_bt_40.png',
          label: '同意',
          ...ON_BUTTON,
          labelSize: 24,
          right: 18,
          centerY: 0,
        },
      },
    ]),
  ]),
);
