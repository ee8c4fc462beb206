/** A volume that sounds go through, and that steps back while another must be heard. */
export class Bus {
  readonly input: GainNode;
  private share = 1;
  private until = 0;

  constructor(output: AudioNode) {
    this.input = new GainNode(output.context);
    this.input.connect(output);
  }

  set muted(value: boolean) {
    this.input.gain.value = value ? 0 : 1;
  }

  /** Keeps a share of the volume for a while. Of several shares the smallest counts, until the last is over. */
  giveWay(seconds: number, share: number) {
    const { gain, context } = this.input;
    const now = context.currentTime;
    this.share = now < this.until ? Math.min(share, this.share) : share;
    this.until = Math.max(this.until, now + seconds);
    gain.cancelScheduledValues(now);
    gain.setTargetAtTime(this.share, now, 0.015);
    gain.setTargetAtTime(1, this.until, 0.3);
  }
}
