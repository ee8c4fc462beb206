import { keys } from '../../engine';

const SIZE = { width: 870, height: 600 } as const;
const MIDDLE = { anchorX: 0.5, anchorY: 0.5, scaleX: 0, scaleY: 0 } as const;

/** The way home: from the station past the comets to the last orbit. */
const STOPS = [
  { x: 130, y: 300, icon: 101, size: 130, frame: 0 },
  { x: 400, y: 150, icon: 102, size: 110, frame: 30 },
  { x: 725, y: 130, icon: 105, size: 150, frame: 62 },
];
/** Five from each stop to the next. */
const ARROWS = Array.from({ length: 10 }, (_, index) => {
  const leg = index < 5 ? 0 : 1;
  const [from, to] = [STOPS[leg], STOPS[leg + 1]];
  const step = index % 5;
  const share = 0.26 + 0.12 * step;
  return {
    x: from.x + share * (to.x - from.x),
    y: from.y + share * (to.y - from.y),
    rotation: (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI,
    frame: from.frame + 8 + 4 * step,
  };
});
const FIRST_ARROW = 11;
const DREAM = 31;
const breath = (low: number, high: number) => keys([0, low, 'quadInOut'], [40, high, 'quadInOut'], [80, low]);

const popUp = (target: number, frame: number) => {
  const scale = keys([0, 0], [frame, 0], [frame + 8, 1.15], [frame + 12, 1]);
  return { target, keyframes: { scaleX: scale, scaleY: scale } };
};

/** A tablet with a star map; it waits half out of sight. */
export const starTablet = {
  type: 'Box',
  props: {
    var: 'ipadBox',
    ...SIZE,
    anchorX: 0.5,
    anchorY: 0.5,
    centerX: 580,
    centerY: 0,
    visible: false,
    mouseEnabled: false,
  },
  child: [
    { type: 'Box', props: { left: 20, right: 20, top: 20, bottom: 20, bgColor: '#0b1026' } },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_ipad_2.png', width: 853, height: 600, left: 8, alpha: 0.45 } },
    // A far world shines through the dark.
    {
      type: 'Image',
      compId: DREAM,
      props: { skin: 'subpkg/icon/105.png', width: 240, height: 240, x: 270, y: 300, anchorX: 0.5, anchorY: 0.5 },
    },
    {
      type: 'Panel',
      props: { var: 'mapPanel', width: 1, height: 600, left: 8 },
      child: [
        { type: 'Image', props: { skin: 'subpkg/GameUI/ui_ipad_2.png', width: 853, height: 600 } },
        ...STOPS.map(({ x, y, icon, size }, index) => ({
          type: 'Image' as const,
          compId: 1 + index,
          props: { skin: `subpkg/icon/${icon}.png`, x, y, width: size, height: size, ...MIDDLE },
        })),
        ...ARROWS.map(({ x, y, rotation }, index) => ({
          type: 'Image' as const,
          compId: FIRST_ARROW + index,
          props: { skin: `subpkg/GameUI/ui_jiantou_${index + 1}.png`, x, y, rotation, ...MIDDLE },
        })),
      ],
    },
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_ipad_1.png', ...SIZE } },
  ],
} as const;

export const tabletTimelines = [
  {
    name: 'waiting',
    nodes: [
      {
        target: DREAM,
        keyframes: { alpha: breath(0.25, 0.85), scaleX: breath(0.94, 1), scaleY: breath(0.94, 1) },
      },
    ],
    action: 2,
  },
  {
    // It comes to the middle and lights up.
    name: 'showIpad',
    nodes: [
      { target: 'ipadBox', keyframes: { centerX: keys([0, 580], [18, 0]) } },
      { target: 'mapPanel', keyframes: { width: keys([0, 1], [18, 1], [34, 853]) } },
    ],
  },
  {
    // The way is drawn.
    name: 'ipadAni',
    nodes: [
      ...STOPS.map(({ frame }, index) => popUp(1 + index, frame)),
      ...ARROWS.map(({ frame }, index) => popUp(FIRST_ARROW + index, frame)),
    ],
  },
] as const;
