import { combatMusic } from './combatMusic';
import { stationMusic } from './stationMusic';

/** The music by the name of its file, with the module that it is written in. */
export const music: Record<string, { module: string; compose: () => Float32Array[] }> = {
  bgm_night_1: { module: 'stationMusic', compose: stationMusic },
  combatBGM: { module: 'combatMusic', compose: combatMusic },
};
