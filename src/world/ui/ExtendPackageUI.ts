import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { EMPTY_CELL } from '../../windows/ui/marks';
import { payButtons } from '../../windows/ui/payButtons';
import { HEADLINE, popup } from '../../windows/ui/popup';

const CELL = { width: 104, height: 104, centerY: -8 } as const;

/** The backpack is full: a bigger one is for sale. */
export const ExtendPackageUI = defineLayout(
  'ExtendPackageUI',
  popup({ width: 780, height: 500, centerY: -20 }, [
    {
      type: 'Label',
      props: {
        text: '背包已满',
        fontSize: 54,
        ...HEADLINE,
        top: 34,
      },
    },
    {
      type: 'Label',
      props: {
        text: '你将无法继续获取抓取的资源，请尽快扩展背包',
        fontSize: 26,
        bold: true,
        color: '#e5392b',
        centerX: 0,
        top: 112,
      },
    },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/cell_locked.png', sizeGrid: '24,24,24,24', ...CELL, centerX: -120 },
    },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_jiantou.png', centerX: 0, centerY: -8 } },
    { type: 'Image', props: { ...EMPTY_CELL, ...CELL, centerX: 120 } },
    {
      type: 'Label',
      props: {
        var: 'randomLabel',
        text: '随机解锁2-5个格子',
        fontSize: 24,
        bold: true,
        color: '#e5392b',
        centerX: 0,
        bottom: 140,
      },
    },
    ...payButtons('扩展'),
    closeButton('thanksBtn'),
  ]),
);
