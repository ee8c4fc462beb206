import { type Control, type Particle, type ParticleLayer, type Point, timer } from '../../engine';
import { UIEffectMotion } from './UIEffectMotion';
import type { Curve, UIParticleData } from './UIParticleData';

/** One particle. Once spawned it lives by itself, also when its emitter has ended. */
export class UIParticle {
  life = 0;
  curLife = 0;
  startPos: Point = { x: 0, y: 0 };
  direction = 0;
  curSpeedX = 0;
  curSpeedY = 0;
  rotationSpeed = 0;
  scaleDivisor = 1;
  readonly sprite: Particle;

  constructor(
    private readonly data: UIParticleData,
    private readonly layer: ParticleLayer,
  ) {
    this.sprite = layer.add();
  }

  /** How much of its life has passed, from 0 to 1. */
  get lifePercent(): number {
    return this.curLife / this.life;
  }

  singleParticleAnim(parent: Control, follow: Control | null, followRotation: boolean) {
    const { data, sprite } = this;
    this.life = data.getLife();
    this.startPos = data.getPos(follow, parent);
    this.direction = data.getDirection(this.startPos);
    const speed = data.getSpeed();
    const heading = UIEffectMotion.getRadian(this.direction);
    this.curSpeedX = speed * Math.sin(heading);
    this.curSpeedY = -speed * Math.cos(heading);
    this.rotationSpeed = data.getRotationSpeed();
    this.scaleDivisor = data.getScaleDivisor();
    sprite.x = this.startPos.x;
    sprite.y = this.startPos.y;
    sprite.angle = data.getRotation();
    if (followRotation && follow && !follow.destroyed) sprite.angle += follow.rotation;
    else if (data.parRotationToMoveDir) sprite.angle = this.direction;
    this.age();
    timer.everyFrame(this, this.singleParticleUpdate);
  }

  private singleParticleUpdate() {
    const { data, sprite } = this;
    if (this.curLife >= this.life || this.layer.destroyed) {
      this.destroy();
      return;
    }
    const seconds = timer.delta / 1000;
    this.age();
    this.accelerate(seconds);
    sprite.x += this.curSpeedX * seconds;
    sprite.y += this.curSpeedY * seconds;
    if (data.parRotationToMoveDir) sprite.angle = UIEffectMotion.getHeading(this.curSpeedX, this.curSpeedY);
    else if (this.rotationSpeed !== 0) sprite.angle += this.rotationSpeed * seconds;
    this.curLife += seconds;
  }

  destroy() {
    timer.clear(this);
    this.layer.remove(this.sprite);
  }

  /** What a curve says at this age; where two entries share a key it jumps. */
  getValue(curve: Curve): number {
    const age = this.lifePercent;
    const next = curve.findIndex(({ key }) => key >= age);
    if (next < 0) return curve[curve.length - 1]?.value ?? 1;
    const { key, value } = curve[next];
    if (next === 0 || key === age) return value;
    const before = curve[next - 1];
    return before.value + ((value - before.value) * (age - before.key)) / (key - before.key);
  }

  private age() {
    this.sprite.alpha = this.getValue(this.data.alphaArray);
    this.sprite.scale = this.getValue(this.data.scaleArray) * this.scaleDivisor;
  }

  /** Forces bend a flight; what lies still stays where it is. */
  private accelerate(seconds: number) {
    const { data, sprite } = this;
    if (this.curSpeedX === 0 && this.curSpeedY === 0) return;
    let x = -data.damp * this.curSpeedX;
    let y = data.gravity - data.damp * this.curSpeedY;
    if (data.centralForce !== 0) {
      const [dx, dy] = [sprite.x - data.emitterX, sprite.y - data.emitterY];
      const distance = Math.hypot(dx, dy) || 1;
      x -= (dx / distance) * data.centralForce;
      y -= (dy / distance) * data.centralForce;
    }
    this.curSpeedX += x * seconds;
    this.curSpeedY += y * seconds;
  }
}
