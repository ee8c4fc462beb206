import { spectrum } from '../../content/pipeline/sound/measure';
import { SoundManager } from '../../src/core/SoundManager';
import { SoundSettings } from '../../src/core/SoundSettings';
import { Label, music, sound, stage } from '../../src/engine';
import { AdapterTable } from '../../src/game/tables/AdapterTable';
import { meetHost } from '../../src/platform/GetSDK';

export interface FightMix {
  /** dB, also between the samples. */
  peak: number;
  /** The power of each half octave while the player cries out, hit by hit. */
  hits: number[][];
}

declare global {
  interface Window {
    /** Takes the place of what the page would play to. */
    mixer: OfflineAudioContext;
    mixFight(isPainSilent: boolean): Promise<FightMix>;
  }
}

const RATE = 48000;
const SECONDS = 24;
/** Samples of a cry. */
const CRY = 8192;
const LOWEST = 300;
const HALF_OCTAVES = 9;
const PAIN = 'Hit3';

/** Who shoots, roars and bursts: from the first time on, every so many seconds. */
const FIGHT: readonly [name: string, first: number, every: number][] = [
  ['mg_fire', 1, 0.15],
  ['dangdang_hit1', 1.2, 0.45],
  ['dongdong_projectile_throw', 1.5, 1.1],
  ['dingding_boom', 2.6, 2.9],
  [PAIN, 2.03, 1.97],
];

// The same chances each time, so that two mixes differ by the cries alone.
let seed = 1;
Math.random = () => {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
};

const pause = () => new Promise((next) => setTimeout(next, 4));

window.mixFight = async (isPainSilent) => {
  const { mixer } = window;
  meetHost(AdapterTable);
  SoundSettings.AllowSound = true;
  SoundSettings.AllowMusic = true;

  const decode = mixer.decodeAudioData;
  mixer.decodeAudioData = async (bytes: ArrayBuffer) => {
    const cry = await decode.call(mixer, bytes);
    if (isPainSilent) cry.getChannelData(0).fill(0);
    return cry;
  };
  await sound.load([SoundManager.getUrl(PAIN)]);
  mixer.decodeAudioData = decode;
  await SoundManager.LoadSounds();
  SoundManager.MusicNow = SoundManager.CombatMusic;
  SoundManager.PlayMusic();
  while (!Reflect.get(music, 'performance')) await pause();

  const moments = new Map<number, string[]>();
  for (const [name, first, every] of FIGHT) {
    for (let at = first; at < SECONDS - 1; at += every) {
      // The mixer can be held at whole blocks only.
      const time = (Math.round((at * RATE) / 128) * 128) / RATE;
      moments.set(time, [...(moments.get(time) ?? []), name]);
    }
  }
  for (const [time, names] of moments) {
    void mixer.suspend(time).then(async () => {
      for (const name of names) SoundManager.PlaySound(name);
      await pause();
      await mixer.resume();
    });
  }
  const mixed = await mixer.startRendering();
  const left = mixed.getChannelData(0);
  const cries = [...moments].filter(([, names]) => names.includes(PAIN));
  return { peak: await peakOf(mixed), hits: cries.map(([time]) => halfOctaves(left, Math.round(time * RATE))) };
};

function halfOctaves(samples: Float32Array, start: number): number[] {
  const powers = spectrum(samples, start, CRY);
  const edge = (n: number) => Math.round((LOWEST * 2 ** (n / 2) * CRY) / RATE);
  return Array.from({ length: HALF_OCTAVES }, (_, n) =>
    powers.subarray(edge(n), edge(n + 1)).reduce((sum, power) => sum + power, 0),
  );
}

async function peakOf(mixed: AudioBuffer): Promise<number> {
  const fine = new OfflineAudioContext(2, mixed.length * 4, RATE * 4);
  const source = new AudioBufferSourceNode(fine, { buffer: mixed });
  source.connect(fine.destination);
  source.start();
  const samples = await fine.startRendering();
  const peaks = [0, 1].map((side) =>
    samples.getChannelData(side).reduce((peak, one) => Math.max(peak, Math.abs(one)), 0),
  );
  return 20 * Math.log10(Math.max(...peaks));
}

stage.root.addChild(new Label('fight'));
