import { defineLayout } from '../../engine';
import { ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { popup } from '../../windows/ui/popup';

/** The base was raided while its owner was away. */
export const TipPVPUI = defineLayout(
  'TipPVPUI',
  popup({ width: 740, height: 400, centerY: 0 }, [
    {
      type: 'Image',
      props: {
        var: 'sceneImg',
        skin: 'subpkg/GameUI/ui_bz_4.png',
        centerX: 0,
        top: -96,
        scaleX: 0.9,
        scaleY: 0.9,
      },
    },
    { type: 'Box', props: { var: 'textBox', width: 600, centerX: 0, top: 132 } },
    {
      type: 'Button',
      props: {
        var: 'goBtn',
        ...ORANGE_BUTTON,
        width: 260,
        height: 84,
        label: '前去查看',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 0,
        bottom: 44,
      },
    },
  ]),
);
