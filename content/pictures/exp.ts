import { type Pictures, picture } from './kit/Picture';
import { at, circle, path, star } from './kit/shapes';

const FRAMES = 16;

/** One moment of a sparkle: a flash that bursts into sparks. */
function sparkle(frame: number): string {
  const time = frame / (FRAMES - 1);
  const flash = Math.sin(Math.min(1, time * 1.6) * Math.PI);
  const out = 1 - (1 - time) ** 3;
  const sparks = Array.from({ length: 8 }, (_, index) => {
    const angle = (index / 8) * Math.PI * 2 + 0.3;
    const reach = (index % 2 ? 34 : 46) * out + 4;
    const size = (index % 2 ? 0.7 : 1) * Math.max(0, 1 - time * 0.95) * 1.1;
    return at(
      48 + Math.cos(angle) * reach * 0.95,
      48 + Math.sin(angle) * reach * 0.95,
      path(star(4, 9, 2.6, 0.8), `fill="${index % 2 ? '#fff6c8' : '#ffc93c'}"`),
      size,
      time * 90,
    );
  }).join('');
  return (
    circle(
      48,
      48,
      10 + 36 * flash,
      `fill="r(#fffbe2/${flash.toFixed(2)},#ffd34a@.4/${(flash * 0.6).toFixed(2)},#ffb02e/0)"`,
    ) +
    at(
      48,
      48,
      path(star(4, 44, 6, 1), `fill="#fffdf0" fill-opacity="${flash.toFixed(2)}"`),
      Math.max(0.01, flash),
      time * 45,
    ) +
    sparks
  );
}

/** The sparkle at the end of the experience bar, a picture a frame. */
export const pictures: Pictures = Object.fromEntries(
  Array.from({ length: FRAMES }, (_, frame) => [`tw_${frame + 1}`, picture(96, 96, sparkle(frame))]),
);
