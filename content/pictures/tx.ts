/*
 * Draws square portraits of players and the two frames that go with them. The portraits share one
 * builder, which takes background colours and a finished face; the frames are drawn from plain
 * shapes.
 */
import { model } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { circle, glass, rect } from './kit/shapes';

/**
 * The rounded clip goes around background, glow and face together, because the glow, centred near
 * the upper left corner, reaches beyond the square.
 */
const portrait = (back: string, art: string) =>
  picture(
    128,
    128,
    `<clipPath id="round"><rect width="128" height="128" rx="26"/></clipPath><g clip-path="url(#round)">${rect(0, 0, 128, 128, 0, `fill="d(${back})"`)}${circle(36, 26, 60, 'fill="r(#ffffff/.35,#ffffff/0)"')}${art}</g>`,
  );

/** Faces of players and their frames. */
export const pictures: Pictures = {
  tx_1: portrait('#7cc8ff,#3a5fd8', model('Man_face', 64, 70, 128)),
  tx_2: portrait('#ffb0d0,#a04fd0', model('Woman_face', 64, 70, 128)),
  '1': portrait('#ffe08a,#ff8f4a', model('Npc_04_face', 64, 70, 128)),
  '2': portrait('#a8f0c0,#2f9b8c', model('Npc_02_face', 64, 70, 128)),
  txk_2: picture(110, 110, glass(0, 0, 110, 110, 26, 0.9)),
  txk_1: picture(
    110,
    110,
    rect(4, 4, 102, 102, 24, 'fill="none" stroke="#10172e" stroke-opacity=".6" stroke-width="8"') +
      rect(4, 4, 102, 102, 24, 'fill="none" stroke="v(#ffffff,#8fb4ff)" stroke-width="4.5"'),
  ),
};
