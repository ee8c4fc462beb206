import { seedDice } from './dice';
import { encodeMp3, encodeOgg } from './encode';
import { levelled, master } from './master';
import { loudness, phoneLoudness } from './measure';
import { resampled } from './resampled';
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

/** Samples a second of music: it plays from memory as it is here, and there are minutes of it. */
const MUSIC_RATE = 32000;

export function toMp3({ channels, loops }: Rendered): Promise<Uint8Array> {
  if (channels.length === 1) return encodeMp3(channels, { loops });
  const circles = channels.map((samples) => resampled(samples, MUSIC_RATE));
  return encodeMp3(circles, { loops, rate: MUSIC_RATE, quality: 5.5 });
}

/** A sound's files by their endings. Apps play effects as .ogg, all others play .mp3. */
export async function encode(rendered: Rendered): Promise<Record<string, Uint8Array>> {
  const mp3 = await toMp3(rendered);
  return rendered.channels.length === 1 ? { mp3, ogg: await encodeOgg(rendered.channels) } : { mp3 };
}
