import { jumps, keys } from '../../engine';
import { CHOSEN, EMPTY_CELL, LIGHT } from '../../windows/ui/marks';

const CELL = { ...EMPTY_CELL, width: 74, height: 74, x: 23 } as const;
const [UPPER, LOWER] = [32, 124];
const ICON = { skin: 'subpkg/icon/2.png', width: 65, height: 65, centerX: 0, centerY: 0 } as const;
/** The finger's tip on the upper and on the lower cell. */
const [FIRST, SECOND] = [UPPER + 50, LOWER + 50];
const MIDDLE = 37;

/** A hand shows how things are moved. */
export const moveHint = {
  type: 'Box',
  props: { var: 'moveHint', width: 120, height: 210, centerX: 597, centerY: -63, mouseEnabled: false },
  child: [
    {
      type: 'Image',
      props: { ...CELL, y: UPPER },
      child: [
        { type: 'Image', compId: 1, props: ICON },
        { type: 'Image', compId: 2, props: { ...CHOSEN, visible: false } },
      ],
    },
    {
      type: 'Image',
      props: { ...CELL, y: LOWER },
      child: [{ type: 'Image', compId: 3, props: { ...ICON, visible: false } }],
    },
    {
      type: 'Label',
      props: { text: '点击移动道具', fontSize: 20, ...LIGHT, centerX: 0 },
    },
    {
      type: 'Image',
      compId: 4,
      props: {
        skin: 'subpkg/GameUI/321.png',
        width: 60,
        height: 60,
        anchorX: 0.5,
        anchorY: 0.5,
        x: 60,
        y: UPPER + MIDDLE,
        alpha: 0,
      },
    },
    {
      type: 'Image',
      compId: 5,
      props: { skin: 'subpkg/GameUI/shou.png', width: 64, height: 64, anchorX: 0.4, anchorY: 0.1, x: 66, y: FIRST },
    },
  ],
} as const;

export const moveHintTimeline = {
  name: 'ani1',
  action: 2,
  nodes: [
    { target: 1, keyframes: { visible: jumps([0, true], [160, false], [250, false]) } },
    { target: 2, keyframes: { visible: jumps([0, false], [40, true], [160, false]) } },
    { target: 3, keyframes: { visible: jumps([0, false], [165, true]) } },
    {
      target: 4,
      keyframes: {
        y: jumps([0, UPPER + MIDDLE], [120, LOWER + MIDDLE]),
        scaleX: keys([0, 1], [40, 1], [80, 2], [81, 1], [160, 1], [200, 2]),
        scaleY: keys([0, 1], [40, 1], [80, 2], [81, 1], [160, 1], [200, 2]),
        alpha: keys([0, 0], [39, 0], [40, 1], [80, 0], [159, 0], [160, 1], [200, 0]),
      },
    },
    {
      target: 5,
      keyframes: {
        visible: jumps([0, true], [80, false], [120, true]),
        y: keys([0, FIRST + 16], [40, FIRST], [80, FIRST], [120, SECOND + 16], [160, SECOND], [250, SECOND]),
      },
    },
  ],
} as const;
