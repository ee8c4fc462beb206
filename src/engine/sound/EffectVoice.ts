import type { Voice } from './Voices';

interface Settings {
  loops: number;
  volume: number;
  /** From -1, the left, to 1. */
  pan: number;
  /** How fast it runs, and so how high it sounds. */
  rate: number;
}

const FADE = 0.03;

/** An effect being played. */
export class EffectVoice implements Voice {
  private readonly source: AudioBufferSourceNode;
  private readonly gain: GainNode;

  constructor(output: AudioNode, buffer: AudioBuffer, begins: number, { loops, volume, pan, rate }: Settings) {
    const { context } = output;
    this.source = new AudioBufferSourceNode(context, { buffer, loop: loops !== 1, playbackRate: rate });
    // Panned to the middle a sound would be softer than one that isn't panned at all.
    this.gain = new GainNode(context, { gain: pan ? volume * Math.SQRT2 : volume });
    this.source.connect(this.gain);
    if (pan) this.gain.connect(new StereoPannerNode(context, { pan })).connect(output);
    else this.gain.connect(output);
    this.source.start(begins);
    if (loops > 1) this.source.stop(begins + buffer.duration * loops);
  }

  set onEnded(handler: () => void) {
    this.source.onended = () => {
      this.gain.disconnect();
      handler();
    };
  }

  end() {
    const now = this.gain.context.currentTime;
    this.gain.gain.setTargetAtTime(0, now, FADE / 5);
    this.source.stop(now + FADE);
  }
}
