/*
 * Builds the illustrations of the guide, the rewards and the events from emoji, glyphs, models and
 * whole views. A framed view is clipped to a rectangle inset by 3, and a rim 5 wide is then
 * stroked along that same rectangle, so it hides the cut edge and must come second. The ten
 * ui_jiantou_ arrows are generated: names count from 1 but the hue from step 0, falling by 18 each
 * time from 200 to 38. In ui_ipad_1 the even-odd rule turns the inner outline into a hole, so the
 * frame stays open in the middle.
 */
import { emoji, glyph, lifted, model, view } from '../kit/icons';
import { type Pictures, picture } from '../kit/Picture';
import { BLUE, GREEN, ORANGE } from '../kit/palette';
import { arrow, at, circle, glass, hollow, line, path, rect, sign, strewnStars, within } from '../kit/shapes';

/** A picture of models in a round frame. */
const framed = (name: string, width: number, height: number, r = 38) =>
  picture(
    width,
    height,
    within(3, 3, width - 6, height - 6, r, view(name, 0, 0, width, height)) +
      rect(3, 3, width - 6, height - 6, r, 'fill="none" stroke="v(#ffffff,#a9c8ff)" stroke-width="5"'),
  );

/**
 * A slot with a faint sign of what belongs in it. The glyph is 60 wide, centred in the 92 wide
 * hollow and drawn at half opacity, so it stays weaker than a real item would look. Unlike the
 * other helper here it passes no further numbers to picture. The name must be one that glyph
 * knows; it is not checked here. The entry '12' repeats the grapple sign without a hollow, at its
 * own size of 54 in 70 and with opacity 0.6, so changes made here don't reach it.
 */
const worn = (name: string) =>
  picture(92, 92, hollow(0, 0, 92, 92, 18, 0.9) + glyph(name, 46, 46, 60, '#8fa9de', { opacity: 0.5 }));

