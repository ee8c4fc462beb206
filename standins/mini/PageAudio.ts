import { hears, tell } from './pageCalls';

let count = 0;

/** The page plays what the host's stand-in lets sound. */
export class PageAudio {
  onended: (() => void) | undefined;
  loop = false;
  volume = 1;
  currentTime = 0;
  private readonly id = count++;

  constructor(readonly src: string) {
    hears(`ended ${this.id}`)(() => this.onended?.());
  }

  async play() {
    const { id, src, loop, volume } = this;
    tell('play', { id, src, loop, volume });
  }

  pause() {
    tell('pause', { id: this.id });
  }
}
