import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { HEADING, ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

/** Says why something can't be done. */
export const PromptBoxUI = defineLayout(
  'PromptBoxUI',
  popup({ width: 640, height: 360, centerY: -20 }, [
    { type: 'Label', props: { var: 'lab_title', text: '注意！', fontSize: 50, ...HEADLINE, top: 30 } },
    {
      type: 'Label',
      props: {
        var: 'lab_des2',
        ...HEADING,
        fontSize: 28,
        wordWrap: true,
        leading: 10,
        align: 'center',
        width: 500,
        centerX: 0,
        top: 122,
      },
    },
    {
      type: 'Button',
      props: {
        var: 'btn_ok',
        ...ORANGE_BUTTON,
        label: '确定',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 0,
        bottom: 44,
      },
    },
    closeButton('btn_close'),
  ]),
);
