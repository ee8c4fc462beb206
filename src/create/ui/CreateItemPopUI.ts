import { defineLayout } from '../../engine';
import { itemWindow, LOWER_BUTTON } from '../../hud/ui/ProduceItemPopUI';
import { INK } from '../../windows/ui/marks';

const OFFER = { ...LOWER_BUTTON, width: 180, stateNum: 1 } as const;
const CAPTION = { fontSize: 24, ...INK, centerY: 0 } as const;

/** What an entry of the catalogue is, beside the catalogue, and what unlocks it. */
export const CreateItemPopUI = defineLayout(
  'CreateItemPopUI',
  itemWindow({ centerX: -330 }, [
    {
      type: 'Button',
      props: { var: 'goldImg', ...OFFER },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/battle_icon_03.png', width: 36, height: 36, left: 30, centerY: 0 },
        },
        { type: 'Label', props: { var: 'goldNum', ...CAPTION, left: 78 } },
      ],
    },
    {
      type: 'Button',
      props: { var: 'adImg', ...OFFER },
      child: [
        {
          type: 'Image',
          props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 34, height: 34, left: 14, centerY: 0 },
        },
        { type: 'Label', props: { var: 'adNum', ...CAPTION, left: 56 } },
        { type: 'Label', props: { text: '解锁', ...CAPTION, right: 16 } },
      ],
    },
    {
      type: 'Label',
      props: {
        var: 'lockLabel',
        text: '限时活动解锁',
        fontSize: 24,
        bold: true,
        color: '#ff5a48',
        centerX: 0,
        bottom: 30,
      },
    },
  ]),
);
