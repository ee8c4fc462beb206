import { type Curve, follow } from './Curve';
import { type FilterKind, filter } from './Filter';
import { peakOf } from './measure';
import { Room } from './Room';
import { RATE } from './rate';

/** A piece of sound in one channel. Every operation gives a new one, so that a recipe reads as a chain. */
export class Sound {
  /** It runs in a circle: the end goes over into the start. */
  loops = false;

  constructor(readonly samples: Float32Array) {}

  get seconds(): number {
    return this.samples.length / RATE;
  }

  /** Multiplies by a curve or a number. */
  gain(curve: Curve): Sound {
    const at = follow(curve, this.samples.length);
    return new Sound(this.samples.map((sample, i) => sample * at(i)));
  }

  /** As something hit: there at once, then fading by 60 dB in the given time. */
  strike(fade: number, attack = 0.0015): Sound {
    const loss = 0.001 ** (1 / (fade * RATE));
    const rise = attack * RATE;
    let level = 1;
    return new Sound(
      this.samples.map((sample, i) => {
        if (i < rise) return (sample * i) / rise;
        level *= loss;
        return sample * level;
      }),
    );
  }

  /** Rises and falls softly at its two ends. */
  swell(rise: number, fall: number): Sound {
    const samples = this.samples.slice();
    const last = samples.length - 1;
    const soft = (part: number) => 0.5 - 0.5 * Math.cos(Math.PI * part);
    const [up, down] = [rise * RATE, fall * RATE];
    for (let i = 0; i < Math.min(up, samples.length); i++) samples[i] *= soft(i / up);
    for (let i = 0; i < Math.min(down, samples.length); i++) {
      samples[last - i] *= soft(i / down);
    }
    return new Sound(samples);
  }

  low(frequency: Curve, q?: number): Sound {
    return this.filtered('low', frequency, q);
  }

  high(frequency: Curve, q?: number): Sound {
    return this.filtered('high', frequency, q);
  }

  band(frequency: Curve, q?: number): Sound {
    return this.filtered('band', frequency, q);
  }

  peak(frequency: Curve, decibels: number, q = 1): Sound {
    return new Sound(filter(this.samples, 'peak', frequency, q, decibels));
  }

  /** Warm saturation, whatever the level it comes at: 1 is hardly heard, 4 is a growl. */
  drive(amount: number): Sound {
    const strength = amount / peakOf(this.samples);
    return new Sound(this.samples.map((sample) => Math.tanh(sample * strength)));
  }

  /** Multiplies by a sine, which turns a voice into a machine. */
  ring(frequency: Curve, amount = 1): Sound {
    const at = follow(frequency, this.samples.length);
    let phase = 0;
    return new Sound(
      this.samples.map((sample, i) => {
        phase += at(i) / RATE;
        return sample * (1 - amount + amount * Math.sin(2 * Math.PI * phase));
      }),
    );
  }

  /** Begins later. */
  at(seconds: number): Sound {
    const start = Math.round(seconds * RATE);
    const samples = new Float32Array(start + this.samples.length);
    samples.set(this.samples, start);
    return new Sound(samples);
  }

  /** Room for what rings on after the end. */
  longer(seconds: number): Sound {
    const samples = new Float32Array(this.samples.length + Math.round(seconds * RATE));
    samples.set(this.samples);
    return new Sound(samples);
  }

  /** Puts it into a room: `amount` of the room's answer, which fades within `seconds`. */
  room(amount: number, seconds = 0.5, size = 0.6, damping = 0.35): Sound {
    const whole = this.longer(seconds * 0.8);
    const [left, right] = new Room(size, seconds, damping).run(whole.samples);
    return new Sound(whole.samples.map((sample, i) => sample + amount * (left[i] + right[i])));
  }

  /** Played faster (above 1) or slower. */
  speed(factor: number): Sound {
    const { samples } = this;
    return new Sound(
      new Float32Array(Math.floor(samples.length / factor)).map((_, i) => {
        const place = i * factor;
        const index = Math.floor(place);
        const here = samples[index];
        return here + ((samples[index + 1] ?? 0) - here) * (place - index);
      }),
    );
  }

  /** A circle of this length; what rings on beyond it is laid over the start. */
  loop(seconds: number): Sound {
    const samples = new Float32Array(Math.round(seconds * RATE));
    for (const [i, sample] of this.samples.entries()) {
      const place = i % samples.length;
      samples[place] += sample;
    }
    const circle = new Sound(samples);
    circle.loops = true;
    return circle;
  }

  private filtered(kind: FilterKind, frequency: Curve, q?: number): Sound {
    return new Sound(filter(this.samples, kind, frequency, q));
  }
}

export function mix(...sounds: Sound[]): Sound {
  const samples = new Float32Array(Math.max(0, ...sounds.map((sound) => sound.samples.length)));
  for (const sound of sounds) {
    for (let i = 0; i < sound.samples.length; i++) samples[i] += sound.samples[i];
  }
  return new Sound(samples);
}
