import { defineLayout } from '../../engine';
import { WHOLE } from '../../windows/ui/marks';

const ARROW = { skin: 'subpkg/createhelp/createarrow.png', anchorX: 0.5, anchorY: 0.5, x: 50, y: 100 } as const;

export const CreateHelpUI = defineLayout('CreateHelpUI', {
  type: 'View',
  props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
  child: [
    {
      type: 'Image',
      props: { var: 'bg', skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE, mouseEnabled: true },
    },
    { type: 'Image', props: { var: 'helpImg', centerX: 0, centerY: -30, mouseEnabled: true } },
    {
      type: 'List',
      props: { var: 'optionList', repeatX: 3, repeatY: 1, spaceX: 40, centerX: 0, bottom: 76 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 40, height: 40 },
          child: [{ type: 'Image', props: { name: 'dotImg', centerX: 0, centerY: 0 } }],
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'rightBtn', width: 100, height: 200, right: 30, centerY: -30 },
      child: [{ type: 'Image', props: ARROW }],
    },
    {
      type: 'Button',
      props: { var: 'leftBtn', width: 100, height: 200, left: 30, centerY: -30 },
      child: [{ type: 'Image', props: { ...ARROW, rotation: 180 } }],
    },
    {
      type: 'Label',
      props: { text: '点击空白位置关闭界面...', fontSize: 24, color: '#dbe4ff', centerX: 0, bottom: 32 },
    },
  ],
});
