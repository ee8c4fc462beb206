import { jumps, keys } from '../../../engine';

type Wiggle = [frame: number, angle: number][];

const blink = <const Name extends string>(name: Name, target: string, halfTime: number) =>
  ({
    name,
    nodes: [{ target, keyframes: { alpha: keys([0, 1], [halfTime, 0], [halfTime * 2, 1]) } }],
  }) as const;

/** A quick shake around an angle, then a rest. */
const shake = <const Name extends string>(name: Name, target: string | number, around = 0) => {
  const wiggle: Wiggle = [
    [0, 0],
    [6, 20],
    [12, 0],
    [18, -20],
    [24, 0],
    [27, 20],
    [30, 0],
    [33, -20],
    [36, 0],
    [220, 0],
  ];
  const rotation = keys(...wiggle.map(([frame, angle]): [number, number] => [frame, around + angle]));
  return { name, nodes: [{ target, keyframes: { rotation } }] } as const;
};

/** From the middle of the screen to its place below the meters. */
const flyIn = <const Name extends string>(name: Name, target: string, x: number) =>
  ({
    name,
    nodes: [
      {
        target,
        keyframes: {
          left: jumps([0, null]),
          top: jumps([0, null], [30, 110]),
          x: keys([0, 665], [30, x]),
          y: keys([0, 295], [30, 155]),
        },
      },
    ],
  }) as const;

const FOLDED = -80;
const REST = { emailBtn: 80, settingBtn: 0, friendBtn: 160, locationBtn: 240, rankBtn: 320 };

/** The buttons of the settings row, each with its place, come or go. */
export const slide = <const Name extends string>(name: Name, places: Record<string, number>, out: boolean) =>
  ({
    name,
    nodes: Object.entries(places).map(([target, rest]) => ({
      target,
      keyframes: out
        ? { right: keys([0, rest], [30, FOLDED]), alpha: keys([0, 1], [30, 0]) }
        : { right: keys([0, FOLDED], [30, rest]), alpha: keys([0, 0], [30, 1]) },
    })),
  }) as const;

const both = (...list: Parameters<typeof keys>) => ({ scaleX: keys(...list), scaleY: keys(...list) });

/** The horn beside the chat shakes. */
export const hornAni = {
  name: 'hornAni',
  nodes: [
    {
      target: 'chatHorn',
      keyframes: {
        rotation: keys([0, 0], [2, 20], [4, 0], [6, -20], [8, 0], [10, 20], [12, 0], [14, -20], [16, 0], [120, 0]),
      },
    },
  ],
} as const;

export const timelines = [
  blink('ani1', 'warning', 10),
  blink('ani2', 'remind', 10),
  blink('ani3', 'rare', 10),
  blink('redAni', 'redBox', 20),
  {
    name: 'expAni',
    frameRate: 24,
    nodes: [
      { target: 'expBox', keyframes: { visible: jumps([0, true], [16, false]) } },
      {
        target: 401,
        keyframes: {
          skin: jumps(...Array.from({ length: 16 }, (_, i): [number, string] => [i, `subpkg/exp/tw_${i + 1}.png`])),
        },
      },
    ],
  },
  { name: 'rotateAni', nodes: [{ target: 'turnBtn', keyframes: { rotation: keys([0, 0], [80, 360]) } }] },
  shake('shakeAni1', 'chestImg'),
  shake('shakeAni2', 'jetImg', 45),
  shake('shakeAni3', 104),
  shake('activityAni', 103),
  {
    name: 'onlineAni',
    nodes: [
      {
        target: 102,
        keyframes: {
          rotation: keys([0, 20], [6, 0], [12, -20], [18, 0], [24, 20], [27, 0], [30, -20], [33, 0], [220, 0]),
        },
      },
    ],
  },
  hornAni,
  flyIn('oveAni2', 'foreverSwordBox', 395),
  flyIn('oveAni1', 'foreverJetBox', 505),
  slide('hideSetting', REST, true),
  slide('showSetting', REST, false),
  { name: 'leftAni', nodes: [{ target: 301, keyframes: { left: keys([0, 40], [30, 20], [60, 40]) } }] },
  { name: 'rightAni', nodes: [{ target: 302, keyframes: { right: keys([0, 10], [30, -10], [60, 10]) } }] },
  {
    name: 'locationMouse',
    frameRate: 30,
    nodes: [
      { target: 201, keyframes: both([0, 0.8], [20, 0.6], [40, 0.8]) },
      {
        target: 202,
        keyframes: {
          visible: jumps([0, false], [20, true]),
          ...both([0, 1], [20, 0.8], [60, 1.2]),
          alpha: keys([0, 1], [20, 1], [60, 0]),
        },
      },
    ],
  },
] as const;
