import { defineLayout } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { BLUE_BUTTON, INK, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';

const TEXT = { fontSize: 34, ...INK, top: 52 } as const;
const RED = { bold: true, color: '#e0402a' } as const;
const BUTTON = { width: 236, height: 76, bottom: 40 } as const;
const THING = { width: 110, height: 110, centerY: 0 } as const;

export const TrialJetUI = defineLayout(
  'TrialJetUI',
  popup({ width: 775, height: 470, centerY: -50 }, [
    { type: 'Label', props: { text: '已累计', ...TEXT, right: 480 } },
    { type: 'Label', props: { var: 'timeLabel', ...TEXT, ...RED, align: 'center', width: 100, centerX: -36 } },
    { type: 'Label', props: { text: '秒黑洞能量', ...TEXT, left: 408 } },
    { type: 'Label', props: { var: 'leaveTime', fontSize: 26, ...RED, right: 560, top: 108 } },
    {
      type: 'Label',
      props: {
        text: '后黑洞能量将消失，请尽快使用！',
        fontSize: 24,
        bold: true,
        color: '#68788c',
        left: 224,
        top: 109,
      },
    },
    { type: 'Image', props: { skin: 'subpkg/icon/1007.png', ...THING, centerX: -120 } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', centerX: 0, centerY: 0 } },
    { type: 'Image', props: { skin: 'subpkg/icon/80.png', ...THING, centerX: 120 } },
    { type: 'Label', props: { text: '大范围吸引太空漂浮物！', fontSize: 24, ...RED, centerX: 0, bottom: 136 } },
    {
      type: 'Button',
      props: { var: 'doubleBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: -140 },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 42, height: 42, left: 22, centerY: -3 },
        },
        {
          type: 'Label',
          props: { text: '双倍能量', fontSize: 28, ...ON_FACE, left: 82 },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'trialBtn', ...BLUE_BUTTON, label: '立即领取', ...ON_BUTTON, ...BUTTON, centerX: 140 },
    },
    closeButton('thanksBtn'),
  ]),
);
