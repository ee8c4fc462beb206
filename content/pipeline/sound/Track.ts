import { Room } from './Room';
import { RATE } from './rate';
import type { Sound } from './Sound';

interface Place {
  volume?: number;
  /** From -1 (left) to 1 (right). */
  pan?: number;
  /** Share that goes into the hall. */
  hall?: number;
}

/** A piece of music in two channels that runs in a circle: whatever rings over its end is heard at its start. */
export class Track {
  private readonly dry: [Float32Array, Float32Array];
  private readonly wet: [Float32Array, Float32Array];

  constructor(readonly seconds: number) {
    const length = Math.round(seconds * RATE);
    this.dry = [new Float32Array(length), new Float32Array(length)];
    this.wet = [new Float32Array(length), new Float32Array(length)];
  }

  add(sound: Sound, at: number, { volume = 1, pan = 0, hall = 0.2 }: Place = {}): void {
    const { samples } = sound;
    const start = Math.round(at * RATE);
    for (const side of [0, 1] as const) {
      const gain = volume * Math.cos((Math.PI / 4) * (1 + (side === 0 ? pan : -pan)));
      addRound(this.dry[side], samples, start, gain);
      if (hall > 0) addRound(this.wet[side], samples, start, gain * hall);
    }
  }

  /** Lets all that was added so far breathe with the beat: `depth` off at each beat, back before the next. */
  pump(beat: number, depth: number): void {
    for (const samples of [...this.dry, ...this.wet]) {
      for (let i = 0; i < samples.length; i++) {
        const part = ((i / RATE) % beat) / beat;
        samples[i] = samples[i] * (1 - depth * (1 - Math.min(1, part * 2.2)) ** 2);
      }
    }
  }

  /** The finished channels, in a hall that fades within `seconds`. */
  finish(hall: { seconds: number; size: number; damping: number }): Float32Array[] {
    const length = this.dry[0].length;
    // The hall has to know the end of the piece when the start is heard, so it hears the piece twice.
    const twice = this.wet.map((samples) => {
      const both = new Float32Array(2 * length);
      both.set(samples);
      both.set(samples, length);
      return both;
    });
    const answer = new Room(hall.size, hall.seconds, hall.damping).run(twice[0], twice[1]);
    return this.dry.map((samples, side) => samples.map((sample, i) => sample + answer[side][length + i]));
  }
}

/** Adds samples to a circle, from any place on. */
function addRound(circle: Float32Array, samples: Float32Array, start: number, gain: number): void {
  const { length } = circle;
  let place = ((start % length) + length) % length;
  for (let i = 0; i < samples.length; i++) {
    circle[place] += samples[i] * gain;
    if (++place === length) place = 0;
  }
}
