/*
 * Draws what lies over the game world: meters, round buttons, signs, banners and countdown
 * figures. Helpers return either markup or a finished picture, and the table at the end calls them
 * while the module loads, so the shared constants must be declared above it. Signs go through
 * shadowed, which runs one drawing function twice, first dark and lower, then in the real paint;
 * such a function has to honour both the colour and the opacity it gets. Meters come in pairs, a
 * track and a filling, whose sizes have to be kept in step by hand.
 */
import { emoji, glyph, lifted, model } from '../kit/icons';
import { letters, logo } from '../kit/lettering';
import { type Picture, type Pictures, picture } from '../kit/Picture';
import { BLUE, ORANGE, type Paint, PURPLE, RED } from '../kit/palette';
import { arrow, at, circle, disc, glass, hollow, line, path, rect, sign, star } from '../kit/shapes';

/**
 * The disc of radius 32 leaves one unit free around it in the 66 wide picture. Entries that need
 * more than one emoji, such as hud_friends and hud_pause, repeat the same disc and size, so a
 * change here has to be made there too for the row to match.
 */
const onDisc = (icon: string): Picture => picture(66, 66, disc(33, 33, 32) + lifted(emoji(icon, 33, 33, 46), 1.5));
/**
 * An icon without a disc, with everything derived from the size. At 64 the emoji is 56.32 wide,
 * its centre sits at 32 across and 31 down, and the lift is 2; at 44 these become 38.72, 22, 21
 * and 1.375. Sitting one unit above the middle leaves more room below the icon than above it.
 */
const free = (icon: string, size: number): Picture =>
  picture(size, size, lifted(emoji(icon, size / 2, size / 2 - 1, size * 0.88), size / 32));

/**
 * White running to pale blue. It is put between the quotes of fill and stroke attributes and also
 * handed to glyph as a colour, so it has to stay a bare paint value without quotes or an attribute
 * name.
 */
const SILVER = 'v(#ffffff,#cfe0ff)';

/** A sign over its own shadow, which lies `depth` lower. */
const shadowed = (paint: string, depth: number, draw: (colour: string, opacity: number) => string) =>
  at(0, depth, draw('#0a1026', 0.45)) + draw(paint, 1);

/** Signs on the buttons of action. */
const action = (name: string, size: number, turn = 0) =>
  picture(
    size,
    size,
    shadowed(SILVER, 2, (colour, opacity) => glyph(name, size / 2, size / 2, size * 0.9, colour, { turn, opacity })),
  );

/** Fits whatever hits: blades, guns and what sticks. */
const target = picture(
  104,
  104,
  shadowed(SILVER, 2, (colour, opacity) => {
    // Each tick is drawn once above the centre, from 47 to 20 units away, and then turned by a
    // quarter at a time. The ring drawn next covers distances 27 to 35, so every tick crosses it
    // and sticks out on both sides. The x of -4 with a width of 8 keeps the tick centred on the
    // axis it turns around.
    const ticks = [0, 90, 180, 270].map((turn) => at(0, 0, rect(-4, -47, 8, 27, 4, `fill="${colour}"`), 1, turn));
    // The outer circle needs fill none, or it would cover the middle; the inner one is a solid dot
    // of radius 6. The ticks end 20 units from the centre, so a gap of 14 stays open around the
    // dot.
    const rings =
      circle(0, 0, 31, `fill="none" stroke="${colour}" stroke-width="8"`) + circle(0, 0, 6, `fill="${colour}"`);
    // Opacity is set on the group and not on the single shapes, because ticks and ring overlap. In
    // the shadow pass, at 0.45, two separate layers would add up to about 0.7 where they cross and
    // the joints would show as darker patches. Moving the origin to 52 puts the drawing in the
    // middle of the 104 wide picture, with the outer tick ends 5 units from the edge.
    return at(52, 52, `<g opacity="${opacity}">${rings}${ticks.join('')}</g>`);
  }),
);

