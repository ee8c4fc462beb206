export { type Curve, follow } from './Curve';
export { random } from './dice';
export { note } from './note';
export { mix, Sound } from './Sound';
export { fm, type Material, noise, strewn, struck, tone, voice } from './sources';
