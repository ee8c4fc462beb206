import { type Control, stage } from '../engine';
import { GetSDK } from '../platform/GetSDK';
import { childrenOf } from './childrenOf';

/** How far a window reaches from the middle of the stage, with what hangs out of it, as headlines do. */
function reach(window: Control, middle: number) {
  const half = window.height / 2;
  const [above, below] = (['top', 'bottom'] as const).map((side) =>
    Math.max(0, ...childrenOf(window).map((child) => -(child[side] ?? 0))),
  );
  return { top: middle - (half + above) * window.scaleY, bottom: middle + (half + below) * window.scaleY };
}

/** Where a screen has ads below, what it shows in its middle stands above their place, and is smaller if it has to be. */
export function standAboveAds(screen: Control) {
  const { adHeight } = GetSDK();
  if (adHeight === 0) return;
  const room = stage.height - adHeight / stage.scale;
  const windows = childrenOf(screen).flatMap((window) =>
    window.centerY === null ? [] : [{ window, middle: window.centerY, ...reach(window, window.centerY) }],
  );
  const top = Math.min(...windows.map((one) => one.top));
  const bottom = Math.max(...windows.map((one) => one.bottom));
  const edge = room - stage.height / 2;
  if (bottom <= edge) return;
  const size = Math.min(1, room / (bottom - top));
  for (const { window, middle } of windows) {
    window.centerY = edge - (bottom - middle) * size;
    window.scaleX *= size;
    window.scaleY *= size;
  }
}
