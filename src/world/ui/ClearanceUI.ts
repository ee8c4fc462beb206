import { defineLayout, keys } from '../../engine';
import { LIGHT, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../windows/ui/marks';
import { dimmed } from '../../windows/ui/popup';
import { thingsList } from '../../windows/ui/thingsList';

const BUTTON = { width: 236, height: 80, bottom: 54 } as const;

/** All goals of a ruin are reached: a band across the screen with what that earns. */
export const ClearanceUI = defineLayout('ClearanceUI', {
  ...dimmed([
    {
      type: 'Image',
      props: {
        var: 'box',
        skin: 'subpkg/GameUI/ui_new_23.png',
        sizeGrid: '40,0,40,0',
        left: 0,
        right: 0,
        height: 430,
        centerY: -35,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/rays.png', centerX: 0, centerY: -20 } },
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/ui_wmtg_2.png', centerX: 0, bottom: -48 },
          child: [
            {
              type: 'Label',
              props: {
                var: 'thanksBtn',
                text: '普通领取',
                fontSize: 26,
                ...LIGHT,
                underline: true,
                centerX: 0,
                centerY: -7,
                mouseEnabled: true,
              },
            },
          ],
        },
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_wmtg_1.png', centerX: 0, top: 20 } },
        thingsList('itemList', 92, { spaceX: 20, centerX: 0, centerY: -10 }),
        {
          type: 'Button',
          props: { var: 'doubleBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 0 },
          child: [
            { type: 'Image', props: { var: 'adImg', width: 42, height: 42, left: 20, centerY: -3 } },
            { type: 'Label', props: { text: '2-10倍领取', fontSize: 28, ...ON_FACE, left: 70 } },
          ],
        },
        {
          type: 'Button',
          props: {
            var: 'receiveBtn',
            ...ORANGE_BUTTON,
            label: '普通领取',
            ...ON_BUTTON,
            ...BUTTON,
            centerX: -136,
          },
        },
      ],
    },
  ]),
  animations: [
    {
      name: 'ani1',
      nodes: [{ target: 'box', keyframes: { scaleX: keys([0, 0.01], [30, 1]), scaleY: keys([0, 0.01], [30, 1]) } }],
    },
  ],
});
