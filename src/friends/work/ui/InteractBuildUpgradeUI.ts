import { defineLayout } from '../../../engine';
import { buildingWindow } from '../../../station/ui/buildingWindow';
import { ACTION, levelArrow, portrait } from '../../../station/ui/levelUps';
import { closeButton } from '../../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK_PANEL, HEADING, INK, LIGHT, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../../windows/ui/priceCell';
import { IN_HEAD } from '../../../windows/ui/titlePlace';

const card = <
  const Icon extends string,
  const Level extends string,
  const Gain extends string,
  const Place extends object,
>(
  [icon, level, gain]: readonly [Icon, Level, Gain],
  place: Place,
) =>
  ({
    type: 'Image',
    props: { skin: 'subpkg/GameUI/backpack_ui_10.png', sizeGrid: '24,24,24,24', width: 330, height: 148, ...place },
    child: [
      portrait(icon, { left: 16, centerY: 0 }),
      { type: 'Label', props: { var: level, ...HEADING, fontSize: 26, left: 148, top: 14 } },
      { type: 'Label', props: { var: gain, fontSize: 21, ...INK, leading: 5, left: 148, top: 52 } },
    ],
  }) as const;

/** What a friend-work building's next level costs and brings. */
export const InteractBuildUpgradeUI = defineLayout(
  'InteractBuildUpgradeUI',
  buildingWindow(900, 620, [
    { type: 'Image', props: { var: 'titleImg', ...IN_HEAD } },
    { type: 'Label', props: { var: 'nameLabel', fontSize: 26, ...LIGHT, right: 170, top: 32 } },
    { type: 'Label', props: { var: 'lvLabel', fontSize: 26, bold: true, color: '#ffae3d', right: 80, top: 32 } },
    closeButton('backBtn'),
    portrait('iconImg', { left: 40, top: 102 }),
    {
      type: 'Label',
      props: { var: 'desLabel', fontSize: 20, ...INK, wordWrap: true, leading: 6, left: 176, width: 680, top: 106 },
    },
    { type: 'Label', props: { var: 'topLabel', text: '该建筑已经满级', ...HEADING, centerX: 0, top: 340 } },
    {
      type: 'Box',
      props: { var: 'nextBox', left: 40, right: 40, top: 230, bottom: 24 },
      child: [
        card(['icon1', 'level1', 'gain1'], { left: 0, top: 0 }),
        { type: levelArrow.type, props: { ...levelArrow.props, top: 46 } },
        card(['icon2', 'level2', 'gain2'], { right: 0, top: 0 }),
        {
          type: 'Image',
          props: { ...DARK_PANEL, left: 0, right: 0, top: 156, height: 130 },
          child: [{ type: 'List', props: { var: 'priceList', ...PRICE_LIST, centerX: 0, top: 4 }, child: [priceCell] }],
        },
        {
          type: 'Button',
          props: { var: 'upgradeBtn', ...ORANGE_BUTTON, ...ACTION, width: 210, centerX: 130, bottom: 0, label: '升级' },
        },
      ],
    },
    {
      type: 'Button',
      props: { var: 'cancelBtn', ...BLUE_BUTTON, ...ACTION, width: 210, centerX: -130, bottom: 24, label: '取消' },
    },
  ]),
);
