/*
 * Lays out a box of 500 by 460, set off from the middle by -110, with two pictures and the button
 * `continueBtn` on its lower edge. All three are children of that box, so moving or resizing it
 * carries them along.
 */
import { defineLayout } from '../../engine';
import { ON_BUTTON, ORANGE_BUTTON } from '../../windows/ui/marks';
import { dimmed } from '../../windows/ui/popup';

export const PauseUI = defineLayout(
  'PauseUI',
  dimmed([
    {
      type: 'Box',
      props: { width: 500, height: 460, centerX: 0, centerY: -110 },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/ui_xsyd_r.png', centerX: 0, top: 0, scaleX: 0.5, scaleY: 0.5 },
        },
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_zt_1.png', centerX: 0, top: 315 } },
        {
          type: 'Button',
          props: {
            var: 'continueBtn',
            ...ORANGE_BUTTON,
            stateNum: 1,
            label: '继续游戏',
            ...ON_BUTTON,
            centerX: 0,
            bottom: 0,
          },
        },
      ],
    },
  ]),
);
