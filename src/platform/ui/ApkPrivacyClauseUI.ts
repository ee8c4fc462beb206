import { defineLayout } from '../../engine';
import { legalButton, legalLinks, legalWindow } from './legalWindow';

const STATEMENT = [
  '    点击下面的同意，即表示您确认并同意您',
  '已阅读并理解我们的服务协议和隐私政策，',
  '并同意受此限制。如果您有任何问题。意',
  '见或投诉，请通过建议反馈与我们联系',
].join('\n');

/** Asked before the first game. */
export const ApkPrivacyClauseUI = defineLayout(
  'ApkPrivacyClauseUI',
  legalWindow({ width: 750, height: 480 }, { text: '使用条款和隐私政策', fontSize: 30, top: 20 }, [
    {
      type: 'Label',
      props: {
        text: STATEMENT,
        fontSize: 28,
        bold: true,
        color: '#676767',
        leading: 6,
        width: 536,
        centerX: 0,
        top: 100,
      },
    },
    ...legalLinks(150),
    legalButton(
      'startBtn',
      { text: '同意，继续游戏', fontSize: 22 },
      { width: 205, height: 67, centerX: 0, bottom: 60 },
    ),
    {
      type: 'Label',
      props: {
        var: 'Clo',
        text: '不同意，退出游戏',
        fontSize: 22,
        bold: true,
        color: '#606060',
        align: 'center',
        valign: 'middle',
        width: 190,
        height: 40,
        centerX: 0,
        bottom: 15,
        mouseEnabled: true,
      },
    },
  ]),
);
