import { Bus } from './Bus';
import { EffectVoice } from './EffectVoice';
import type { Music } from './Music';
import type { SoundDevice } from './SoundDevice';
import { Voices } from './Voices';

export interface PlayOptions {
  /** How often it plays; 0 for ever. */
  loops?: number;
  volume?: number;
  /** From -1, the left, to 1. */
  pan?: number;
  /** Comes out a little different each time. */
  varies?: boolean;
  /** The music gives way to it. */
  isWarning?: boolean;
  /** The music falls silent under it, and waits a while. */
  endsMusic?: boolean;
  /** All else gives way to it. */
  isForemost?: boolean;
  onEnd?: () => void;
}

const PITCH_RANGE = 0.04;
/** dB. */
const VOLUME_RANGE = 1.5;
/** The part of its volume that the music keeps under a warning. */
const BEHIND = 0.5;
/** The part of their volume that all others keep under a foremost sound: they are 4 dB softer. */
const ASIDE = 0.63;
/** Seconds of silence between a sound that ends the music and its return. */
const SILENCE = 3;
/** Seconds. A sound this short is dropped if it comes this late, since what it belongs to is over. */
const SHORT = 1;
const LATE = 0.15;
/** Files that are read ahead at one time. */
const AT_ONCE = 8;

const within = (range: number) => (2 * Math.random() - 1) * range;

/** Sound effects. While the browser holds sound back they are dropped, but for that of the press that ends this. */
export class Effects {
  private readonly output: Bus | undefined;
  /** Where all sounds play but the foremost ones. */
  private readonly crowd: Bus | undefined;
  private readonly buffers = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly playing = new Map<string, Voices>();
  /** The last one that was held back. */
  private held: { path: string; options: PlayOptions; asked: number } | undefined;

  constructor(
    private readonly device: SoundDevice,
    private readonly music: Music,
  ) {
    this.output = device.openBus();
    this.crowd = this.output && new Bus(this.output.input);
    device.context?.addEventListener('statechange', () => this.playHeld());
  }

  set muted(value: boolean) {
    if (this.output) this.output.muted = value;
  }

  /** Reads them ahead, the first ones first, so that they come at once when they are played. */
  async load(paths: readonly string[]) {
    if (!this.output) return;
    const left = paths.values();
    const readOn = async () => {
      for (const path of left) await this.buffer(path);
    };
    await Promise.all(Array.from({ length: AT_ONCE }, readOn));
  }

  play(path: string, options: PlayOptions = {}) {
    const { context, awake } = this.device;
    if (!context) return;
    if (!awake) {
      this.held = { path, options, asked: performance.now() };
      return;
    }
    const voices = this.playing.get(path) ?? new Voices();
    this.playing.set(path, voices);
    const asked = context.currentTime;
    void this.buffer(path).then((buffer) => {
      // With other voices in their place, the sound was stopped before it was read.
      if (!buffer || this.playing.get(path) !== voices) return;
      const mayBeLate = options.loops === 0 || options.isWarning || buffer.duration > SHORT;
      if (mayBeLate || context.currentTime - asked < LATE) this.start(buffer, voices, options);
    });
  }

  stop(path: string) {
    if (this.held?.path === path) this.held = undefined;
    const voices = this.playing.get(path);
    this.playing.delete(path);
    voices?.end();
  }

  /** The device wakes a moment after the press. */
  private playHeld() {
    const { held } = this;
    if (!held || !this.device.awake) return;
    this.held = undefined;
    if (performance.now() - held.asked < LATE * 1000) this.play(held.path, held.options);
  }

  private buffer(path: string): Promise<AudioBuffer | undefined> {
    const known = this.buffers.get(path);
    if (known) return known;
    const read = this.device.read(path).then((buffer) => {
      // A file that failed is asked for again the next time.
      if (!buffer) this.buffers.delete(path);
      return buffer;
    });
    this.buffers.set(path, read);
    return read;
  }

  private start(buffer: AudioBuffer, voices: Voices, options: PlayOptions) {
    const { output, crowd } = this;
    if (!output || !crowd) return;
    const begins = voices.next(output.input.context.currentTime);
    if (begins === undefined) return;
    const { loops = 1, volume = 1, pan = 0, varies = false, isForemost = false, onEnd } = options;
    const voice = new EffectVoice((isForemost ? output : crowd).input, buffer, begins, {
      loops,
      volume: volume * (varies ? 10 ** (within(VOLUME_RANGE) / 20) : 1),
      pan,
      rate: varies ? 1 + within(PITCH_RANGE) : 1,
    });
    voice.onEnded = () => {
      voices.remove(voice);
      onEnd?.();
    };
    voices.add(voice, begins);
    this.makeRoom(buffer.duration, options);
  }

  /** Makes the music and the other sounds softer under one that must be heard. */
  private makeRoom(seconds: number, { isWarning, endsMusic, isForemost }: PlayOptions) {
    if (endsMusic) this.music.giveWay(seconds + SILENCE, 0);
    else if (isWarning) this.music.giveWay(seconds, BEHIND);
    if (!isForemost) return;
    this.music.giveWay(seconds, ASIDE);
    this.crowd?.giveWay(seconds, ASIDE);
  }
}