/**
 * The sign is ready markup that the caller has already placed in banner coordinates; the callers
 * centre it at 92, 42. The text is centred at 308 instead of 280 to make room for it. The band
 * runs from 8 to 76 and fades out at both ends, being at full strength from 18% to 82% of the
 * width, about 101 to 459. The thin lines lie on its first and last 3 units. A sign 80 high
 * reaches from 2 to 82, so it stands out over the band. Rim and light get opacity suffixes and
 * must be plain colours.
 */
const banner = (text: string, sign: string, paint: Paint) =>
  picture(
    560,
    84,
    rect(0, 8, 560, 68, 0, `fill="h(${paint.rim}/0,${paint.rim}@.18/.88,${paint.rim}@.82/.88,${paint.rim}/0)"`) +
      rect(40, 8, 480, 3, 0, `fill="h(${paint.light}/0,${paint.light},${paint.light}/0)"`) +
      rect(40, 73, 480, 3, 0, `fill="h(${paint.light}/0,${paint.light},${paint.light}/0)"`) +
      lifted(sign) +
      logo(text, 308, 41, 36, paint),
  );

/** A quarter of a ring, from left to top, around the lower right corner: it shows beside a finger. */
const arc = (from: string, to: string, width: number) =>
  picture(146, 146, line('M20 132A112 112 0 0 1 132 20', `v(${from},${to})`, width));

/**
 * The filling is inset by 2 on every side, so a track of the same size shows around it as a rim;
 * hud_bar gets a filling 4 units smaller each way instead. At height 20 the bar is 16 high with
 * round ends of radius 8, and the gloss is a strip 5.12 high near the top. The second and fourth
 * of the last numbers are half the height rounded down, so they stay whole and together never
 * exceed it: height 21 gives 10 and 10.
 */
const meter = (width: number, height: number, from: string, to: string): Picture =>
  picture(
    width,
    height,
    rect(2, 2, width - 4, height - 4, (height - 4) / 2, `fill="v(${from},${to})"`) +
      rect(5, 3.5, width - 10, (height - 4) * 0.32, (height - 4) * 0.16, 'fill="#ffffff" fill-opacity=".5"'),
    0,
    Math.floor(height / 2),
    0,
    Math.floor(height / 2),
  );
/**
 * The empty groove behind a meter. Its last four numbers are worked out exactly as in meter, so
 * the two agree whenever their heights do; change both together. The radius keeps the true half,
 * 10.5 at height 21, where those numbers are rounded down to 10.
 */
const track = (width: number, height: number): Picture =>
  picture(
    width,
    height,
    hollow(0, 0, width, height, height / 2, 0.85),
    0,
    Math.floor(height / 2),
    0,
    Math.floor(height / 2),
  );

/** Head and shoulders. */
const person = (x: number, y: number, size: number, paint: Paint) =>
  at(
    x,
    y,
    circle(0, -5, 8, `fill="v(${paint.light},${paint.face})"`) +
      path('M-14 21Q-14 5 0 5T14 21Z', `fill="v(${paint.light},${paint.deep})"`),
    size,
  );

/** Someone who goes on tiptoe, bent forward. */
const sneaking = picture(
  96,
  96,
  shadowed('#ffffff', 2, (colour, opacity) => {
    // Coordinates are counted from the middle of the figure, with y growing downwards. The first
    // path is the back and one leg in a single bent stroke, the second is the other leg, starting
    // near the same hip, and the third is an arm reaching forward to the right. The lowest points
    // are at 36, which leaves room in the 96 wide picture for half the stroke width and the
    // shadow.
    const limbs = ['M18 -18L-8 -2L4 16L-6 36', 'M-8 0L-24 14L-18 34L-28 36', 'M10 -12L20 6L32 2'];
    // The head is a filled shape, so the opacity goes into fill-opacity, while line takes it as an
    // argument. Its centre at 27 lies to the right of the shoulder at 18, which makes the figure
    // lean forward.
    const head = circle(27, -30, 11, `fill="${colour}" fill-opacity="${opacity}"`);
    // The join with an empty string matters, since an array put straight into text would bring
    // commas into the markup. The finished picture is one constant that stands in the table under
    // both battle_bt_sneak2 and battle_bt_sneak3, so a change here shows under both names.
    return at(48, 48, limbs.map((limb) => line(limb, colour, 12, opacity)).join('') + head);
  }),
);

