import { defineLayout } from '../../engine';
import { ServiceContact } from '../tables/LegalTexts';
import { legalButton, legalLinks, legalWindow } from './legalWindow';

const THANKS = ['    感谢您提供宝贵的意见,请根据下方联', '系方式提供您的宝贵建议，我们将尽快回', '复您。'].join('\n');

/** How to tell the operator what one thinks. */
export const ApkOpinionUI = defineLayout(
  'ApkOpinionUI',
  legalWindow({ width: 625, height: 400 }, { text: '意见反馈', fontSize: 30, top: 20 }, [
    {
      type: 'Label',
      props: { text: THANKS, fontSize: 25, color: '#000000', width: 450, centerX: 0, top: 80 },
    },
    {
      type: 'Label',
      props: { text: '联系方式：', fontSize: 30, bold: true, color: '#000000', centerX: -160, top: 184 },
    },
    {
      type: 'Label',
      props: { text: `客服QQ：${ServiceContact}`, fontSize: 30, color: '#000000', centerX: 0, top: 224 },
    },
    ...legalLinks(86),
    legalButton('Clo', { text: '确定' }, { centerX: 0 }),
  ]),
);
