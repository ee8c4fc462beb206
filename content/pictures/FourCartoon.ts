import { emoji, lifted } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { at, circle, isoBlock, path, planet, rect, rounded, star } from './kit/shapes';

type Point = [number, number];

const stars = (count: number, width: number, height: number) =>
  Array.from({ length: count }, (_, index) =>
    circle(
      (index * 7919) % width,
      (index * 104729) % height,
      0.9 + (index % 5) * 0.4,
      `fill="#ffffff" fill-opacity="${0.4 + (index % 4) * 0.15}"`,
    ),
  ).join('');

const space = (width: number, height: number, from: string, to: string, cloud: string) =>
  rect(0, 0, width, height, 0, `fill="v(${from},${to})"`) +
  `<g filter="blur(34)"><ellipse cx="${width * 0.35}" cy="${height * 0.62}" rx="${width * 0.4}" ry="${height * 0.15}" fill="${cloud}" fill-opacity=".55" transform="rotate(-16 ${width / 2} ${height / 2})"/><ellipse cx="${width * 0.72}" cy="${height * 0.3}" rx="${width * 0.3}" ry="${height * 0.12}" fill="#4fa8ff" fill-opacity=".4" transform="rotate(-16 ${width / 2} ${height / 2})"/></g>` +
  stars(Math.round((width * height) / 3600), width, height);

/** A panel with its slanted, inked frame. */
const panel = (id: string, width: number, height: number, corners: Point[], art: string) =>
  picture(
    width,
    height,
    `<clipPath id="${id}">${path(rounded(corners, 10), '')}</clipPath><g clip-path="url(#${id})">${art}</g>` +
      path(rounded(corners, 10), 'fill="none" stroke="#10172e" stroke-width="7" stroke-linejoin="round"'),
  );

const speed = (count: number, width: number, height: number, colour: string) =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * Math.PI * 2;
    const [x, y, far] = [width / 2, height / 2, width];
    const d = `M${x + Math.cos(angle) * far * 0.34} ${y + Math.sin(angle) * far * 0.26}L${x + Math.cos(angle - 0.03) * far} ${y + Math.sin(angle - 0.03) * far}L${x + Math.cos(angle + 0.03) * far} ${y + Math.sin(angle + 0.03) * far}Z`;
    return path(d, `fill="${colour}" fill-opacity=".28"`);
  }).join('');

const ROCK = ['#ffe0bc', '#d89a66', '#8a5436'] as const;
const METAL = ['#f0f5fc', '#a8b8d0', '#5f7090'] as const;

/** The station's first few blocks. */
const raft = (x: number, y: number, size: number, extra = '') => {
  const places: Point[] = [
    [0, -1],
    [-1, -0.5],
    [1, -0.5],
    [0, 0],
    [-2, 0],
    [2, 0],
    [-1, 0.5],
    [1, 0.5],
    [0, 1],
  ];
  return (
    places
      .map(([across, down], index) =>
        at(x + across * size, y + down * size, isoBlock(index % 4 === 1 ? METAL : ROCK, size, 0.8)),
      )
      .join('') + extra
  );
};

const ship = (x: number, y: number, size: number, look = {}) =>
  lifted(emoji('rocket', x, y, size, { turn: 45, ...look }), 6);

