/** A moment in a piece of music: which of its parts, and the seconds since that began to come in. */
export interface Place {
  part: number;
  seconds: number;
}

/** Music of several parts, all of one length, that come in changing order. */
export interface Suite {
  parts: number;
  /** The last one is a rest, which comes after two or three others. */
  hasRest?: boolean;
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

const restAfter = () => (Math.random() < 0.5 ? 2 : 3);

/** A piece being played: it fades in, its parts follow each other without end, and it fades out. */
export class Performance {
  private readonly volume: GainNode;
  /** The part that plays and the one after it, which is laid ahead. */
  private readonly strands: Strand[] = [];
  /** All parts but the rest, those that weren't heard for the longest time first. */
  private readonly order: number[];
  /** The parts that come before the next rest. */
  private untilRest: number;

  constructor(
    private readonly buffer: AudioBuffer,
    output: AudioNode,
    private readonly suite: Suite,
    { part, seconds }: Place = { part: 0, seconds: BLEND },
  ) {
    const { currentTime } = output.context;
    this.volume = new GainNode(output.context, { gain: 0 });
    this.volume.gain.setTargetAtTime(1, currentTime, FADE_IN / 4);
    this.volume.connect(output);
    const { parts } = suite;
    const all = Array.from({ length: parts }, (_, i) => (part + 1 + i) % parts);
    this.order = all.filter((one) => one !== this.rest);
    this.untilRest = restAfter() - (part === this.rest ? 0 : 1);
    this.lay(part, currentTime - seconds);
    this.layNext();
  }

  /** Lets the piece fade out, and answers where it stood. */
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

  private get rest(): number | undefined {
    return this.suite.hasRest ? this.suite.parts - 1 : undefined;
  }

  private get length(): number {
    return this.buffer.duration / this.suite.parts;
  }

  private layNext() {
    const last = this.strands[this.strands.length - 1];
    this.lay(this.nextPart(), last.begins + this.length);
  }

  private nextPart(): number {
    const { order, rest } = this;
    if (rest !== undefined && this.untilRest-- === 0) {
      this.untilRest = restAfter();
      return rest;
    }
    const [part] = order.splice(Math.floor(Math.random() * Math.ceil(order.length / 2)), 1);
    order.push(part);
    return part;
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
