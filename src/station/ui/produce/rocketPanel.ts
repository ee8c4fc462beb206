import { DARK_PANEL, HEADING, INK, LIGHT, ON_BUTTON, ORANGE_BUTTON, WARNING } from '../../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../../windows/ui/priceCell';
import { SIDE, upgradeButton } from './side';

/** Where the rocket flies to, and what the flight takes. */
export const rocketPanel = {
  type: 'Box',
  props: { var: 'rocketLaunchingBox', ...SIDE, visible: false },
  child: [
    { type: 'Label', props: { var: 'lab_rocketName', ...HEADING, x: 4, y: 0 } },
    { type: 'Label', props: { var: 'Lab_rocketLevel', fontSize: 26, bold: true, color: '#ff8a1c', right: 190, y: 3 } },
    { type: 'Label', props: { var: 'lab_rocketPlayerLevel', ...WARNING, x: 4, y: 42 } },
    upgradeButton('btn_rocketUpgrade'),
    {
      type: 'Label',
      props: { var: 'lab_rocketDes', fontSize: 22, ...INK, wordWrap: true, leading: 6, width: 536, x: 4, y: 76 },
    },
    {
      type: 'Image',
      props: { ...DARK_PANEL, width: 544, height: 270, y: 152 },
      child: [
        { type: 'Image', props: { var: 'mapIcon', width: 104, height: 104, x: 18, y: 14 } },
        { type: 'Label', props: { var: 'lab_mapName', fontSize: 32, ...LIGHT, x: 140, y: 46 } },
        { type: 'List', props: { var: 'rocketNeedItemList', ...PRICE_LIST, centerX: 0, y: 136 }, child: [priceCell] },
      ],
    },
    { type: 'Label', props: { var: 'lab_tip', ...WARNING, x: 4, y: 460, width: 310, wordWrap: true } },
    {
      type: 'Button',
      props: {
        var: 'btn_fire',
        ...ORANGE_BUTTON,
        right: 0,
        y: 436,
        label: '发射',
        ...ON_BUTTON,
        labelSize: 32,
      },
    },
  ],
} as const;
