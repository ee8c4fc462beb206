import type { Music } from './Music';
import type { SoundDevice } from './SoundDevice';

export interface PlayOptions {
  /** How often it plays; 0 for ever. */
  loops?: number;
  volume?: number;
  /** Comes out a little different each time. */
  varies?: boolean;
  /** The music gives way to it. */
  isWarning?: boolean;
  onEnd?: () => void;
}

interface Voice {
  source: AudioBufferSourceNode;
  gain: GainNode;
  begins: number;
}

/** Of one file at a time. */
const VOICES = 4;
/** Seconds between two voices of a file: together they would add up to one sound that is far too loud. */
const GAP = 0.04;
const FADE = 0.03;
const PITCH_RANGE = 0.04;
/** dB. */
const VOLUME_RANGE = 1.5;

const within = (range: number) => (2 * Math.random() - 1) * range;

/** Sound effects. One that comes while the browser still holds sound back is dropped. */
export class Effects {
  private readonly bus: GainNode | undefined;
  private readonly buffers = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly playing = new Map<string, Voice[]>();

  constructor(
    private readonly device: SoundDevice,
    private readonly music: Music,
  ) {
    this.bus = device.openBus();
  }

  set muted(value: boolean) {
    if (this.bus) this.bus.gain.value = value ? 0 : 1;
  }

  play(path: string, options: PlayOptions = {}) {
    if (!this.device.awake) return;
    const voices = this.playing.get(path) ?? [];
    this.playing.set(path, voices);
    void this.buffer(path).then((buffer) => {
      // Else it was stopped before it was read.
      if (buffer && this.playing.get(path) === voices) this.start(buffer, voices, options);
    });
  }

  stop(path: string) {
    const voices = this.playing.get(path) ?? [];
    this.playing.delete(path);
    for (const voice of voices) this.fadeOut(voice);
  }

  private buffer(path: string): Promise<AudioBuffer | undefined> {
    const known = this.buffers.get(path);
    if (known) return known;
    const read = this.device.read(path).then((buffer) => {
      // The next time it may be there.
      if (!buffer) this.buffers.delete(path);
      return buffer;
    });
    this.buffers.set(path, read);
    return read;
  }

  private start(buffer: AudioBuffer, voices: Voice[], options: PlayOptions) {
    const { context } = this.device;
    if (!context || !this.bus) return;
    const now = context.currentTime;
    const begins = Math.max(now, (voices.at(-1)?.begins ?? Number.NEGATIVE_INFINITY) + GAP);
    // So many at once that nobody would miss this one.
    if (begins > now + (VOICES - 0.5) * GAP) return;
    const [oldest] = voices;
    if (oldest && voices.length === VOICES) {
      voices.shift();
      this.fadeOut(oldest);
    }

    const { loops = 1, volume = 1, varies = false, isWarning = false, onEnd } = options;
    const source = new AudioBufferSourceNode(context, {
      buffer,
      loop: loops !== 1,
      playbackRate: varies ? 1 + within(PITCH_RANGE) : 1,
    });
    const gain = new GainNode(context, { gain: volume * (varies ? 10 ** (within(VOLUME_RANGE) / 20) : 1) });
    source.connect(gain).connect(this.bus);
    const voice = { source, gain, begins };
    source.onended = () => {
      gain.disconnect();
      if (voices.includes(voice)) voices.splice(voices.indexOf(voice), 1);
      onEnd?.();
    };
    source.start(begins);
    if (loops > 1) source.stop(begins + buffer.duration * loops);
    voices.push(voice);
    if (isWarning) this.music.giveWay(buffer.duration);
  }

  private fadeOut({ source, gain }: Voice) {
    const now = this.device.context?.currentTime ?? 0;
    gain.gain.setTargetAtTime(0, now, FADE / 5);
    source.stop(now + FADE);
  }
}
