import { Effects } from './Effects';
import { Music } from './Music';
import { SoundDevice } from './SoundDevice';

const device = new SoundDevice();
export const music = new Music(device);
export const sound = new Effects(device, music);
