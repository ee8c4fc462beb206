/*
 * Lays out the popup of a single task: its name and count on a ribbon, the description, the
 * rewards and the buttons to go there or to claim. Its animation `ani1` marks the task as done by
 * drawing a line through the name and then bringing down a stamp.
 */
import { defineLayout, keys } from '../../../engine';
import { closeButton } from '../../../windows/ui/closeButton';
import { BLUE_BUTTON, DARK, INK, ON_BUTTON, ON_FACE, ORANGE_BUTTON } from '../../../windows/ui/marks';
import { popup } from '../../../windows/ui/popup';
import { thingsList } from '../../../windows/ui/thingsList';

/**
 * Spread before any `width` of a button's own, so `adBtn` can widen itself to 250 and keep the
 * rest.
 */
const BUTTON = { width: 220, height: 72, bottom: 34 } as const;

/** The name leaves room for the count beside it. */
const NAME = -36;
/** It crosses the name out. */
const LINE = 210;

/**
 * `goBtn` spans 316 to 536 and so overlaps `bingoBtn`, 186 to 406, and `adBtn`, 426 to 676; show
 * it alone or those two together. The line is a picture of full length inside a panel of width 0,
 * and `ani1` uncovers it by widening the panel to 210 over 20 frames. The panel's `x` is 250 - 36
 * - 105 = 109, which puts the middle of the line at 214, shifted by `NAME` just like the label.
 * The stamp waits at scale 0, jumps to 3 while its alpha is still 0, then shrinks to 0.8 as it
 * fades in.
 */
export const TaskUI = defineLayout('TaskUI', {
  ...popup({ width: 775, height: 476, centerY: -66 }, [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_xsyd_r.png', width: 252, height: 350, left: -110, bottom: 12 } },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/ui_get_4.png', left: 176, top: 34 },
      child: [
        { type: 'Label', props: { var: 'nameLabel', fontSize: 36, ...INK, centerX: NAME, centerY: -1 } },
        {
          type: 'Label',
          props: { var: 'completeLabel', fontSize: 30, bold: true, color: '#e07810', right: 52, centerY: 0 },
        },
        {
          type: 'Panel',
          props: { var: 'linePanel', width: 0, height: 16, x: 250 + NAME - LINE / 2, centerY: 0 },
          child: [{ type: 'Image', props: { skin: 'subpkg/GameUI/ui_get_2.png', width: LINE, height: 16 } }],
        },
      ],
    },
    {
      type: 'Label',
      props: {
        var: 'resLabel',
        fontSize: 26,
        color: DARK,
        width: 470,
        height: 74,
        leading: 6,
        wordWrap: true,
        valign: 'middle',
        left: 196,
        top: 122,
      },
    },
    { type: 'Image', props: { var: 'divider', skin: 'subpkg/GameUI/ui_get_3.png', left: 201, top: 210 } },
    thingsList('itemList', 88, { spaceX: 20, elasticEnabled: true, left: 196, top: 240 }),
    { type: 'Button', props: { var: 'goBtn', ...ORANGE_BUTTON, label: '前往', ...ON_BUTTON, ...BUTTON, left: 316 } },
    { type: 'Button', props: { var: 'bingoBtn', ...BLUE_BUTTON, label: '领取', ...ON_BUTTON, ...BUTTON, left: 186 } },
    {
      type: 'Button',
      props: { var: 'adBtn', ...ORANGE_BUTTON, ...BUTTON, width: 250, left: 426 },
      child: [
        { type: 'Image', props: { var: 'adImg', width: 42, height: 42, left: 22, centerY: -3 } },
        { type: 'Label', props: { text: '2-10倍领取', fontSize: 28, ...ON_FACE, left: 74 } },
      ],
    },
    {
      type: 'Image',
      props: {
        var: 'stamp',
        skin: 'subpkg/GameUI/ui_get_1.png',
        anchorX: 0.5,
        anchorY: 0.5,
        x: 600,
        y: 268,
        scaleX: 0,
        scaleY: 0,
      },
    },
    closeButton('backBtn'),
  ]),
  animations: [
    {
      name: 'ani1',
      nodes: [
        { target: 'linePanel', keyframes: { width: keys([0, 0, 'quadInOut'], [20, LINE]) } },
        {
          target: 'stamp',
          keyframes: {
            scaleX: keys([0, 0], [20, 0], [21, 3, 'quadIn'], [31, 0.8]),
            scaleY: keys([0, 0], [20, 0], [21, 3, 'quadIn'], [31, 0.8]),
            alpha: keys([0, 0], [21, 0], [31, 1]),
          },
        },
      ],
    },
  ],
});
