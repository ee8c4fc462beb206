/*
 * Describes the window and the two animations that its view plays in turn. A node's numeric target
 * is a `compId` and a text one a `var`, so renaming either means changing both places. In `ani2`
 * two glowing strips cross in opposite directions until 35, a band fades in from 20 to 60, and the
 * text box stays hidden until 60 and is opaque at 130. In `ani1` the rays and the yellow picture
 * grow while moving to the box's upper right corner. What moves there starts at scale 0, so it is
 * not seen during `ani2`.
 */
import { defineLayout, jumps, keys } from '../../../engine';
import { BLUE_BUTTON, CHOSEN, DARK, DARK_PANEL, INK, ON_BUTTON } from '../../../windows/ui/marks';
import { dimmed } from '../../../windows/ui/popup';

/**
 * Puts x and y at a picture's middle, so it also grows from there. A strip 800 wide with x at -400
 * reaches from -800 to 0, just outside the left edge; at 2300 it covers 1900 to 2700, beyond a
 * width of 1334. The rays start at 667, 375, the middle of their box of 1334 by 750.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 } as const;
/**
 * Gives both axes the same keys, each a time and a value, so a picture keeps its proportions. With
 * [0, 0], [20, 1.2], [30, 1] it grows a fifth too large by 20 and settles at full size at 30.
 */
const both = (...list: Parameters<typeof keys>) => ({ scaleX: keys(...list), scaleY: keys(...list) });

/** A page comes to light. */
export const CollectStoriesUI = defineLayout('CollectStoriesUI', {
  ...dimmed([
    {
      type: 'Box',
      compId: 1,
      props: { left: 0, right: 0, height: 430, centerY: 0, bgColor: '#7fa8ff', alpha: 0 },
    },
    {
      type: 'Image',
      compId: 2,
      props: { skin: 'subpkg/GameUI/hud_build_glow.png', width: 800, height: 44, y: 160, ...MIDDLE, blendAdd: true },
    },
    {
      type: 'Image',
      compId: 3,
      props: { skin: 'subpkg/GameUI/hud_build_glow.png', width: 800, height: 44, y: 590, ...MIDDLE, blendAdd: true },
    },
    {
      type: 'Box',
      props: { width: 1334, height: 750, centerX: 0, centerY: 0 },
      child: [
        {
          type: 'Image',
          compId: 4,
          props: { skin: 'subpkg/GameUI/rays.png', x: 667, y: 375, ...MIDDLE, scaleX: 0, scaleY: 0 },
        },
        {
          type: 'Image',
          props: {
            var: 'txtBox',
            skin: 'subpkg/GameUI/backpack_ui_17.png',
            sizeGrid: '60,60,60,60',
            width: 960,
            height: 620,
            centerX: 0,
            centerY: 0,
            alpha: 0,
          },
          child: [
            {
              type: 'Image',
              props: { ...DARK_PANEL, width: 120, height: 120, right: -24, top: -24 },
              child: [
                { type: 'Image', props: { var: 'itemImg', width: 90, height: 90, centerX: 0, centerY: 0 } },
                { type: 'Image', props: CHOSEN },
              ],
            },
            {
              type: 'Label',
              props: { var: 'nameLabel', fontSize: 38, ...INK, left: 52, top: 46 },
            },
            {
              type: 'Panel',
              props: {
                var: 'desPanel',
                left: 52,
                right: 52,
                top: 118,
                height: 386,
                scrollable: true,
                mouseEnabled: true,
              },
              child: [
                {
                  type: 'Label',
                  props: { var: 'desLabel', fontSize: 24, color: DARK, wordWrap: true, leading: 10, width: 852 },
                },
              ],
            },
            {
              type: 'Button',
              props: {
                var: 'bingoBtn',
                ...BLUE_BUTTON,
                width: 230,
                height: 80,
                label: '确认',
                ...ON_BUTTON,
                labelSize: 32,
                centerX: 0,
                bottom: 22,
              },
            },
          ],
        },
        {
          type: 'Image',
          compId: 5,
          props: { skin: 'subpkg/GameUI/yellow_par.png', x: 1180, y: 160, ...MIDDLE, scaleX: 0, scaleY: 0 },
        },
      ],
    },
  ]),
  animations: [
    {
      name: 'ani2',
      nodes: [
        { target: 1, keyframes: { alpha: keys([20, 0], [60, 0.35], [130, 0.35]) } },
        { target: 2, keyframes: { x: keys([0, -400], [35, 2300]) } },
        { target: 3, keyframes: { x: keys([0, 2300], [35, -400]) } },
        { target: 'txtBox', keyframes: { visible: jumps([0, false], [60, true]), alpha: keys([60, 0], [130, 1]) } },
      ],
    },
    {
      name: 'ani1',
      nodes: [
        {
          target: 4,
          keyframes: { ...both([0, 0], [30, 1]), x: keys([0, 667], [30, 1111]), y: keys([0, 375], [30, 101]) },
        },
        {
          target: 5,
          keyframes: {
            ...both([0, 0], [20, 1.2], [30, 1]),
            x: keys([0, 1180], [30, 1062]),
            y: keys([0, 160], [30, 52]),
          },
        },
      ],
    },
  ],
});
