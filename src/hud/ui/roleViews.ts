import { itemCell } from '../../windows/ui/itemCell';
import { BLUE_BUTTON, LIGHT, ON_BUTTON, WHOLE } from '../../windows/ui/marks';

const BUTTON = { ...BLUE_BUTTON, width: 150, height: 54, centerX: 0, bottom: 14, ...ON_BUTTON, labelSize: 24 } as const;

/** Name and level. */
const head = <const Name extends string, const Level extends string>(name: Name, level: Level) =>
  [
    { type: 'Label', props: { var: name, fontSize: 28, ...LIGHT, centerX: 0, top: 12 } },
    { type: 'Label', props: { var: level, fontSize: 20, ...LIGHT, left: 24, top: 56 } },
  ] as const;

/** The player's figure, and around it what it wears. */
export const roleView = {
  type: 'Box',
  props: { var: 'roleBox', ...WHOLE },
  child: [
    { type: 'Image', props: { var: 'yingzi', skin: 'subpkg/GameUI/shadow.png', centerX: 0, centerY: 148 } },
    { type: 'SceneView', props: { var: 'rotateBox', width: 250, centerX: 0, top: 88, bottom: 60, mouseEnabled: true } },
    ...head('nameLabel1', 'levelLabel1'),
    { type: 'Button', props: { var: 'setName2Btn', skin: 'subpkg/GameUI/pencil.png', centerX: 0, top: 9 } },
    {
      type: 'ProgressBar',
      props: {
        var: 'levelPro',
        skin: 'subpkg/GameUI/progress.png',
        sizeGrid: '0,13,0,13',
        left: 116,
        right: 24,
        height: 24,
        top: 56,
      },
      child: [
        {
          type: 'Label',
          props: {
            var: 'levelJdLabel',
            fontSize: 20,
            ...LIGHT,
            stroke: 2,
            strokeColor: '#10183a',
            centerX: 0,
            centerY: 0,
          },
        },
      ],
    },
    {
      type: 'List',
      props: {
        var: 'roleList',
        repeatX: 2,
        repeatY: 3,
        spaceX: 234,
        spaceY: 14,
        centerX: 0,
        centerY: 20,
        mouseThrough: true,
      },
      child: [itemCell(92, [])],
    },
    { type: 'Button', props: { var: 'attributeBtn', ...BUTTON, label: '属性' } },
  ],
} as const;

/** What the player can bear and do. */
export const attributeView = {
  type: 'Box',
  props: { var: 'attributeBox', ...WHOLE, visible: false },
  child: [
    ...head('nameLabel2', 'levelLabel2'),
    {
      type: 'List',
      props: { var: 'attributeList', repeatX: 2, repeatY: 5, centerX: 0, top: 100 },
      child: [
        {
          type: 'Box',
          props: { name: 'render', width: 214, height: 56 },
          child: [
            { type: 'Box', props: { name: 'stripeImg', ...WHOLE, bgColor: '#8fb4ff', alpha: 0.16 } },
            { type: 'Label', props: { name: 'valueLabel', fontSize: 22, ...LIGHT, left: 16, centerY: 0 } },
          ],
        },
      ],
    },
    { type: 'Button', props: { var: 'roleBtn', ...BUTTON, label: '角色' } },
  ],
} as const;
