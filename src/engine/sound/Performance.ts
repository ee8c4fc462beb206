/** A moment in a piece of music: which of its parts, and the seconds since that began to come in. */
export interface Place {
  part: number;
  seconds: number;
}

interface Strand {
  part: number;
  source: AudioBufferSourceNode;
  /** When it begins to come in. */
  begins: number;
}

/** Seconds for which one part goes over into the next, just before the bar line. */
const BLEND = 1.8;
const FADE_IN = 0.8;
const FADE_OUT = 0.4;

/** A piece being played: it fades in, its parts follow each other without end, and it fades out. */
export class Performance {
  private readonly volume: GainNode;
  /** The part that plays and the one after it, which is laid ahead. */
  private readonly strands: Strand[] = [];
  /** All parts, those that weren't heard for the longest time first. */
  private readonly order: number[];

  constructor(
    private readonly buffer: AudioBuffer,
    output: AudioNode,
    private readonly parts: number,
    { part, seconds }: Place = { part: 0, seconds: BLEND },
  ) {
    const { currentTime } = output.context;
    this.volume = new GainNode(output.context, { gain: 0 });
    this.volume.gain.setTargetAtTime(1, currentTime, FADE_IN / 4);
    this.volume.connect(output);
    this.order = Array.from({ length: parts }, (_, i) => (part + 1 + i) % parts);
    this.lay(part, currentTime - seconds);
    this.layNext();
  }

  /** Answers where it stood. */
  end(): Place {
    const { context, gain } = this.volume;
    const now = context.currentTime;
    gain.setTargetAtTime(0, now, FADE_OUT / 5);
    for (const { source } of this.strands) {
      source.onended = null;
      source.stop(now + FADE_OUT);
    }
    const { part, begins } = this.strands.findLast((strand) => strand.begins <= now) ?? this.strands[0];
    return { part, seconds: now - begins };
  }

  private get length(): number {
    return this.buffer.duration / this.parts;
  }

  private layNext() {
    const last = this.strands[this.strands.length - 1];
    const [part] = this.order.splice(Math.floor(Math.random() * Math.ceil(this.parts / 2)), 1);
    this.order.push(part);
    this.lay(part, last.begins + this.length);
  }

  private lay(part: number, begins: number) {
    const { buffer, length } = this;
    const { context } = this.volume;
    const source = new AudioBufferSourceNode(context, { buffer, loop: true });
    const volume = new GainNode(context);
    source.connect(volume).connect(this.volume);
    const starts = Math.max(begins, context.currentTime);
    if (starts === begins) volume.gain.setValueAtTime(0, begins).linearRampToValueAtTime(1, begins + BLEND);
    const ends = begins + length;
    volume.gain.setValueAtTime(1, ends).linearRampToValueAtTime(0, ends + BLEND);
    // The first part's way in lies at the end of the piece.
    source.start(starts, (part * length - BLEND + starts - begins + buffer.duration) % buffer.duration);
    source.stop(ends + BLEND);
    source.onended = () => {
      volume.disconnect();
      this.strands.shift();
      this.layNext();
    };
    this.strands.push({ part, source, begins });
  }
}
