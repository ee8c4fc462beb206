/*
 * Draws the square cards that show the faces a player can choose from. Each card puts a model's
 * `_face` render over a background of two colours, and the keys of the table are the names under
 * which the pictures are found.
 */
import { model } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { circle, rect } from './kit/shapes';

/**
 * The layers are drawn from back to front: background, pale glow, face. The clip keeps all of them
 * inside the rounded corners, which the glow would otherwise cross.
 */
const card = (name: string, top: string, bottom: string) =>
  picture(
    140,
    140,
    `<clipPath id="card"><rect width="140" height="140" rx="24"/></clipPath><g clip-path="url(#card)">${rect(0, 0, 140, 140, 0, `fill="v(${top},${bottom})"`)}` +
      `${circle(70, 62, 72, 'fill="r(#ffffff/.5,#ffffff/0)"')}${model(`${name}_face`, 70, 76, 140)}</g>`,
  );

/** Who the player can be, by the skin table's picture suffixes. */
export const pictures: Pictures = {
  ui_pf_icon_1: card('Man', '#9fd8ff', '#3a6fd8'),
  ui_pf_icon_2: card('Woman', '#ffc0dc', '#b05fd8'),
  ui_pf_icon_100: card('Npc_06', '#ffc08a', '#d8452f'),
  ui_pf_icon_101: card('Npc_07', '#8affea', '#7a3fe0'),
  ui_pf_icon_102: card('Npc_12', '#e8ecff', '#7f8fd8'),
  ui_pf_icon_103: card('Npc_13', '#ffd0ea', '#f0609c'),
  ui_pf_icon_104: card('Npc_14', '#d8e4f0', '#5f7896'),
  ui_pf_icon_105: card('Npc_15', '#ffe6a0', '#c07a2a'),
  ui_pf_icon_106: card('Npc_08', '#b8c8ff', '#3a3fa8'),
  ui_pf_icon_107: card('Npc_09', '#b0ffd8', '#2f8fb8'),
  ui_pf_icon_108: card('Npc_10', '#fff0a8', '#f09a2f'),
  ui_pf_icon_109: card('Npc_11', '#a8b8d8', '#2a3458'),
  ui_pf_icon_10: card('Npc_17', '#ffb08a', '#d82f2f'),
  ui_pf_icon_11: card('Npc_16', '#ffd8b0', '#e8505f'),
};
