/*
 * Lists every effect of the families and two pieces of music in one flat array, each with its
 * name, source, kind and level. Effects are rendered by renderEffect and music by renderMusic, but
 * both hide behind the same render(), so a caller need not tell them apart. Building the list
 * renders nothing.
 */
import { type Rendered, renderEffect, renderMusic } from '../pipeline/sound/render';
import { blockSounds } from './blocks';
import { combatMusic } from './combatMusic';
import { interfaceSounds } from './interface';
import { type Family, LEVELS, MUSIC_LEVELS } from './levels';
import { monsterSounds } from './monsters';
import { playerSounds } from './player';
import { stationMusic } from './stationMusic';
import { weaponSounds } from './weapons';

interface Listed {
  name: string;
  /** The file that it is written in. */
  module: string;
  kind: string;
  /** How loud it should be. */
  level: number;
  render(): Rendered;
}

/**
 * The keys end up as the module of each entry, so they must match the file names. Only kinds named
 * in LEVELS are read from a family, and one that it lacks adds nothing.
 */
const families: Record<string, Family> = {
  interface: interfaceSounds,
  player: playerSounds,
  weapons: weaponSounds,
  blocks: blockSounds,
  monsters: monsterSounds,
};

const piece = (name: string, module: string, level: number, compose: () => Float32Array[]): Listed => ({
  name,
  module,
  kind: 'music',
  level,
  render: () => renderMusic(name, compose, level),
});

/** All that the game plays. */
export const catalogue: readonly Listed[] = [
  ...Object.entries(families).flatMap(([module, family]) =>
    LEVELS.flatMap(([kind, level]) =>
      Object.entries(family[kind] ?? {}).map(([name, recipe]) => ({
        name,
        module,
        kind,
        level,
        render: () => renderEffect(name, recipe, level),
      })),
    ),
  ),
  piece('bgm_night_1', 'stationMusic', MUSIC_LEVELS.station, stationMusic),
  piece('combatBGM', 'combatMusic', MUSIC_LEVELS.combat, combatMusic),
];
