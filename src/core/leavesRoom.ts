import { type Control, stage } from '../engine';
import type { AdPlace } from '../platform/base/HostPlatform';
import { childrenOf } from './childrenOf';

/** What reaches from end to end, as far as notches let it, is a background, and only what stands on it counts. */
const BACKGROUND = 0.85;

/** Whether a screen has nothing at a place of the window, nor will have when all of it shows. */
export function leavesRoom(screen: Control, place: AdPlace): boolean {
  const { x: left, y: top } = stage.toScreen(screen.toStagePoint({ x: 0, y: 0 }));
  const { x: right, y: bottom } = stage.toScreen(screen.toStagePoint({ x: screen.width, y: screen.height }));
  const isOver =
    left < place.left + place.width && right > place.left && top < place.top + place.height && bottom > place.top;
  const isBackground = right - left > BACKGROUND * stage.width * stage.scale;
  return (isBackground || !isOver) && childrenOf(screen).every((child) => leavesRoom(child, place));
}
