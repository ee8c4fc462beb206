import { view } from './kit/icons';
import { type Pictures, picture } from './kit/Picture';

/** What stands for the game outside of it. */
export const pictures: Pictures = { Icon: picture(512, 512, view('icon', 0, 0, 512, 512)) };
