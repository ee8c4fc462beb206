import { defineLayout } from '../../engine';
import { INK, ON_BUTTON, WHITE_BUTTON } from '../../windows/ui/marks';
import { playerList } from '../../windows/ui/playerRow';
import { sideTab } from '../../windows/ui/sideTab';
import { socialWindow } from '../../windows/ui/socialWindow';
import { friendHead } from './friendHead';

export const FriendUI = defineLayout(
  'FriendUI',
  socialWindow('ui_new_7', 1100, 600, [
    { type: 'Button', props: sideTab('好友', 0, true) },
    { type: 'Button', props: { var: 'recommendBtn', ...sideTab('推荐', 1, false) } },
    ...friendHead,
    { type: 'Label', props: { var: 'numLabel', fontSize: 26, ...INK, left: 236, top: 108 } },
    ...playerList('firendList', 160, '您暂时没有好友', [
      { type: 'Image', props: { var: 'stateImg', width: 56, height: 56, left: 390, centerY: 0 } },
      { type: 'Label', props: { var: 'stateLabel', fontSize: 22, ...INK, left: 456, centerY: 0 } },
      {
        type: 'Label',
        props: {
          var: 'rest',
          text: 'TA已经累趴下了\n要明天才能工作了',
          fontSize: 22,
          bold: true,
          color: '#e23428',
          leading: 4,
          left: 456,
          centerY: 0,
        },
      },
      { type: 'Button', props: { var: 'chatImg', skin: 'subpkg/GameUI/1.png', right: 172, centerY: 0 } },
      {
        type: 'Button',
        props: {
          var: 'delBtn',
          ...WHITE_BUTTON,
          label: '删除',
          ...ON_BUTTON,
          labelSize: 24,
          right: 18,
          centerY: 0,
        },
      },
    ]),
  ]),
);
