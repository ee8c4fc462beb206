/*
 * Lays out two buttons, one below the other: private chat and adding a friend.
 */
import { defineLayout } from '../../engine';
import { ON_BUTTON } from '../../windows/ui/marks';

/**
 * The second button stands at y 52, so 52 + 48 just fills the view's height of 100.
 */
const BUTTON = { width: 130, height: 48, ...ON_BUTTON, labelSize: 22 } as const;

/** What can be done with the player who wrote a line. */
export const ChatBtnUI = defineLayout('ChatBtnUI', {
  type: 'View',
  props: { width: 130, height: 100 },
  child: [
    { type: 'Button', props: { var: 'priBtn', skin: 'subpkg/GameUI/backpack_bt_40.png', label: '私聊', ...BUTTON } },
    {
      type: 'Button',
      props: { var: 'addBtn', skin: 'subpkg/GameUI/backpack_bt_40.png', label: '添加好友', ...BUTTON, y: 52 },
    },
  ],
});
