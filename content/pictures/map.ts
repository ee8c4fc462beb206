/*
 * Collects the map's pictures in one record, built once when the module loads. Each entry joins
 * its layers back to front and states its own size; the close button is taken over ready-made from
 * the other buttons. A ruin is a full-size view clipped to a rounded frame, with two strokes on
 * the same outline: 10 wide and dark, then 5 wide and light, so that 2.5 of the dark one stays
 * visible on either side.
 */
import { buttons } from './GameUI/buttons';
import { emoji, lifted, model, view } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { circle, glass, path, rect, within } from './kit/shapes';

/** A ruin, as its visitors find it. */
const ruin = (number: number) =>
  picture(
    254,
    254,
    within(8, 8, 238, 238, 34, view(`ruins${number}`, 0, 0, 254, 254)) +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="#10172e" stroke-opacity=".5" stroke-width="10"') +
      rect(8, 8, 238, 238, 34, 'fill="none" stroke="v(#ffffff,#a9c8ff)" stroke-width="5"'),
  );

/**
 * The keys are the names by which pictures are found, and the Record type does not catch a
 * misspelled one. The background's dashed circles centre on y 1050, 300 below the lower edge, so
 * they appear as arcs: 300 * 1.9 gives a radius of 570 and a top at y 480.
 */
export const pictures: Pictures = {
  map_bg: picture(
    1334,
    750,
    view('heavens', 0, 0, 1334, 750) +
      rect(0, 0, 1334, 750, 0, 'fill="v(#070b22/.45,#070b22@.5/.15,#070b22/.55)"') +
      [150, 300, 460]
        .map((r) =>
          circle(
            667,
            1050,
            r * 1.9,
            'fill="none" stroke="#8fb4ff" stroke-opacity=".2" stroke-width="2" stroke-dasharray="3 12"',
          ),
        )
        .join(''),
  ),
  map_ui_1: picture(
    400,
    400,
    circle(200, 200, 196, 'fill="r(#ffe08a@.55/0,#ffc23c@.78/.5,#ffb02e/0)"') +
      circle(200, 200, 152, 'fill="none" stroke="v(#fff3b8,#ff9b1e)" stroke-width="7" stroke-dasharray="70 16"'),
  ),
  map_ui_2: picture(300, 300, model('planet_dark', 150, 150, 306)),
  map_ui_3: picture(300, 300, model('planet_pale', 150, 150, 306)),
  map_ui_4: picture(
    420,
    420,
    model('planet_home', 210, 210, 430) + lifted(emoji('house-with-garden', 210, 200, 140), 6),
  ),
  map_ui_player: picture(
    128,
    150,
    `<g filter="drop(0,4,4,#050a1e,.5)">${path('M64 146L46 116H32Q8 116 8 92V28Q8 4 32 4H96Q120 4 120 28V92Q120 116 96 116H82Z', 'fill="v(#ffd873,#ff8f1c)" stroke="#ffffff" stroke-width="5" stroke-linejoin="round"')}</g>`,
  ),
  map_icon_1: picture(96, 96, lifted(emoji('locked', 48, 46, 84), 3)),
  map_icon_2: picture(96, 96, lifted(emoji('rocket', 48, 46, 84), 3)),
  map_bt_X: buttons.backpack_bt_X,
  map1_3: picture(128, 128, lifted(emoji('classical-building', 64, 62, 104, { filter: 'tint(#d9c8ff)' }), 4)),
  ui_yij_bg: picture(254, 254, glass(0, 0, 254, 254, 40, 0.95)),
  ...Object.fromEntries([1, 2, 3, 4, 5, 6].map((number) => [`ui_yij_${number}`, ruin(number)])),
};
