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
        const heard = lines[n][heads[n]];
        soft[n] = heard + damping * (soft[n] - heard);
        taps[n] = soft[n] * losses[n];
        sum += taps[n];
      }
      outLeft[i] = (taps[0] - taps[2] + taps[4] - taps[6]) * 0.5;
      outRight[i] = (taps[1] - taps[3] + taps[5] - taps[7]) * 0.5;
      for (let n = 0; n < 8; n++) {
        const line = lines[n];
        line[heads[n]] = taps[n] - sum / 4 + (n % 2 === 0 ? left[i] : right[i]) * 0.5;
        if (++heads[n] === line.length) heads[n] = 0;
      }
    }
    return [outLeft, outRight];
  }
}