/** How the player woke up, told before the first game. */
export const pictures: Pictures = {
  bg: picture(64, 64, rect(0, 0, 64, 64, 0, 'fill="#ffffff"'), 8, 8, 8, 8),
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
  bg1: panel(
    's1',
    355,
    365,
    [
      [4, 4],
      [351, 4],
      [329, 361],
      [4, 361],
    ],
    rect(0, 0, 360, 370, 0, 'fill="v(#233a72,#101a3c)"') +
      rect(40, 40, 262, 300, 120, 'fill="v(#dcebff,#7f9cc8)" stroke="#10172e" stroke-width="6"') +
      rect(66, 66, 210, 250, 96, 'fill="v(#9fe8ff,#3f8fd8)"') +
      emoji('man-astronaut-light', 171, 206, 196) +
      path(
        'M96 108Q130 78 176 80',
        'fill="none" stroke="#ffffff" stroke-opacity=".8" stroke-width="11" stroke-linecap="round"',
      ) +
      emoji('zzz', 278, 66, 70),
  ),
  bg2: panel(
    's2',
    477,
    365,
    [
      [26, 4],
      [473, 4],
      [451, 361],
      [4, 361],
    ],
    space(480, 370, '#1a1c5c', '#4a2f9a', '#ff7ab8') +
      planet(372, 276, 92, { tones: ['#b8fff0', '#2fa8c8', '#14508a'], spots: 9 }) +
      path(
        'M0 0H480V370H0ZM70 44Q44 44 44 70V296Q44 322 70 322H410Q436 322 436 296V70Q436 44 410 44Z',
        'fill="v(#8ea4cc,#4a5c88)" fill-rule="evenodd" stroke="#10172e" stroke-width="5"',
      ),
  ),
  bg3: panel(
    's3',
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
  story2: picture(330, 330, emoji('comet', 165, 165, 310, { turn: 90 })),
  story3: picture(250, 250, emoji('face-screaming-in-fear', 125, 125, 220)),

  // The ship breaks up
  bg4: panel(
    's4',
    1334,
    371,
    [
      [4, 4],
      [1330, 4],
      [1330, 367],
      [4, 367],
    ],
    space(1334, 371, '#12164a', '#3a2478', '#ff8a5c') +
      planet(1150, 90, 70, { tones: ['#ffd8a8', '#e08048', '#8a3c28'], spots: 5, bands: true, ring: '#ffe8c8' }),
  ),
  story4: picture(520, 330, ship(260, 165, 230)),
  story4_2: picture(520, 330, ship(260, 165, 230, { filter: 'light(1.15)' }) + emoji('collision', 330, 110, 120)),
  story4_3: picture(
    520,
    330,
    circle(260, 165, 160, 'fill="r(#fffbe0,#ffd25c@.5/.8,#ff8f1c/0)"') + emoji('collision', 260, 165, 310),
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
  bg5: panel(
    's5',
    1334,
    750,
    [
      [5, 5],
      [1329, 5],
      [1329, 745],
      [5, 745],
    ],
    space(1334, 750, '#0e1242', '#45279a', '#ff6aa8') +
      planet(190, 600, 210, { tones: ['#a8e8ff', '#3a78e0', '#182c80'], spots: 12 }) +
      raft(1010, 560, 46),
  ),
  story5: picture(330, 330, lifted(emoji('man-astronaut-light', 165, 165, 290, { turn: 24 }), 8)),

  // Awake on it, and the totem comes to life
  bg6: panel(
    's6',
    1334,
    750,
    [
      [5, 5],
      [1329, 5],
      [1329, 745],
      [5, 745],
    ],
    space(1334, 750, '#141a5c', '#6a36a8', '#ffa05c') +
      planet(1100, 170, 110, { tones: ['#ffd0d8', '#f07090', '#a02c58'], spots: 8, ring: '#ffe8f0' }) +
      raft(660, 520, 130) +
      lifted(emoji('moai', 850, 330, 250, { filter: 'tint(#b8c8ff)' }), 8) +
      lifted(emoji('man-astronaut-light', 500, 380, 270), 8),
  ),
  story6: picture(
    1334,
    750,
    circle(850, 330, 420, 'fill="r(#ffffff/.75,#9fe8ff@.35/.5,#4fb8ff@.7/.2,#4fb8ff/0)"') +
      circle(
        690,
        410,
        330,
        'fill="r(#8fe0ff@.6/.05,#8fe0ff@.92/.22,#ffffff/.55)" stroke="#d8f6ff" stroke-opacity=".8" stroke-width="4"',
      ) +
      (
        [
          [560, 190, 26],
          [760, 130, 36],
          [960, 200, 24],
          [1010, 420, 30],
          [620, 650, 22],
        ] as const
      )
        .map(([x, y, size]) => at(x, y, path(star(4, size, size * 0.22, 1), 'fill="#ffffff"')))
        .join(''),
  ),
};
