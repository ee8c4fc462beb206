import type { Bus } from './Bus';
import { Performance, type Place, type Suite } from './Performance';
import type { SoundDevice } from './SoundDevice';

/** Samples a second. What lies above 16 kHz nobody misses in music, and minutes of it take much memory. */
const RATE = 32000;

/** The one music, endless. It waits for the first press when it has to. */
export class Music {
  private readonly bus: Bus | undefined;
  private path = '';
  private reading: Promise<AudioBuffer | undefined> | undefined;
  private performance: Performance | undefined;
  /** Where the last piece was stopped. */
  private stopped: { path: string; place: Place } | undefined;

  constructor(private readonly device: SoundDevice) {
    this.bus = device.openBus();
  }

  play(path: string, suite: Suite = { parts: 1 }) {
    if (path === this.path) return;
    this.stop();
    this.path = path;
    const reading = this.read(path);
    this.reading = reading;
    void reading.then((buffer) => {
      if (this.reading !== reading) return;
      if (buffer && this.bus) {
        const place = this.stopped?.path === path ? this.stopped.place : undefined;
        this.performance = new Performance(buffer, this.bus.input, suite, place);
      } else this.stop();
    });
  }

  /** What was decoded goes with it: minutes of music take too much memory to be kept. */
  stop() {
    if (this.performance) this.stopped = { path: this.path, place: this.performance.end() };
    this.path = '';
    this.reading = undefined;
    this.performance = undefined;
  }

  /** Steps back, to a share of its volume, for as long as something else must be heard. */
  giveWay(seconds: number, share: number) {
    this.bus?.giveWay(seconds, share);
  }

  private read(path: string): Promise<AudioBuffer | undefined> {
    return this.device.read(path, this.device.context && new OfflineAudioContext(2, 1, RATE));
  }
}
