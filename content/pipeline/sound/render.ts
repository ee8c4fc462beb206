import { seedDice } from './dice';
import { encodeMp3 } from './encode';
import { levelled, master } from './master';
import { loudness, phoneLoudness } from './measure';
import type { Sound } from './Sound';

export interface Rendered {
  channels: Float32Array[];
  loops: boolean;
  /** Of an effect as a phone plays it, of music as good speakers do. */
  loudness: number;
}

export function renderEffect(name: string, recipe: () => Sound, level: number): Rendered {
  seedDice(name);
  const sound = recipe();
  const samples = master(sound, level);
  return { channels: [samples], loops: sound.loops, loudness: phoneLoudness(samples) };
}

export function renderMusic(name: string, compose: () => Float32Array[], level: number): Rendered {
  seedDice(name);
  const channels = levelled(compose(), level);
  return { channels, loops: true, loudness: loudness(channels) };
}

export function toMp3({ channels, loops }: Rendered): Promise<Uint8Array> {
  return encodeMp3(channels, { loops, quality: channels.length === 2 ? 5.5 : 5 });
}
