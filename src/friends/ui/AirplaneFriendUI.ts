import { defineLayout } from '../../engine';
import { buildingWindow } from '../../station/ui/buildingWindow';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK, ON_BUTTON, ORANGE_BUTTON, WARNING } from '../../windows/ui/marks';
import { playerList } from '../../windows/ui/playerRow';
import { IN_HEAD } from '../../windows/ui/titlePlace';

const STATE = { fontSize: 22, bold: true, left: 516, centerY: 0 } as const;
const BUTTON = { width: 170, height: 64, right: 18, centerY: 0, ...ON_BUTTON } as const;

/** All friends, for the player to choose who flies the airplane. */
export const AirplaneFriendUI = defineLayout(
  'AirplaneFriendUI',
  buildingWindow(1100, 600, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_new_7.png', ...IN_HEAD } },
    closeButton('eqitBtn'),
    ...playerList('friendList', 106, '您暂时没有好友', [
      { type: 'Image', props: { var: 'stateImg', width: 56, height: 56, left: 446, centerY: 0 } },
      { type: 'Label', props: { var: 'stateLabel', color: DARK, ...STATE } },
      {
        type: 'Label',
        props: { var: 'rest', text: '他已经累趴下了\n要明天才能工作了', leading: 4, ...WARNING, ...STATE },
      },
      { type: 'Button', props: { var: 'takeBtn', ...ORANGE_BUTTON, label: '抓来工作', ...BUTTON } },
      { type: 'Button', props: { var: 'dropBtn', ...BLUE_BUTTON, label: '取消', ...BUTTON } },
    ]),
  ]),
);
