/*
 * Draws the panels of a comic and the pieces that are laid over them, as a table of pictures by
 * name. `panel` cuts the art to a rounded outline and then inks that same outline on top, which
 * hides the cut. `wholePage`, `asleep` and the scene entries go through it, while loose story
 * pieces use `picture` directly and have no frame. Within each picture, what comes later in the
 * string covers what comes before.
 */
import { emoji, lifted, view } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { at, circle, line, path, rect, rounded, star } from './kit/shapes';

/**
 * x and y in the panel's own units. Corners are listed in order around the panel, starting at the
 * top left.
 */
type Point = [number, number];

/** A panel with its slanted, inked frame. */
const panel = (width: number, height: number, corners: Point[], art: string) =>
  picture(
    width,
    height,
    `<clipPath id="panel">${path(rounded(corners, 10), '')}</clipPath><g clip-path="url(#panel)">${art}</g>` +
      path(rounded(corners, 10), 'fill="none" stroke="#10172e" stroke-width="7" stroke-linejoin="round"'),
  );

/** A panel with a page to itself. Its ink reaches the edges, where the gaps of the page before would peep out. */
const wholePage = (art: string) => {
  // The inset of 3.5 is half the ink's width of 7, so the line covers 0 to 7 on the left and 1327
  // to 1334 on the right. A larger inset would leave a bare rim.
  const corners: Point[] = [
    [3.5, 3.5],
    [1330.5, 3.5],
    [1330.5, 746.5],
    [3.5, 746.5],
  ];
  return panel(1334, 750, corners, view(art, 0, 0, 1334, 750));
};

/**
 * Wedges that rush in from all around and leave the middle free. They run past the picture, so
 * they belong inside a panel that cuts them off.
 */
const speed = (count: number, width: number, height: number, colour: string) =>
  Array.from({ length: count }, (_, index) => {
    // Spreads the wedges evenly over a full turn: of 22, number 11 points straight left.
    const angle = (index / count) * Math.PI * 2;
    // `far` is the whole width, which takes the outer ends past the corners: at 530 by 370 a
    // corner is about 323 from the middle.
    const [x, y, far] = [width / 2, height / 2, width];
    // A sharp point inside and a base 0.06 radians wide outside. Both inner distances come from
    // the width: at 530 the points lie on an ellipse reaching about 180 sideways and 138 up and
    // down.
    const d = `M${x + Math.cos(angle) * far * 0.34} ${y + Math.sin(angle) * far * 0.26}L${x + Math.cos(angle - 0.03) * far} ${y + Math.sin(angle - 0.03) * far}L${x + Math.cos(angle + 0.03) * far} ${y + Math.sin(angle + 0.03) * far}Z`;
    return path(d, `fill="${colour}" fill-opacity=".28"`);
  }).join('');

/**
 * Mirrored about x 0, the ship would lie to the left of the picture; the shift by its width of 520
 * brings it back to 0 to 520.
 */
const ship = () => lifted(`<g transform="translate(520 0) scale(-1 1)">${view('ship', 0, 0, 520, 330)}</g>`, 6);

/**
 * `player` names the view of the sleeper. The bright streak and the emoji come after it, to lie on
 * top. The right side leans in by 22 on its way down, from 351 to 329, just as the left side of
 * `bg2` goes from 26 to 4, so the gap between the two stays even. The backdrop is slightly larger
 * than the panel, so nothing shows through at the edges.
 */
const asleep = (player: string) =>
  panel(
    355,
    365,
    [
      [4, 4],
      [351, 4],
      [329, 361],
      [4, 361],
    ],
    rect(0, 0, 360, 370, 0, 'fill="v(#2b4688,#101a3c)"') +
      rect(28, 24, 286, 330, 128, 'fill="v(#e8f2ff,#7f9cc8)" stroke="#10172e" stroke-width="6"') +
      rect(52, 48, 238, 282, 106, 'fill="v(#b8f2ff,#3f8fd8)"') +
      view(player, 46, 58, 250, 290) +
      line('M86 128Q112 76 168 66', '#ffffff', 12, 0.85) +
      emoji('zzz', 274, 62, 78),
  );