/** What lies over the world while playing. */
export const hud: Pictures = {
  hud_danger: picture(
    300,
    300,
    rect(0, 0, 300, 90, 0, 'fill="v(#ff2a1c/.7,#ff2a1c@.4/.22,#ff2a1c/0)"') +
      rect(0, 210, 300, 90, 0, 'fill="v(#ff2a1c/0,#ff2a1c@.6/.22,#ff2a1c/.7)"') +
      rect(0, 0, 90, 300, 0, 'fill="h(#ff2a1c/.7,#ff2a1c@.4/.22,#ff2a1c/0)"') +
      rect(210, 0, 90, 300, 0, 'fill="h(#ff2a1c/0,#ff2a1c@.6/.22,#ff2a1c/.7)"'),
    100,
  ),
  hud_panel: picture(80, 80, glass(0, 0, 80, 80, 20, 0.74), 28),
  hud_plate: picture(80, 46, glass(0, 0, 80, 46, 21, 0.8), 20, 24, 20, 24),
  hud_aim: picture(
    48,
    48,
    [0, 90, 180, 270]
      .map(
        (turn) =>
          `<g transform="rotate(${turn} 24 24)">${rect(21.5, 3, 5, 12, 2.5, 'fill="#0a1026" fill-opacity=".5"')}${rect(22.6, 4, 2.8, 10, 1.4, 'fill="#ffffff"')}</g>`,
      )
      .join('') +
      circle(24, 24, 3.4, 'fill="#0a1026" fill-opacity=".5"') +
      circle(24, 24, 2.1, 'fill="#ffffff"'),
  ),

  // Meters
  hud_bar: track(270, 24),
  hud_bar_fill: meter(266, 20, '#ffffff', '#c6c6c6'),
  hud_exp: track(735, 12),
  hud_exp$bar: meter(735, 12, '#ffe27a', '#ff9b1e'),
  progress_small: track(64, 10),
  progress_small$bar: meter(64, 10, '#b8f57a', '#4fc22f'),
  progress: track(240, 26),
  progress$bar: meter(240, 26, '#ffe27a', '#ff9b1e'),
  ui_renwu_jindu: track(543, 26),
  ui_renwu_jindu$bar: meter(543, 26, '#ffe27a', '#ff9b1e'),
  battle_ui_rogress_2: track(129, 21),
  battle_ui_rogress_2$bar: meter(129, 21, '#ff9a86', '#e5291f'),
  battle_icon_07: picture(48, 48, emoji('red-heart', 24, 24, 44)),
  battle_icon_06: picture(48, 48, emoji('poultry-leg', 24, 24, 44)),
  battle_icon_05: picture(48, 48, emoji('bubbles', 24, 24, 44)),
  Oxygen_1: picture(96, 96, lifted(emoji('bubbles', 48, 47, 86), 2)),
  Oxygen_2: picture(
    96,
    96,
    lifted(emoji('shield', 48, 47, 88, { filter: 'hue(10)' }), 2) +
      circle(48, 44, 15, 'fill="v(#ffffff,#9fe3ff)"') +
      letters('O', 48, 44, 20, '#1a6fb5'),
  ),
  Oxygen_3: picture(96, 96, lifted(emoji('lungs', 48, 47, 84, { filter: 'hue(200)' }), 2)),
  heart: picture(96, 96, lifted(emoji('red-heart', 48, 47, 84), 2)),
  meat: picture(96, 96, lifted(emoji('meat-on-bone', 48, 47, 86), 2)),

  // Row at the top right
  hud_settings: onDisc('gear'),
  hud_mail: onDisc('envelope'),
  hud_friends: picture(66, 66, disc(33, 33, 32) + lifted(person(41, 27, 0.8, BLUE) + person(27, 30, 1, ORANGE), 1.5)),
  hud_rank: onDisc('trophy'),
  battle_bt_map: onDisc('ringed-planet'),
  battle_bt_home: onDisc('house'),
  hud_fold: picture(40, 66, glass(0, 0, 40, 66, 16, 0.8) + line('M24 20L13 33L24 46', '#ffffff', 6)),
  hud_worker: free('construction-worker-light', 44),
  hud_shop: free('shopping-bags', 44),

  // Round buttons
  battle_bt_com: picture(128, 128, disc(64, 64, 63)),
  battle_bt_com_1: picture(
    128,
    128,
    circle(64, 64, 59, 'fill="none" stroke="v(#d0ff8c,#5cc92c)" stroke-width="8"') +
      lifted(emoji('check-mark-button', 100, 100, 44)),
  ),
  battle_bt_com_2: picture(128, 128, circle(64, 64, 58, 'fill="v(#8fe05a/.75,#3fa52a/.85)"')),
  battle_bt_com_3: picture(128, 128, circle(64, 64, 58, 'fill="v(#ffc45a/.75,#f07c18/.85)"')),
  hud_round: picture(90, 90, disc(45, 45, 44)),
  hud_round_fill: picture(90, 90, circle(45, 45, 40, 'fill="v(#ffd873/.8,#ff8f1c/.85)"')),
  hud_pause: picture(
    66,
    66,
    disc(33, 33, 32) + rect(21.5, 20, 8.5, 26, 3, `fill="${SILVER}"`) + rect(36, 20, 8.5, 26, 3, `fill="${SILVER}"`),
  ),
  hud_sign: free('spiral-calendar', 64),
  hud_gift: free('wrapped-gift', 64),
  hud_festival: free('red-paper-lantern', 64),
  hud_superchest: picture(
    72,
    72,
    lifted(emoji('wrapped-gift', 36, 38, 58, { filter: 'hue(255)' }), 2) + emoji('sparkles', 56, 18, 30),
  ),
  hud_turntable: picture(
    79,
    79,
    circle(39.5, 39.5, 37.5, 'fill="#ffffff" stroke="#8a4208" stroke-width="3"') +
      Array.from(
        { length: 8 },
        (_, part) =>
          `<g transform="rotate(${part * 45} 39.5 39.5)">${path('M39.5 39.5L26.5 8.1A34 34 0 0 1 52.5 8.1Z', `fill="${['#ff6b52', '#ffd15c', '#5cc8f7', '#8fe05a'][part % 4]}"`)}${circle(39.5, 17, 3.6, 'fill="#ffffff" fill-opacity=".85"')}</g>`,
      ).join('') +
      circle(39.5, 39.5, 10, 'fill="v(#fff4c4,#ffb02e)" stroke="#8a4208" stroke-width="3"'),
  ),
  bt_bz_1: picture(79, 79, disc(39.5, 39.5, 38.5) + letters('?', 39.5, 39, 50, 'v(#fff0a8,#ffac2a)', '#3a2208', 7)),
  hud_more: picture(65, 65, glass(0, 0, 65, 65, 20, 0.85)),
  hud_developer: onDisc('wrench'),

  // Hands on the world
  battle_control1: picture(
    155,
    155,
    circle(
      77.5,
      77.5,
      75,
      'fill="r(#0c1430/.15,#16224a@.8/.38,#24366c/.5)" stroke="v(#ffffff/.85,#9fc0ff/.55)" stroke-width="3"',
    ) +
      [0, 90, 180, 270]
        .map(
          (turn) =>
            `<g transform="rotate(${turn} 77.5 77.5)">${path('M77.5 12L86 22H69Z', 'fill="#ffffff" fill-opacity=".7" stroke="#ffffff" stroke-opacity=".7" stroke-width="3" stroke-linejoin="round"')}</g>`,
        )
        .join(''),
  ),
  battle_control2: picture(
    74,
    74,
    `<g filter="drop(0,3,3,#050a1e,.5)">${circle(37, 36, 32, 'fill="v(#ffffff,#b7cdf2)"')}</g>` +
      circle(37, 36, 24, 'fill="v(#d5e3fb,#ffffff)"'),
  ),
  hud_attack: picture(
    160,
    160,
    disc(80, 80, 78, 0.7) + circle(80, 80, 66, 'fill="none" stroke="#ffffff" stroke-opacity=".28" stroke-width="2"'),
  ),
  hud_attack_glow: picture(
    160,
    160,
    circle(80, 80, 76, 'fill="r(#ffd873/.1,#ffb02e@.75/.35,#ff8f1c/.75)" stroke="#fff0b8" stroke-width="5"'),
  ),
  hud_jump: picture(
    140,
    140,
    disc(70, 70, 68, 0.7) +
      shadowed(SILVER, 3, (colour, opacity) =>
        at(
          70,
          70,
          path(
            'M0 -40L34 -6L22 6L0 -16L-22 6L-34 -6ZM0 -6L34 28L22 40L0 18L-22 40L-34 28Z',
            `fill="${colour}" fill-opacity="${opacity}" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="4" stroke-linejoin="round"`,
          ),
        ),
      ),
  ),
  battle_bt_hooklock: target,
  battle_bt_finger: action('click', 104),
  p_1: action('plunger', 104, 180),
  p_2: action('ray-gun', 104),
  battle_bt_sneak1: action('walk', 96),
  battle_bt_sneak2: sneaking,
  battle_bt_sneak3: sneaking,
  ui_xj_cz: action('stone-block', 104),
  '123': arc('#0c1430/.8', '#223058/.8', 22),
  '123$bar': arc('#ffe98f', '#ff9b1e', 14),
  '223$bar': arc('#d9fbff', '#3cbcf5', 14),
  hud_refused: picture(200, 200, lifted(emoji('prohibited', 100, 98, 176), 4)),
  '321': picture(
    150,
    150,
    circle(
      75,
      75,
      60,
      'fill="r(#ffffff/0,#9fdcff@.7/.12,#ffffff/.5)" stroke="#ffffff" stroke-opacity=".9" stroke-width="4"',
    ),
  ),

  // Item bar
  hud_itembar: picture(835, 92, glass(0, 0, 835, 92, 26, 0.72), 40),
  hud_backpack: free('backpack', 80),
  hud_build_glow: picture(180, 180, circle(90, 90, 88, 'fill="r(#fff0a8/.95,#ffc23c@.5/.5,#ffb02e/0)"')),
  hud_chat: picture(80, 60, glass(0, 0, 80, 60, 22, 0.6), 26, 28, 26, 28),
  tip_laba: picture(64, 64, lifted(emoji('megaphone', 32, 31, 56), 2)),
  ui_xc_8: picture(64, 64, lifted(emoji('loudspeaker', 32, 31, 56), 2)),
  '1': picture(
    64,
    64,
    `<g filter="drop(0,2,1.5,#0a2350,.4)">${path('M14 7H50Q60 7 60 17V35Q60 45 50 45H32L18 58V45H14Q4 45 4 35V17Q4 7 14 7Z', 'fill="v(#8ed4ff,#2f7fd8)" stroke="#ffffff" stroke-width="3" stroke-linejoin="round"')}</g>` +
      [19, 32, 45].map((x) => circle(x, 26, 4.4, 'fill="#ffffff"')).join(''),
  ),
  hud_arrow: picture(60, 60, `<g filter="drop(0,2,2,#050a1e,.5)">${at(30, 30, sign(arrow(42), ORANGE, 2.5))}</g>`),

  // News across the screen
  hud_warning: banner('怪物来袭！', model('Monster1', 92, 42, 80), RED),
  hud_merchant: banner('太空商人来了！', model('Npc_01', 92, 42, 80), BLUE),
  hud_rare: banner('稀有漂浮物！', emoji('gem-stone', 92, 42, 60), PURPLE),

  // The launch
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((number) => [
      `wfms_shuzi0${number}`,
      picture(260, 260, logo(String(number), 130, 130, 190, ORANGE)),
    ]),
  ),
  wfms_go: picture(520, 260, logo('GO!', 260, 130, 190, ORANGE)),

  yellow_par: picture(
    64,
    64,
    circle(32, 32, 31, 'fill="r(#fff3b0,#ffd34a@.3/.8,#ffb52a@.6/.2,#ffb52a/0)"') +
      at(32, 32, path(star(4, 30, 5, 1), 'fill="r(#ffffff@.15,#ffe27a@.5/.7,#ffc23c/0)"')),
  ),
  '53': picture(512, 512, circle(256, 256, 250, 'fill="r(#ffffff/.95,#ffe9a0@.25/.7,#ffc23c@.55/.25,#ffb02e/0)"')),
};
