/*
 * Gathers the sounds of five modules into one table, keyed by family, without calling or rendering
 * any of them.
 */
import { blockSounds } from './blocks';
import { interfaceSounds } from './interface';
import { monsterSounds } from './monsters';
import { playerSounds } from './player';
import type { Recipes } from './Recipes';
import { weaponSounds } from './weapons';

export const effectFamilies: Record<string, Recipes> = {
  interface: interfaceSounds,
  player: playerSounds,
  weapons: weaponSounds,
  blocks: blockSounds,
  monsters: monsterSounds,
};
