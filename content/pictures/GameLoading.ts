/*
 * Draws the loading screen: its backdrop, the empty bar, the filling, the runner's frames and a
 * page of health advice. The bar and its filling have the same size, 856 by 33, so one fits
 * exactly over the other; the filling keeps 4 free all around for the bar's rim.
 */
import { view } from './kit/icons';
import { letters } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { circle, glass, hollow, path, rect } from './kit/shapes';

/**
 * Frames are named "1" to "9" and drawn from the views `Man_run1` to `Man_run9`. Raising this
 * needs a view for each new number.
 */
const FRAMES = 9;

/**
 * Made once and used under both file names. The dark bands fade out at y 260 and set in again at
 * 560, so the middle of the view keeps its own brightness.
 */
const background = picture(
  1600,
  900,
  view('station', 0, 0, 1600, 900) +
    circle(600, 226, 130, 'fill="r(#c8fbff/.75,#6fe0ff@.3/.3,#4fb8ff/0)"') +
    rect(0, 0, 1600, 260, 0, 'fill="v(#070b22/.7,#070b22/0)"') +
    rect(0, 560, 1600, 340, 0, 'fill="v(#070b22/0,#070b22/.85)"'),
);

/** The bar while the game loads, and who runs along it. */
export const pictures: Pictures = {
  hint: picture(80, 80, glass(0, 0, 80, 80, 20, 0.8), 28),
  loading: picture(856, 33, hollow(0, 0, 856, 33, 16.5, 0.9)),
  loadingbar: picture(
    856,
    33,
    rect(4, 4, 848, 25, 12.5, 'fill="h(#ff8f1c,#ffb02e@.5,#ffe27a)"') +
      `<clipPath id="bar"><rect x="4" y="4" width="848" height="25" rx="12.5"/></clipPath><g clip-path="url(#bar)">${Array.from({ length: 26 }, (_, stripe) => path(`M${stripe * 36} 33L${stripe * 36 + 20} 0H${stripe * 36 + 34}L${stripe * 36 + 14} 33Z`, 'fill="#ffffff" fill-opacity=".18"')).join('')}</g>` +
      rect(10, 6.5, 836, 7, 3.5, 'fill="#ffffff" fill-opacity=".5"'),
  ),
  ...Object.fromEntries(
    Array.from({ length: FRAMES }, (_, frame) => [
      String(frame + 1),
      picture(
        110,
        120,
        `<ellipse cx="55" cy="114" rx="28" ry="4.5" fill="#000000" fill-opacity=".35"/>${view(`Man_run${frame + 1}`, 0, 0, 110, 120)}`,
      ),
    ]),
  ),
  // Websites show the second, which is a third as large; not every host's phones can.
  'loading_bg.jpg': background,
  'loading_bg.webp': background,
  advice: picture(
    1334,
    750,
    rect(0, 0, 1334, 750, 0, 'fill="v(#1c2b66,#0a1130)"') +
      circle(667, 300, 420, 'fill="r(#4a6ad0/.5,#4a6ad0/0)"') +
      letters('健康忠告', 667, 270, 56, '#ffffff') +
      letters('抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。', 667, 360, 30, '#dbe4ff') +
      letters('适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。', 667, 410, 30, '#dbe4ff'),
  ),
};
