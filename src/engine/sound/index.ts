/*
 * Builds one device that music and effects share; effects also get the music to quieten it.
 */
import { Effects } from './Effects';
import { Music } from './Music';
import { SoundDevice } from './SoundDevice';

export type { Suite } from './Performance';
export { type Voice, Voices } from './Voices';

const device = new SoundDevice();
export const music = new Music(device);
export const sound = new Effects(device, music);
