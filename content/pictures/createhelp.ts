import { hud } from './GameUI/hud';
import { emoji, lifted } from './kit/icons';
import { letters, logo } from './kit/lettering';
import { type Pictures, picture } from './kit/Picture';
import { INK, ORANGE } from './kit/palette';
import { arrow, at, circle, glass, isoBlock, line, paper, path, rect, sign } from './kit/shapes';

/** One page: what to do, shown in up to three steps. */
const page = (heading: string, ...steps: [art: string, text: string][]) => {
  const wide = 840 / steps.length;
  return picture(
    940,
    540,
    glass(0, 0, 940, 540, 38, 0.97) +
      paper(14, 84, 912, 442, 28) +
      logo(heading, 470, 44, 42, ORANGE) +
      steps
        .map(([art, text], index) => {
          const x = 50 + wide * (index + 0.5);
          const next = index < steps.length - 1 ? at(x + wide / 2, 270, sign(arrow(44), ORANGE, 2.5)) : '';
          return (
            rect(x - wide / 2 + 26, 130, wide - 52, 280, 26, 'fill="v(#2c4a9e,#182552)"') +
            at(x, 270, art) +
            letters(text, x, 460, 26, INK) +
            next
          );
        })
        .join(''),
  );
};

const icon = (name: string, x = 0, y = 0, size = 150) => lifted(emoji(name, x, y, size), 5);
const touch = (x: number, y: number) =>
  circle(x, y, 26, 'fill="#ffffff" fill-opacity=".25" stroke="#ffffff" stroke-width="4"') +
  lifted(emoji('backhand-index-pointing-up-light', x + 16, y + 34, 76, { turn: -20 }), 3);
const block = isoBlock(['#ffd8b0', '#e0985c', '#a86434'], 46);
/** A chosen cell of the hot bar. */
const slot = rect(-72, -72, 144, 144, 26, 'fill="#141d3c" stroke="#ffb44a" stroke-width="7"');

export const pictures: Pictures = {
  createhelp_1: page(
    '放置方块',
    [`${icon('backpack', 0, -10, 140)}${touch(10, 30)}`, '打开背包'],
    [`${slot}${at(0, 6, block)}`, '放进快捷栏'],
    [`${at(-34, 20, block)}${at(34, 20, block)}${at(0, -32, block)}${touch(10, 40)}`, '选中后点击放置'],
  ),
  createhelp_2: page(
    '移动与视角',
    [at(-78, -78, hud.battle_control1.art) + touch(0, -10), '左侧摇杆移动'],
    [
      path(
        'M-70 0H70',
        'stroke="#ffffff" stroke-opacity=".7" stroke-width="10" stroke-linecap="round" stroke-dasharray="2 20"',
      ) + touch(0, 0),
      '右侧滑动转向',
    ],
    [at(-48, -48, hud.battle_bt_sneak1.art) + touch(10, 20), '切换浮空'],
  ),
  createhelp_3: page(
    '拆除与分享',
    [`${at(0, 10, block)}${icon('hammer', 40, -30, 110)}`, '长按拆除'],
    [icon('floppy-disk', 0, 0, 130), '自动保存'],
    [icon('speech-balloon', 0, -10, 140), '在聊天里分享'],
  ),
  createarrow: picture(
    70,
    110,
    line('M18 14L54 55L18 96', '#10172e', 24, 0.55) + line('M18 14L54 55L18 96', 'v(#ffffff,#cfe0ff)', 15),
  ),
  createdot_1: picture(28, 28, circle(14, 14, 12, 'fill="v(#ffe08a,#ff9d1e)" stroke="#ffffff" stroke-width="3"')),
  createdot_2: picture(28, 28, circle(14, 14, 9, 'fill="#ffffff" fill-opacity=".45"')),
};
