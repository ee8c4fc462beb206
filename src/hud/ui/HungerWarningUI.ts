import { defineLayout } from '../../engine';
import { declineLink } from '../../windows/ui/declineLink';
import { BLUE_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

const BUTTON = { width: 220, height: 84, bottom: 78, centerX: 0 } as const;

/** Food or air runs out: a video fills it up. */
export const HungerWarningUI = defineLayout(
  'HungerWarningUI',
  popup({ width: 640, height: 430, centerY: -20 }, [
    { type: 'Image', props: { var: 'meterImg', skin: 'subpkg/GameUI/meat.png', centerX: 0, top: 40 } },
    { type: 'Label', props: { var: 'des1Label', fontSize: 44, ...HEADLINE, top: 146 } },
    { type: 'Label', props: { var: 'des2Label', fontSize: 22, bold: true, color: '#e23a2e', centerX: 0, top: 212 } },
    {
      type: 'Button',
      props: { var: 'shareBtn', ...ORANGE_BUTTON, ...BUTTON },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 38, left: 22, centerY: -3 },
        },
        { type: 'Label', props: { var: 'des3Label', fontSize: 28, ...ON_FACE, left: 78 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'thanksBtn', ...BLUE_BUTTON, ...BUTTON, centerX: -120 },
      child: [{ type: 'Label', props: { text: '不了谢谢', fontSize: 28, ...ON_FACE, centerX: 0 } }],
    },
    declineLink('thanksBtn1'),
  ]),
);
