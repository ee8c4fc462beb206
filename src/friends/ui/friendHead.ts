import { ON_BUTTON, redDot } from '../../windows/ui/marks';

const BUTTON = { skin: 'subpkg/GameUI/backpack_bt_40.png', height: 56, top: 96, ...ON_BUTTON, labelSize: 24 } as const;

/** The buttons over a list of players: to find somebody, and to see who asks. */
export const friendHead = [
  {
    type: 'Button',
    props: { var: 'addBtn', label: '添加好友', labelPadding: '0,0,0,36', width: 190, left: 30, ...BUTTON },
    child: [
      { type: 'Image', props: { skin: 'subpkg/GameUI/ui_new_4.png', width: 40, height: 40, left: 18, centerY: -2 } },
    ],
  },
  {
    type: 'Button',
    props: { var: 'addplicationBtn', label: '查看申请', width: 160, right: 30, ...BUTTON },
    child: [redDot('redDot')],
  },
] as const;
