import { files } from './Files';
import { loader } from './Loader';

interface PlayOptions {
  /** How often it plays; 0 for ever. */
  loops?: number;
  volume?: number;
  onEnd?: () => void;
}

/** One group of sounds with a volume and a mute of its own. */
class Channel {
  private gain: GainNode | undefined;
  private level = 1;
  private silent = false;

  constructor(private readonly device: SoundDevice) {}

  get volume(): number {
    return this.level;
  }

  set volume(value: number) {
    this.level = value;
    this.apply();
  }

  get muted(): boolean {
    return this.silent;
  }

  set muted(value: boolean) {
    this.silent = value;
    this.apply();
  }

  protected start(
    buffer: AudioBuffer,
    { loops = 1, volume = 1, onEnd }: PlayOptions,
  ): AudioBufferSourceNode | undefined {
    const { context } = this.device;
    if (!context) return undefined;
    if (!this.gain) {
      this.gain = context.createGain();
      this.gain.connect(context.destination);
      this.apply();
    }
    const source = context.createBufferSource();
    source.buffer = buffer;
    source.loop = loops !== 1;
    const own = context.createGain();
    own.gain.value = volume;
    source.connect(own).connect(this.gain);
    source.onended = () => {
      own.disconnect();
      onEnd?.();
    };
    source.start();
    if (loops > 1) source.stop(context.currentTime + buffer.duration * loops);
    return source;
  }

  private apply() {
    if (this.gain) this.gain.gain.value = this.silent ? 0 : this.level;
  }
}

/** The browser's audio. It plays nothing before the player's first press. */
class SoundDevice {
  readonly context: AudioContext | undefined =
    typeof AudioContext === 'undefined' ? undefined : new AudioContext({ latencyHint: 'interactive' });
  private readonly buffers = new Map<string, Promise<AudioBuffer | undefined>>();

  constructor() {
    if (!this.context) return;
    const wake = () => {
      if (!this.awake) void this.context?.resume();
    };
    for (const press of ['pointerdown', 'keydown', 'touchend']) globalThis.addEventListener?.(press, wake);
  }

  get awake(): boolean {
    return this.context?.state === 'running';
  }

  buffer(path: string): Promise<AudioBuffer | undefined> {
    const known = this.buffers.get(path);
    if (known) return known;
    const read = files
      .read(loader.urlOf(path))
      .then((bytes) => this.context?.decodeAudioData(bytes))
      .catch((fault) => {
        console.error(`Can't play ${path}`, fault);
        // The next time it may be there.
        this.forget(path);
        return undefined;
      });
    this.buffers.set(path, read);
    return read;
  }

  forget(path: string) {
    this.buffers.delete(path);
  }
}

/** Sound effects. One that comes while the browser still holds sound back is dropped. */
class Effects extends Channel {
  private readonly playing = new Map<string, Set<AudioBufferSourceNode>>();

  constructor(private readonly audio: SoundDevice) {
    super(audio);
  }

  play(path: string, options: PlayOptions = {}) {
    if (!this.audio.awake) return;
    const sources = this.playing.get(path) ?? new Set();
    this.playing.set(path, sources);
    void this.audio.buffer(path).then((buffer) => {
      // Stopped before it was read.
      if (!buffer || this.playing.get(path) !== sources) return;
      const source = this.start(buffer, {
        ...options,
        onEnd: () => {
          if (source) sources.delete(source);
          options.onEnd?.();
        },
      });
      if (source) sources.add(source);
    });
  }

  stop(path?: string) {
    for (const one of path === undefined ? [...this.playing.keys()] : [path]) {
      const sources = this.playing.get(one);
      this.playing.delete(one);
      for (const source of sources ?? []) source.stop();
    }
  }
}

/** The one music track, looping. It waits for the first press when it has to. */
class Music extends Channel {
  private path = '';
  private reading: Promise<AudioBuffer | undefined> | undefined;
  private source: AudioBufferSourceNode | undefined;

  constructor(private readonly audio: SoundDevice) {
    super(audio);
  }

  play(path: string) {
    if (path === this.path) return;
    this.stop();
    this.path = path;
    const reading = this.audio.buffer(path);
    this.reading = reading;
    void reading.then((buffer) => {
      if (this.reading !== reading) return;
      if (buffer) this.source = this.start(buffer, { loops: 0 });
      else this.stop();
    });
  }

  stop() {
    // Minutes of music take too much memory to be kept.
    this.audio.forget(this.path);
    this.path = '';
    this.reading = undefined;
    this.source?.stop();
    this.source = undefined;
  }
}

const device = new SoundDevice();
export const sound = new Effects(device);
export const music = new Music(device);
