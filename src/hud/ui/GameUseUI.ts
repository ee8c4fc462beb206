/*
 * Lays out the panel for one item: its picture and three short lines at the top, the shared texts
 * below and the buttons along the lower edge. The picture and the three lines carry no content
 * here; they are reached by their var names.
 */
import { defineLayout } from '../../engine';
import { closeButton } from '../../windows/ui/closeButton';
import { itemTexts } from '../../windows/ui/itemTexts';
import { ON_BUTTON, ORANGE_BUTTON, WHITE_BUTTON, WHOLE } from '../../windows/ui/marks';

/**
 * Starts the three lines to the right of the picture's frame, which stands at 20.
 */
const HEAD = { bold: true, left: 130 } as const;
/**
 * Spread after the button's style, so this size wins over one set there. The horizontal place is
 * left out, and getBtn adds its own.
 */
const ACTION = { width: 130, height: 50, bottom: 20, ...ON_BUTTON, labelSize: 24 } as const;

/** What a cell holds, and what can be done with it. It is placed by the middle of its right edge. */
export const GameUseUI = defineLayout('GameUseUI', {
  type: 'View',
  props: { width: 500, height: 520, anchorX: 1, anchorY: 0.5, mouseEnabled: true },
  child: [
    { type: 'Image', props: { skin: 'subpkg/GameUI/ui_kuang_1.png', sizeGrid: '40,40,40,40', ...WHOLE } },
    {
      type: 'Image',
      props: { skin: 'subpkg/GameUI/backpack_ui_9.png', left: 20, top: 18 },
      child: [{ type: 'Image', props: { var: 'itemImg', width: 70, height: 70, centerX: 0, centerY: 0 } }],
    },
    { type: 'Label', props: { var: 'itemName', fontSize: 25, color: '#ffffff', ...HEAD, top: 20 } },
    { type: 'Label', props: { var: 'itemEffect', fontSize: 22, color: '#ffe45c', ...HEAD, top: 60 } },
    { type: 'Label', props: { var: 'itemTime', fontSize: 20, color: '#ffe45c', ...HEAD, top: 90 } },
    closeButton('backBtn'),
    itemTexts,
    {
      type: 'Button',
      props: { var: 'discardBtn', ...WHITE_BUTTON, ...ACTION, label: '丢弃' },
    },
    { type: 'Button', props: { var: 'useBtn', ...ORANGE_BUTTON, ...ACTION, label: '使用' } },
    { type: 'Button', props: { var: 'getBtn', ...ORANGE_BUTTON, ...ACTION, label: '获取', centerX: 0 } },
  ],
});
