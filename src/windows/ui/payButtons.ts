import { BLUE_BUTTON, ON_FACE, ORANGE_BUTTON } from './marks';

const PAY_BUTTON = { width: 240, height: 84, bottom: 44, centerX: 0 } as const;

/** Further cells of the backpack, for gold or for a video; a `CellSale` shows what there is to choose. */
export const payButtons = <const Text extends string>(adText: Text) =>
  [
    {
      type: 'Button',
      props: { var: 'moneyBtn', ...ORANGE_BUTTON, ...PAY_BUTTON },
      child: [
        { type: 'Label', props: { text: '开启', fontSize: 32, ...ON_FACE, left: 34 } },
        { type: 'Image', props: { skin: 'subpkg/GameUI/dajinbi.png', width: 40, height: 40, left: 110, centerY: -3 } },
        { type: 'Label', props: { var: 'numLabel', fontSize: 32, ...ON_FACE, left: 156 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'adBtn', ...BLUE_BUTTON, ...PAY_BUTTON },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 44, height: 44, left: 54, centerY: -3 },
        },
        { type: 'Label', props: { text: adText, fontSize: 32, ...ON_FACE, left: 116 } },
      ],
    },
  ] as const;
