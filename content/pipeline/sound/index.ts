export { type Curve, follow } from './Curve';
export { random } from './dice';
export { keep } from './keep';
export { note } from './note';
export { BAR, type Chord, harmony, type Note, phrase } from './phrase';
export { mix, Sound } from './Sound';
export { fm, type Material, noise, strewn, struck, tone, voice } from './sources';
export { Track } from './Track';
