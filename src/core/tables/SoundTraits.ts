import type { Suite } from '../../engine';
import { NoteTable } from './NoteTable';

interface Traits {
  /** Its notes fit those of the music, so that it never changes its pitch. */
  isTuned?: boolean;
  /** How many files it has: the one of its name, then those with 2, 3 and so on behind it. */
  variants?: number;
  /** The music gives way to it. */
  isWarning?: boolean;
  /** The music falls silent under it, since the two are in different keys. */
  endsMusic?: boolean;
  /** All else gives way to it. */
  isForemost?: boolean;
  /** What parts a piece of music has. */
  suite?: Suite;
}

/** What is special about some of the sounds, by their files' names without the extension. */
export const SoundTraits: Readonly<Record<string, Traits>> = {
  bgm_night_1: { suite: { parts: 5, hasRest: true } },
  Button: { isTuned: true },
  button_click: { isTuned: true },
  longclick: { isTuned: true },
  getitem: { isTuned: true },
  ...Object.fromEntries(NoteTable.map((name) => [name, { isTuned: true }])),
  UI_zz: { isTuned: true },
  done_wood: { isTuned: true },
  done_stone: { isTuned: true },
  done_sand: { isTuned: true },
  done_glass: { isTuned: true },
  rare: { isTuned: true },
  merchant: { isTuned: true },
  probe_back: { isTuned: true },
  mended: { isTuned: true },
  Djs: { isTuned: true },
  speech: { isTuned: true },
  Rocket_clock: { isTuned: true },
  SFX_Weapon_MAX: { isTuned: true },
  raid_over: { isTuned: true, isWarning: true },
  warning: { isTuned: true, isWarning: true },
  Win: { isTuned: true, isWarning: true, endsMusic: true },
  SFX_Hurt: { isForemost: true },
  hg_fire: { variants: 3 },
  rf_fire: { variants: 3 },
  mg_fire: { variants: 3 },
  step_stone: { variants: 3 },
  step_wood: { variants: 3 },
  step_sand: { variants: 3 },
  step_grass: { variants: 3 },
  step_snow: { variants: 3 },
  level_up: { isTuned: true },
  low_air: { isWarning: true },
  Fail: { isTuned: true, isWarning: true },
};
