/*
 * Lays out the window of daily tasks: a bar of activity points with three chests along it, a
 * button at the top right and the list of tasks below. The bar and the box of the chests share
 * their width and left edge, so a number of points falls on the same spot in both. Each chest
 * comes with its own wobble animation.
 */
import { defineLayout, keys } from '../../../engine';
import { INK, LIGHT, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { taskList, taskWindow } from './taskWindow';

/** How wide the bar of activity points is, which 100 of them fill. */
const WIDTH = 543;
/**
 * Side of the square chest picture; half of it, 38, is the point that the picture turns about.
 */
const CHEST = 76;
/**
 * Both video buttons take this same place, so just one of them may be visible at a time.
 */
const VIDEO = { ...ORANGE_BUTTON, width: 176, height: 62, right: 38, top: 82 } as const;

/**
 * The `const` type parameter keeps the name as a literal type instead of widening it to `string`.
 */
const videoButton = <const Name extends string>(name: Name, text: string) =>
  ({
    type: 'Button',
    props: { var: name, ...VIDEO },
    child: [
      {
        type: 'Image',
        props: { skin: 'subpkg/GameUI/mode_icon_01.png', width: 32, height: 32, left: 16, centerY: -3 },
      },
      {
        type: 'Label',
        props: { text, fontSize: 22, ...ON_FACE, left: 46, right: 10, align: 'center' },
      },
    ],
  }) as const;

/**
 * No `x` is set here, so it has to be given when the window is filled. As `anchorX` is 0.5, that
 * `x` is the middle of the chest: 40 points of 100 belong at 0.4 * 543, about 217. The box is
 * taller than its picture to leave the points a line below the bar.
 */
const chest = <const Box extends string, const Icon extends string, const Points extends string>(
  box: Box,
  icon: Icon,
  points: Points,
) =>
  ({
    type: 'Box',
    props: { var: box, width: CHEST, height: 108, anchorX: 0.5, top: 0, mouseEnabled: true },
    child: [
      {
        type: 'Image',
        props: { var: icon, width: CHEST, height: CHEST, x: CHEST / 2, y: CHEST / 2, anchorX: 0.5, anchorY: 0.5 },
      },
      {
        type: 'Label',
        props: { var: points, fontSize: 20, ...INK, centerX: 0, bottom: 0 },
      },
    ],
  }) as const;

/** A quick wobble, then a rest. */
const wobble = <const Name extends string>(name: Name, target: string) =>
  ({ name, nodes: [{ target, keyframes: { rotation: keys([0, 5], [5, 0], [10, -5], [15, 0], [30, 0]) } }] }) as const;

/**
 * The animations count from 1 but the chests from 0, so `boxAni1` turns `icon0`. They turn the
 * picture and not the box, which keeps the points below it still.
 */
export const EverydayTaskUI = defineLayout('EverydayTaskUI', {
  ...taskWindow('每日', [
    {
      type: 'ProgressBar',
      props: {
        var: 'aCProgress',
        skin: 'subpkg/GameUI/ui_renwu_jindu.png',
        sizeGrid: '0,13,0,13',
        width: WIDTH,
        height: 26,
        left: 80,
        top: 112,
      },
    },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/ui_renwu_1.png', left: 34, top: 82 },
      child: [
        {
          type: 'Label',
          props: { var: 'lab_curActivityChest', fontSize: 28, ...LIGHT, centerX: 0, centerY: 0 },
        },
      ],
    },
    {
      type: 'Box',
      props: { var: 'acBox', width: WIDTH, height: 108, left: 80, top: 56 },
      child: [
        chest('item0', 'icon0', 'points0'),
        chest('item1', 'icon1', 'points1'),
        chest('item2', 'icon2', 'points2'),
      ],
    },
    videoButton('addBtn', '加30进度'),
    videoButton('btn_EDTaskRefresh', '刷新'),
    taskList({ top: 186, height: 430 }, []),
  ]),
  animations: [wobble('boxAni1', 'icon0'), wobble('boxAni2', 'icon1'), wobble('boxAni3', 'icon2')],
});
