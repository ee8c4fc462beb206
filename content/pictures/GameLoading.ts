import { emoji } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { circle, hollow, path, rect } from './kit/shapes';

const FRAMES = 9;

/** The bar while the game loads, and who runs along it. */
export const pictures: Pictures = {
  loading: picture(856, 33, hollow(0, 0, 856, 33, 16.5, 0.9)),
  loadingbar: picture(
    856,
    33,
    rect(4, 4, 848, 25, 12.5, 'fill="h(#ff8f1c,#ffb02e@.5,#ffe27a)"') +
      `<clipPath id="bar"><rect x="4" y="4" width="848" height="25" rx="12.5"/></clipPath><g clip-path="url(#bar)">${Array.from({ length: 26 }, (_, stripe) => path(`M${stripe * 36} 33L${stripe * 36 + 20} 0H${stripe * 36 + 34}L${stripe * 36 + 14} 33Z`, 'fill="#ffffff" fill-opacity=".18"')).join('')}</g>` +
      rect(10, 6.5, 836, 7, 3.5, 'fill="#ffffff" fill-opacity=".5"'),
  ),
  ...Object.fromEntries(
    Array.from({ length: FRAMES }, (_, frame) => {
      const step = Math.sin((frame / FRAMES) * Math.PI * 2);
      return [
        String(frame + 1),
        picture(
          110,
          120,
          `<ellipse cx="55" cy="114" rx="${26 + step * 4}" ry="4" fill="#000000" fill-opacity=".3"/>${emoji('man-running-facing-right-light', 55, 62 - Math.abs(step) * 7, 96, { turn: step * 5 })}`,
        ),
      ];
    }),
  ),
  advice: picture(
    1334,
    750,
    rect(0, 0, 1334, 750, 0, 'fill="v(#16224e,#0a1130)"') + circle(667, 300, 300, 'fill="r(#4a6ad0/.5,#4a6ad0/0)"'),
  ),
};
