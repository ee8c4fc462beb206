import { model, shining } from './kit/icons';
import { letters, title } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { ORANGE } from './kit/palette';
import { circle, path, rect } from './kit/shapes';

const banner = (art: string, top: string, bottom: string) =>
  picture(
    560,
    210,
    rect(3, 3, 554, 204, 26, `fill="h(${bottom},${top}@.5,${bottom})" stroke="#ffe2a0" stroke-width="4"`) +
      Array.from(
        { length: 14 },
        (_, ray) =>
          `<g transform="rotate(${ray * 25.7} 280 105)">${path('M280 105L268 -20H292Z', 'fill="#ffffff" fill-opacity=".1"')}</g>`,
      ).join('') +
      circle(280, 105, 100, 'fill="r(#ffffff/.75,#ffffff@.5/.25,#ffffff/0)"') +
      art,
  );
const tag = (text: string) =>
  picture(
    130,
    44,
    path(
      'M4 4H126V40H4L18 22Z',
      'fill="v(#ff8a68,#e0302a)" stroke="#ffffff" stroke-width="3" stroke-linejoin="round"',
    ) + letters(text, 70, 22, 22, '#ffffff'),
  );

/** Offers to keep what was lent. */
export const pictures: Pictures = {
  ui_yjhd_1: title('永久拥有', ORANGE, 56),
  ui_yjhd_2: banner(`<g filter="drop(0,6,5,#050a1e,.5)">${model('Weapon14', 280, 86, 156)}</g>`, '#5fb4ff', '#2a3fa8'),
  ui_yjhd_3: banner(shining(model('Weapon11', 280, 86, 156)), '#ffb05f', '#b8352a'),
  ui_yjhd_6: tag('启航之剑'),
  ui_yjhd_7: tag('引力枪'),
};
