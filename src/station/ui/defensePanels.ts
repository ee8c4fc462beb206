import { BLUE_BUTTON, DARK_PANEL, LIGHT, ORANGE_BUTTON } from '../../windows/ui/marks';
import { PRICE_LIST, priceCell } from '../../windows/ui/priceCell';
import { ACTION, GAIN, levelArrow, portrait } from './levelUps';

const PANEL = { ...DARK_PANEL, left: 28, top: 102, bottom: 28 } as const;
const BUTTON = { ...ACTION, width: 220, bottom: 20 } as const;

/** A list's cell for a value of the building. */
const natureCell = <const Look extends object>(width: number, look: Look) =>
  ({
    type: 'Box',
    props: { name: 'render', width, height: 40 },
    child: [
      { type: 'Label', props: { name: 'keyLabel', fontSize: 26, color: '#c9d6f2', left: 0, centerY: 0 } },
      { type: 'Label', props: { name: 'valueLabel', fontSize: 28, ...look, right: 0, centerY: 0 } },
    ],
  }) as const;

/**
 * What a building that defends the station can do, and, in its place when asked for, what its next level takes and
 * brings. The two end so far from the right edge of their window; `DefenseCard` fills them.
 */
export const defensePanels = <const Right extends number>(right: Right) =>
  [
    {
      type: 'Image',
      props: { var: 'natureBox', ...PANEL, right },
      child: [
        portrait('itemImg', { left: 30, top: 28 }),
        { type: 'Label', props: { var: 'nameLabel', fontSize: 34, ...LIGHT, left: 172, top: 38 } },
        { type: 'Label', props: { var: 'levelLabel', fontSize: 26, ...GAIN, left: 172, top: 92 } },
        {
          type: 'List',
          props: { var: 'natureList', repeatX: 2, repeatY: 1, spaceX: 64, left: 30, top: 172, width: 704, height: 40 },
          child: [natureCell(320, LIGHT)],
        },
        {
          type: 'Label',
          props: {
            var: 'resLabel',
            fontSize: 24,
            color: '#c9d6f2',
            wordWrap: true,
            leading: 8,
            left: 30,
            width: 704,
            top: 236,
            height: 120,
          },
        },
        { type: 'Button', props: { var: 'bingoBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 0, label: '升级' } },
      ],
    },
    {
      type: 'Image',
      props: { var: 'upgradeBox', ...PANEL, right, visible: false },
      child: [
        {
          type: 'List',
          props: { var: 'nature1List', repeatX: 1, repeatY: 3, spaceY: 8, left: 44, top: 32, width: 270, height: 136 },
          child: [natureCell(270, LIGHT)],
        },
        { type: levelArrow.type, props: { ...levelArrow.props, top: 72 } },
        {
          type: 'List',
          props: { var: 'nature2List', repeatX: 1, repeatY: 3, spaceY: 8, right: 44, top: 32, width: 270, height: 136 },
          child: [natureCell(270, GAIN)],
        },
        { type: 'List', props: { var: 'itemList', ...PRICE_LIST, centerX: 0, top: 206 }, child: [priceCell] },
        { type: 'Button', props: { var: 'backBtn', ...BLUE_BUTTON, ...BUTTON, centerX: -130, label: '取消' } },
        { type: 'Button', props: { var: 'upgradeBtn', ...ORANGE_BUTTON, ...BUTTON, centerX: 130, label: '升级' } },
      ],
    },
  ] as const;
