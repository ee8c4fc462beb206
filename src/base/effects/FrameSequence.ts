import { Image, jumps, Timeline } from '../../engine';

/**
 * A film of numbered pictures, each in its own size, on the middle of the first, which must be loaded.
 * It is gone at the end unless it loops.
 */
export class FrameSequence extends Image {
  private readonly film: Timeline;

  /** The "#" in the pattern stands for the number. */
  constructor(pattern: string, first: number, last: number, loop: boolean, intervalMs: number) {
    const skin = (number: number) => pattern.replace('#', String(number));
    super(skin(first));
    this.pivotX = Math.floor(this.width / 2);
    this.pivotY = Math.floor(this.height / 2);
    const count = last - first + 1;
    const frames = Array.from({ length: count }, (_, i): [number, string] => [i, skin(first + i)]);
    const keys = jumps(...frames, [count, skin(last)]);
    this.film = new Timeline([{ target: this, property: 'skin', keys }], 1000 / intervalMs);
    this.film.onComplete = () => this.destroy();
    this.film.play(0, loop);
  }

  override destroy() {
    this.film.stop();
    super.destroy();
  }
}
