import { seedDice } from './dice';
import { encodeMp3 } from './encode';
import { master } from './master';
import type { Sound } from './Sound';

export interface Rendered {
  channels: Float32Array[];
  loops: boolean;
}

export function renderEffect(name: string, recipe: () => Sound): Rendered {
  seedDice(name);
  const sound = recipe();
  return { channels: [master(sound)], loops: sound.loops };
}

export function renderMusic(name: string, compose: () => Float32Array[]): Rendered {
  seedDice(name);
  return { channels: compose(), loops: true };
}

export function toMp3({ channels, loops }: Rendered): Promise<Uint8Array> {
  return encodeMp3(channels, { loops, quality: channels.length === 2 ? 5.5 : 5 });
}
