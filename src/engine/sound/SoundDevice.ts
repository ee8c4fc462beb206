import { files } from '../io/Files';
import { loader } from '../io/Loader';
import { Bus } from './Bus';

/** Many sounds at once are pressed together rather than torn. In return it lifts all by 4.3 dB, one alone too. */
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
    globalThis.document?.addEventListener('visibilitychange', () => {
      if (!document.hidden) void this.startAnew();
    });
  }

  get awake(): boolean {
    return this.context?.state === 'running';
  }

  /** After another app was in front, Safari may say that the sound runs while its clock stands. */
  private async startAnew() {
    if (!this.context || !this.awake) return;
    await this.context.suspend();
    await this.context.resume();
  }

  openBus(): Bus | undefined {
    return this.output && new Bus(this.output);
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