/** How the player woke up, told before the first game. Where the player is to be seen, there is a picture for a woman, too. */
export const pictures: Pictures = {
  bg: picture(64, 64, rect(0, 0, 64, 64, 0, 'fill="#ffffff"'), 8),
  bg_lab: picture(
    300,
    96,
    path(
      `${rounded(
        [
          [5, 5],
          [295, 5],
          [295, 74],
          [5, 74],
        ],
        26,
      )}M60 72L50 92L92 72Z`,
      'fill="#ffffff" stroke="#10172e" stroke-width="5" stroke-linejoin="round"',
    ) + rect(8, 8, 284, 63, 23, 'fill="#ffffff"'),
    34,
    40,
    40,
    100,
  ),

  // Asleep, then a light in the window, then the alarm
  bg1: asleep('sleeper'),
  bg1_w: asleep('sleeper_w'),
  bg2: panel(
    477,
    365,
    [
      [26, 4],
      [473, 4],
      [451, 361],
      [4, 361],
    ],
    view('porthole', 0, 0, 477, 365) +
      path(
        'M0 0H480V370H0ZM70 44Q44 44 44 70V296Q44 322 70 322H410Q436 322 436 296V70Q436 44 410 44Z',
        'fill="v(#8ea4cc,#4a5c88)" fill-rule="evenodd" stroke="#10172e" stroke-width="5"',
      ),
  ),
  bg3: panel(
    526,
    365,
    [
      [26, 4],
      [522, 4],
      [522, 361],
      [4, 361],
    ],
    rect(0, 0, 530, 370, 0, 'fill="v(#ff6a4a,#a8182c)"') +
      speed(22, 530, 370, '#ffe08a') +
      emoji('warning', 420, 96, 110),
  ),
  story2: picture(330, 330, lifted(emoji('comet', 165, 165, 310, { mirrored: true }), 4)),
  story3: picture(250, 250, lifted(view('startled', 0, 0, 250, 250), 5)),
  story3_w: picture(250, 250, lifted(view('startled_w', 0, 0, 250, 250), 5)),

  // The ship breaks up
  bg4: panel(
    1334,
    371,
    [
      [4, 4],
      [1330, 4],
      [1330, 367],
      [4, 367],
    ],
    view('emptiness', 0, 0, 1334, 371),
  ),
  story4: picture(520, 330, ship()),
  story4_2: picture(520, 330, ship() + emoji('collision', 300, 130, 130)),
  story4_3: picture(
    520,
    330,
    circle(260, 165, 162, 'fill="r(#fffbe0,#ffd25c@.5/.8,#ff8f1c/0)"') + emoji('collision', 260, 165, 310),
  ),
  story4_4: picture(
    520,
    330,
    circle(260, 165, 160, 'fill="r(#ffe9a0/.8,#ff8f1c@.5/.35,#ff8f1c/0)"') +
      (
        [
          [70, 60, 60, 20],
          [420, 70, 70, 80],
          [110, 250, 66, 140],
          [400, 260, 56, 210],
          [262, 40, 44, 300],
        ] as const
      )
        .map(([x, y, size, turn]) => lifted(emoji('nut-and-bolt', x, y, size, { turn }), 3))
        .join('') +
      emoji('fire', 200, 170, 90) +
      emoji('fire', 310, 150, 110) +
      lifted(emoji('gear', 256, 236, 84, { turn: 20 }), 3),
  ),

  // Adrift, towards a raft of blocks
  bg5: wholePage('adrift'),
  story5: picture(330, 330, lifted(view('drifter', 0, 0, 330, 330), 8)),
  story5_w: picture(330, 330, lifted(view('drifter_w', 0, 0, 330, 330), 8)),

  // Awake on it, and the totem comes to life
  bg6: wholePage('awake'),
  bg6_w: wholePage('awake_w'),
  story6: picture(
    1334,
    750,
    circle(710, 170, 300, 'fill="r(#ffffff/.9,#9fe8ff@.3/.5,#4fb8ff@.7/.16,#4fb8ff/0)"') +
      circle(
        640,
        420,
        400,
        'fill="r(#8fe0ff@.6/.04,#8fe0ff@.92/.2,#ffffff/.5)" stroke="#d8f6ff" stroke-opacity=".8" stroke-width="4"',
      ) +
      (
        [
          [560, 190, 26],
          [820, 130, 36],
          [930, 290, 24],
          [960, 470, 30],
          [420, 250, 22],
        ] as const
      )
        .map(([x, y, size]) => at(x, y, path(star(4, size, size * 0.22, 1), 'fill="#ffffff"')))
        .join(''),
  ),
};
