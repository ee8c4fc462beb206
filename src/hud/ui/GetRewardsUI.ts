import { defineLayout, keys } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { BLUE_BUTTON, EMPTY_CELL, ON_BUTTON, ON_PICTURE } from '../../windows/ui/marks';
import { HEADLINE, popup } from '../../windows/ui/popup';

/** What the player has received. */
export const GetRewardsUI = defineLayout('GetRewardsUI', {
  ...popup({ width: 810, height: 480, centerY: -66 }, [
    {
      type: 'Image',
      props: { var: 'rays', skin: 'subpkg/GameUI/rays.png', centerX: 0, centerY: 4, anchorX: 0.5, anchorY: 0.5 },
    },
    {
      type: 'Label',
      props: {
        var: 'lab_name',
        text: '恭喜获得',
        fontSize: 60,
        ...HEADLINE,
        height: 66,
        valign: 'middle',
        top: 50,
      },
    },
    { type: 'Label', props: { var: 'lab_des1', fontSize: 20, align: 'center', height: 29, centerX: 0, top: 118 } },
    {
      type: 'List',
      props: {
        var: 'listItems',
        width: 740,
        height: 160,
        spaceX: 10,
        repeatY: 1,
        horizontal: true,
        centerX: 0,
        centerY: 4,
      },
      child: [
        {
          type: 'Box',
          // Higher than what it shows, which grows beyond its size for a moment as it pops up.
          props: { name: 'render', width: 140, height: 160, anchorX: 0.5, anchorY: 0.5 },
          child: [
            { type: 'Image', props: { name: 'bg', ...EMPTY_CELL, width: 140, height: 140, centerY: 0 } },
            { type: 'Image', props: { name: 'pIcon', width: 120, height: 120, centerX: 0, centerY: 0 } },
            {
              type: 'Label',
              props: { name: 'lab_num', fontSize: 26, ...ON_PICTURE, align: 'right', right: 12, bottom: 18 },
            },
          ],
        },
      ],
    },
    {
      type: 'Button',
      props: {
        var: 'btn_confirm',
        ...BLUE_BUTTON,
        label: '确定',
        ...ON_BUTTON,
        labelSize: 32,
        centerX: 0,
        bottom: 40,
      },
    },
    closeButton('btn_close'),
  ]),
  animations: [
    { name: 'turning', nodes: [{ target: 'rays', keyframes: { rotation: keys([0, 0], [1200, 360]) } }], action: 2 },
  ],
});
