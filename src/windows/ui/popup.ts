import { WHOLE } from './marks';

/** The orange words on top of a window. */
export const HEADLINE = { bold: true, color: '#ff8a1c', stroke: 5, strokeColor: '#ffffff', centerX: 0 } as const;

/** Typed as any number, since a window may stand beside the middle to make room for its tabs. */
const MIDDLE: number = 0;

/** A screen that dims all behind it. */
export const dimmed = <const Child extends readonly object[]>(child: Child) =>
  ({
    type: 'View',
    props: { width: 1334, height: 750, ...WHOLE, mouseEnabled: true },
    child: [{ type: 'Image', props: { skin: 'subpkg/GameUI/bj2.png', sizeGrid: '20,20,20,20', ...WHOLE } }, ...child],
  }) as const;

/** Dims the screen and stands a window, `panel`, in its middle. */
export const overDimmed = <const Frame extends object, const Child extends readonly object[]>(
  frame: Frame,
  child: Child,
) => dimmed([{ type: 'Image', props: { var: 'panel', centerX: MIDDLE, anchorX: 0.5, anchorY: 0.5, ...frame }, child }]);

/** A window with the usual frame, over a dimmed screen. */
export const popup = <const Place extends object, const Child extends readonly object[]>(place: Place, child: Child) =>
  overDimmed({ skin: 'subpkg/GameUI/backpack_ui_17.png', sizeGrid: '60,60,60,60', ...place }, child);
