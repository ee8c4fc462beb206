import { defineLayout } from '../../../engine';
import { BLUE_BUTTON, DARK, INK, ON_BUTTON, ON_FACE, ORANGE_BUTTON, WHOLE } from '../../../windows/ui/marks';
import { HEADLINE, popup } from '../../../windows/ui/popup';

const BUTTON = { ...ON_BUTTON, bottom: 44 } as const;

export const GameMoneyUI = defineLayout(
  'GameMoneyUI',
  popup({ width: 680, height: 470, centerY: -30 }, [
    {
      type: 'Box',
      props: { var: 'show1Box', ...WHOLE, visible: false },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_youjian_4.png', centerX: 0, top: 50 } },
        {
          type: 'Label',
          props: { text: '请明天再来', fontSize: 32, ...INK, centerX: 0, bottom: 144 },
        },
        {
          type: 'Button',
          props: { var: 'thankBtn', ...ORANGE_BUTTON, label: '确定', ...BUTTON, centerX: 0 },
        },
      ],
    },
    {
      type: 'Box',
      props: { var: 'show2Box', ...WHOLE },
      child: [
        { type: 'Label', props: { text: '免费金币', fontSize: 52, ...HEADLINE, top: 34 } },
        { type: 'Label', props: { var: 'numLabel', fontSize: 26, bold: true, color: '#68788c', right: 48, top: 56 } },
        { type: 'Image', props: { skin: 'subpkg/GameUI/dajinbi.png', centerX: -70, top: 122 } },
        {
          type: 'Label',
          props: { var: 'moneyNum', fontSize: 60, bold: true, color: '#e07810', left: 352, top: 152 },
        },
        { type: 'Label', props: { var: 'desLabel', fontSize: 24, color: DARK, centerX: 0, bottom: 144 } },
        {
          type: 'Button',
          props: { var: 'backBtn', ...BLUE_BUTTON, label: '取消', ...BUTTON, left: 90 },
        },
        {
          type: 'Button',
          props: { var: 'bingoBtn', ...ORANGE_BUTTON, right: 90, bottom: 44 },
          child: [
            {
              type: 'Image',
              props: {
                var: 'adImg',
                skin: 'subpkg/GameUI/mode_icon_01.png',
                width: 40,
                height: 40,
                centerX: -64,
                centerY: -3,
              },
            },
            {
              type: 'Label',
              props: { var: 'adLabel', text: '免费获取', fontSize: 28, ...ON_FACE },
            },
          ],
        },
      ],
    },
  ]),
);
