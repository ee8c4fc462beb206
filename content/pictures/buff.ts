import { emoji, lifted } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';
import { disc } from './kit/shapes';

export const pictures: Pictures = {
  icon_1: picture(56, 56, disc(28, 28, 27, 0.85) + lifted(emoji('thermometer', 28, 28, 40), 1.5)),
  img_1: picture(50, 50, lifted(emoji('thermometer', 25, 24, 46), 1.5)),
};
