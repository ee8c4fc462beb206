import { type Pictures, picture } from './kit/Picture';
import { at } from './kit/shapes';
import { pictures as pvp } from './pvp';

const chest = (level: number) => picture(120, 103, at(0, 0, pvp[`box${level}_1`].art, 0.5));

/** Chests of the daily activity, each richer than the one before. */
export const pictures: Pictures = { chest_01: chest(2), chest_02: chest(3), chest_loot: chest(5) };
