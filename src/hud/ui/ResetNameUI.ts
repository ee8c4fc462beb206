import { defineLayout } from '../../engine';
import { BLUE_BUTTON, INK, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

const PRICE = { fontSize: 28, ...INK, centerY: 0 } as const;
const BUTTON = { width: 210, height: 76, bottom: 44, ...ON_BUTTON, labelSize: 30 } as const;

/** A new name for the player. */
export const ResetNameUI = defineLayout(
  'ResetNameUI',
  popup({ width: 780, height: 440, centerY: -66 }, [
    { type: 'Label', props: { text: '修改名字', fontSize: 54, ...HEADLINE, top: 34 } },
    {
      type: 'TextInput',
      props: {
        var: 'nameInput',
        skin: 'subpkg/GameUI/battle_bt_common_03.png',
        sizeGrid: '24,24,24,24',
        width: 400,
        height: 65,
        centerX: 0,
        centerY: -46,
        prompt: '输入您要修改的名字',
        promptColor: '#a9b5c6',
        color: '#ffffff',
        fontSize: 22,
        bold: true,
        align: 'center',
      },
    },
    {
      type: 'Box',
      props: { width: 250, height: 44, centerX: 0, centerY: 30 },
      child: [
        { type: 'Label', props: { text: '需要花费', ...PRICE, left: 0 } },
        { type: 'Image', props: { skin: 'subpkg/GameUI/dajinbi.png', width: 40, height: 40, left: 126, centerY: 0 } },
        { type: 'Label', props: { var: 'numLabel', ...PRICE, left: 174 } },
      ],
    },
    { type: 'Button', props: { var: 'backBtn', ...BLUE_BUTTON, ...BUTTON, centerX: -130, label: '取消' } },
    { type: 'Button', props: { var: 'bingoBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 130, label: '确认' } },
  ]),
);
