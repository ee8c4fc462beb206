import { defineLayout } from '../../engine';
import { ON_BUTTON } from '../../windows/ui/marks';
import { playerRow } from '../../windows/ui/playerRow';
import { socialWindow } from '../../windows/ui/socialWindow';

/** A player who was found. */
export const FriendAdd1UI = defineLayout(
  'FriendAdd1UI',
  socialWindow('ui_new_10', 860, 320, [
    playerRow({ left: 44, right: 44, top: 150 }, [
      {
        type: 'Button',
        props: {
          var: 'addBtn',
          skin: 'subpkg/GameUI/backpack_bt_40.png',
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
