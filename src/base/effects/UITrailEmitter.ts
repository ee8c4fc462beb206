import { type Control, Sprite, timer } from '../../engine';

/** What a copy loses of its scale in each frame. */
const SHRINKING = 0.02;

/** Leaves shrinking copies of a picture behind a moving node of the same layer, and ends with it. */
export class UITrailEmitter {
  private timer = 0;
  private particles: Sprite[] = [];

  constructor(
    private readonly texturePath: string,
    private readonly creatInterval: number,
    private readonly startScale: number,
    private readonly follow: Control,
    private readonly parentLayer: Control,
  ) {
    this.leaveCopy();
    timer.everyFrame(this, this.onFrame);
  }

  private onFrame() {
    this.timer += timer.delta;
    if (this.timer >= this.creatInterval) {
      this.timer -= this.creatInterval;
      this.leaveCopy();
    }
    for (const copy of this.particles) this.shrink(copy);
    this.particles = this.particles.filter(({ destroyed }) => !destroyed);
    if (this.follow.destroyed && this.particles.length === 0) timer.clear(this);
  }

  private leaveCopy() {
    const { follow, startScale: scale } = this;
    if (follow.destroyed || this.parentLayer.destroyed) return;
    const copy = new Sprite(this.texturePath);
    Object.assign(copy, { x: follow.x, y: follow.y, anchorX: 0.5, anchorY: 0.5, scaleX: scale, scaleY: scale });
    this.particles.push(this.parentLayer.addChild(copy));
  }

  private shrink(copy: Sprite) {
    if (copy.destroyed) return;
    const scale = copy.scaleX - SHRINKING;
    if (scale <= 0) copy.destroy();
    else Object.assign(copy, { scaleX: scale, scaleY: scale });
  }
}
