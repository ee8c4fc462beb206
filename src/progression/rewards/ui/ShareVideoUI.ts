import { defineLayout } from '../../../engine';
import { claimButtons } from '../../../windows/ui/claimButtons';
import { HEADLINE, popup } from '../../../windows/ui/popup';

export const ShareVideoUI = defineLayout(
  'ShareVideoUI',
  popup({ width: 620, height: 440, centerY: -40 }, [
    { type: 'Label', props: { text: '分享录屏', fontSize: 48, ...HEADLINE, top: 36 } },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/dajinbi.png', width: 110, height: 110, centerX: -50, centerY: -20 },
    },
    {
      type: 'Label',
      props: { text: '50', fontSize: 56, bold: true, color: '#e07810', left: 336, centerY: -20 },
    },
    ...claimButtons({ claim: 'shareBtn', decline: 'declineBtn', small: 'thanksBtn' }, '领取', {
      icon: 'subpkg/GameUI/shareImg.png',
      small: '不了谢谢',
    }),
  ]),
);
