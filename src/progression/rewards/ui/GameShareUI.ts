import { defineLayout } from '../../../engine';
import { claimButtons } from '../../../windows/ui/claimButtons';
import { INK } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';

export const GameShareUI = defineLayout(
  'GameShareUI',
  popup({ width: 775, height: 430, centerY: -40 }, [
    {
      type: 'Label',
      props: { text: '激活图腾防御2小时消灭入侵者！', fontSize: 38, bold: true, color: '#e07810', centerX: 0, top: 70 },
    },
    {
      type: 'Label',
      props: { text: '该死的Brenlo叮叮，他们会摧毁我们的基地！', fontSize: 26, ...INK, centerX: 0, top: 170 },
    },
    ...claimButtons({ claim: 'shareBtn', decline: 'thanksBtn', small: 'thanksBtn1' }, '激活图腾', {
      icon: 'subpkg/GameUI/shareImg.png',
    }),
  ]),
);