/** Pictures of the guide, of rewards and of what happened. */
export const scenes: Pictures = {
  // The guide's hand
  shou: picture(100, 100, lifted(emoji('backhand-index-pointing-up-light', 52, 50, 88, { turn: -24 }), 3)),
  shou3: picture(
    100,
    100,
    circle(50, 50, 42, 'fill="#ffffff" fill-opacity=".14" stroke="#ffffff" stroke-width="5"') +
      circle(50, 50, 28, 'fill="none" stroke="#ffffff" stroke-opacity=".6" stroke-width="4"'),
  ),
  quan: picture(
    186,
    186,
    circle(93, 93, 86, 'fill="none" stroke="#8a4208" stroke-opacity=".5" stroke-width="11"') +
      circle(93, 93, 86, 'fill="none" stroke="v(#fff0a8,#ff9b1e)" stroke-width="7" stroke-dasharray="28 12"'),
  ),
  ui_jt: picture(
    220,
    70,
    `<g filter="drop(0,2,3,#050a1e,.5)">${rect(10, 26, 176, 18, 9, 'fill="h(#ffb02e/.05,#ffb02e)"')}${line('M150 9L204 35L150 61', '#ffb02e', 18)}</g>`,
  ),
  ui_xsyd_2: picture(80, 80, `<g filter="drop(0,3,3,#050a1e,.5)">${at(40, 40, sign(arrow(60), ORANGE, 3))}</g>`),
  ui_jiantou: picture(64, 64, at(32, 32, sign(arrow(46), BLUE, 2.5))),
  ui_xsyd_r: picture(360, 500, lifted(view('guide', 0, 0, 360, 500), 6)),
  ui_new_22: picture(240, 300, lifted(view('adviser', 0, 0, 240, 300), 5)),
  ...Object.fromEntries(
    Array.from({ length: 10 }, (_, step) => [
      `ui_jiantou_${step + 1}`,
      picture(
        44,
        44,
        line('M13 8L31 22L13 36', '#10172e', 14, 0.55) +
          line('M13 8L31 22L13 36', `hsl(${200 - step * 18}, 95%, 62%)`, 8),
      ),
    ]),
  ),
  ui_ipad_1: picture(
    870,
    600,
    `${path('M44 0H826Q870 0 870 44V556Q870 600 826 600H44Q0 600 0 556V44Q0 0 44 0ZM44 30Q30 30 30 44V556Q30 570 44 570H826Q840 570 840 556V44Q840 30 826 30Z', 'fill="v(#46598f,#1b2549)" fill-rule="evenodd" stroke="#0b1128" stroke-width="3"')}${rect(9, 9, 852, 582, 36, 'fill="none" stroke="v(#dbe7ff/.8,#8fb4ff/.2)" stroke-width="2.5"')}${circle(15, 300, 6, 'fill="#8fb4ff"')}`,
  ),
  ui_ipad_2: picture(
    853,
    600,
    rect(20, 24, 813, 552, 18, 'fill="v(#182560,#0b1234)"') +
      Array.from({ length: 13 }, (_, line) =>
        rect(30 + line * 66, 30, 1.2, 540, 0, 'fill="#6f97ee" fill-opacity=".2"'),
      ).join('') +
      Array.from({ length: 9 }, (_, line) =>
        rect(26, 38 + line * 66, 800, 1.2, 0, 'fill="#6f97ee" fill-opacity=".2"'),
      ).join('') +
      strewnStars(90, 853, 600),
  ),

  // Slots of what is worn
  role_1: worn('astronaut-helmet'),
  role_2: worn('armor-vest'),
  role_3: worn('trousers'),
  role_4: worn('jet-pack'),
  role_5: worn('boots'),
  role_6: worn('grapple'),
  '12': picture(70, 70, glyph('grapple', 35, 35, 54, '#8fa9de', { opacity: 0.6 })),

  // Chests, mail and shop
  ui_renwu_2: picture(80, 80, lifted(model('Chest', 40, 40, 78), 2)),
  ui_renwu_3: picture(
    80,
    80,
    lifted(model('Chest', 40, 40, 78, { filter: 'fade(.15)' }), 2) + lifted(emoji('check-mark-button', 60, 60, 30), 1),
  ),
  ui_youjian_3: picture(64, 56, lifted(emoji('love-letter', 32, 27, 54), 2)),
  ui_youjian_5: picture(64, 56, lifted(emoji('envelope', 32, 27, 54, { filter: 'fade(.3)' }), 2)),
  ui_shangcheng_3: picture(150, 150, lifted(emoji('wrapped-gift', 75, 74, 128), 4)),
  ui_shangcheng_4: picture(64, 64, lifted(emoji('glowing-star', 32, 31, 56), 2)),
  ui_shangcheng_5: picture(64, 64, lifted(emoji('crossed-swords', 32, 31, 54), 2)),
  ui_shangcheng_6: picture(64, 64, lifted(emoji('compass', 32, 31, 54), 2)),
  ui_czlhe_1: picture(
    360,
    280,
    circle(180, 140, 136, 'fill="r(#fff3c4/.95,#ffdc7a@.5/.4,#ffdc7a/0)"') +
      lifted(emoji('wrapped-gift', 180, 148, 220, { filter: 'hue(255)' }), 6) +
      emoji('sparkles', 290, 60, 80) +
      emoji('coin', 70, 220, 64) +
      emoji('gem-stone', 292, 226, 66),
  ),

  hammer: picture(76, 76, lifted(emoji('hammer', 38, 37, 68), 2)),

  // The merchant
  ui_new_12: picture(
    270,
    300,
    glass(0, 0, 270, 300, 26, 0.9) + circle(135, 130, 112, 'fill="r(#ffd87a/.6,#8a5cff@.6/.25,#8a5cff/0)"'),
  ),
  ui_new_13: picture(240, 270, lifted(view('merchant', 0, 0, 240, 270), 5)),

  // After a raid
  ui_bz_3: framed('held', 300, 220, 26),
  ui_bz_4: framed('ruined', 300, 220, 26),
  ui_fuhuo1: picture(130, 110, lifted(emoji('backhand-index-pointing-left-light', 65, 54, 108), 3)),

  // Ways to play
  mode_ui_03: framed('survive', 440, 420),
  mode_ui_04: framed('create', 440, 420),

  // Illustrations of the survival guide
  help_fall: framed('fall', 260, 190, 22),
  help_oxygen: framed('oxygen', 260, 190, 22),
  help_food: framed('food', 260, 190, 22),
  help_monster: framed('fight', 260, 190, 22),
  help_dig: framed('dig', 260, 190, 22),
  help_chest: framed('treasure', 260, 190, 22),
  arrow_green: picture(56, 56, at(28, 28, sign(arrow(40), GREEN, 2.5))),
};
