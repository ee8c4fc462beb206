/*
 * Stacks pictures of one size into a round sign, where later children cover earlier ones:
 * background, progress, finished state, icon, and the repair layer above the icon. The last two
 * states and the progress start hidden, to be switched on by the code that uses the sign.
 */
import { defineLayout } from '../../engine';

/**
 * Tied to the bottom left, so the picture stays still when the panel around it changes height.
 */
const FILL = { width: 128, height: 128, left: 0, bottom: 0 };
/**
 * A panel clips its content: at a height of 98 the lower 98 of the picture's 128 show and the top
 * 30 are cut off. A change of height therefore fills or empties the sign from below.
 */
const PANEL = { width: 128, height: 98, left: 0, bottom: 0, visible: false };

/** The round sign that floats over a building; its place is the sign's middle. */
export const BuildingIconUI = defineLayout('BuildingIconUI', {
  type: 'View',
  props: { width: 128, height: 128, anchorX: 0.5, anchorY: 0.5, mouseThrough: true },
  child: [
    {
      type: 'Image',
      props: { var: 'imgBG', skin: 'subpkg/GameUI/battle_bt_com.png', width: 128, height: 128, centerX: 0, centerY: 0 },
    },
    {
      type: 'Panel',
      props: { var: 'PanelProgress', ...PANEL },
      child: [{ type: 'Image', props: { skin: 'subpkg/GameUI/battle_bt_com_2.png', ...FILL } }],
    },
    {
      type: 'Image',
      props: {
        var: 'imgCompelete',
        skin: 'subpkg/GameUI/battle_bt_com_1.png',
        width: 128,
        height: 128,
        centerX: 0,
        centerY: 0,
        visible: false,
      },
    },
    {
      type: 'Image',
      props: { var: 'imgIcon', centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5, scaleX: 0.7, scaleY: 0.7 },
    },
    {
      type: 'Panel',
      props: { var: 'repairPanel', ...PANEL },
      child: [{ type: 'Image', props: { skin: 'subpkg/GameUI/battle_bt_com_3.png', ...FILL } }],
    },
  ],
});
