import { files } from '../io/Files';
import { loader } from '../io/Loader';

/** Many sounds at once are pressed together rather than torn; one alone passes as it is. */
const COMPRESSION = { threshold: -10, knee: 6, ratio: 12, attack: 0.002, release: 0.15 };

/** The browser's audio. It plays nothing before the player's first press. */
export class SoundDevice {
  readonly context = typeof AudioContext === 'undefined' ? undefined : new AudioContext({ latencyHint: 'interactive' });
  private readonly output: AudioNode | undefined;

  constructor() {
    if (!this.context) return;
    this.output = new DynamicsCompressorNode(this.context, COMPRESSION);
    this.output.connect(this.context.destination);
    const wake = () => {
      if (!this.awake) void this.context?.resume();
    };
    for (const press of ['pointerdown', 'keydown', 'touchend']) globalThis.addEventListener?.(press, wake);
  }

  get awake(): boolean {
    return this.context?.state === 'running';
  }

  /** A volume that all goes through that is connected to it. */
  openBus(): GainNode | undefined {
    if (!this.context || !this.output) return undefined;
    const bus = new GainNode(this.context);
    bus.connect(this.output);
    return bus;
  }

  async read(path: string, decoder: BaseAudioContext | undefined = this.context): Promise<AudioBuffer | undefined> {
    try {
      return await decoder?.decodeAudioData(await files.read(loader.urlOf(path)));
    } catch (fault) {
      console.error(`Can't play ${path}`, fault);
      return undefined;
    }
  }
}
