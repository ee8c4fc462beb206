import { RATE } from './rate';

const TIMES = [0.0297, 0.0371, 0.0411, 0.0437, 0.0531, 0.0617, 0.0683, 0.0797];

/**
 * Reverberation: eight delay lines that feed each other. `size` scales the lines, `seconds` is how long the sound takes
 * to fade by 60 dB, `damping` (0 to 1) how much faster its heights do.
 */
export class Room {
  private readonly lines: Float32Array[];
  private readonly losses: number[];
  private readonly heads = new Int32Array(8);
  private readonly soft = new Float32Array(8);
  private readonly taps = new Float32Array(8);

  constructor(
    size: number,
    seconds: number,
    private readonly damping: number,
  ) {
    this.lines = TIMES.map((time) => new Float32Array(Math.round(time * size * RATE)));
    this.losses = TIMES.map((time) => 10 ** ((-3 * time * size) / seconds));
  }

  /** The room's answer alone, without the sound itself. */
  run(left: Float32Array, right = left): [Float32Array, Float32Array] {
    const outLeft = new Float32Array(left.length);
    const outRight = new Float32Array(left.length);
    const { lines, losses, heads, soft, taps, damping } = this;
    for (let i = 0; i < left.length; i++) {
      let sum = 0;
      for (let n = 0; n < 8; n++) {
        const heard = lines[n]?.[heads[n] ?? 0] ?? 0;
        soft[n] = heard + damping * ((soft[n] ?? 0) - heard);
        taps[n] = (soft[n] ?? 0) * (losses[n] ?? 0);
        sum += taps[n] ?? 0;
      }
      outLeft[i] = ((taps[0] ?? 0) - (taps[2] ?? 0) + (taps[4] ?? 0) - (taps[6] ?? 0)) * 0.5;
      outRight[i] = ((taps[1] ?? 0) - (taps[3] ?? 0) + (taps[5] ?? 0) - (taps[7] ?? 0)) * 0.5;
      for (let n = 0; n < 8; n++) {
        const line = lines[n];
        if (!line) continue;
        const head = heads[n] ?? 0;
        line[head] = (taps[n] ?? 0) - sum / 4 + ((n % 2 === 0 ? left[i] : right[i]) ?? 0) * 0.5;
        heads[n] = head + 1 === line.length ? 0 : head + 1;
      }
    }
    return [outLeft, outRight];
  }
}
