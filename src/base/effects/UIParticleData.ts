import type { Control, Point } from '../../engine';
import { EmitterType } from './EmitterType';
import { UIEffectMotion } from './UIEffectMotion';

/** A value that changes over a particle's life; `key` is how much of it has passed, from 0 to 1. */
export type Curve = readonly { readonly key: number; readonly value: number }[];

const isAlive = (node: Control | null): node is Control => node !== null && !node.destroyed;

/**
 * How an emitter and its particles behave. Places are pixels, times seconds, angles degrees clockwise with 0 upwards.
 * What has a `Max` is drawn for each particle from between the two.
 */
export class UIParticleData {
  /** An emitter without a picture spawns nothing. The picture must be loaded already. */
  texturePath = '';
  /** 1: brightens what lies behind. */
  blendMode = 0;

  emitterType = EmitterType.Rect;
  /** The middle of where particles begin; the emitter moves it along with what it follows. */
  emitterX = 0;
  emitterY = 0;
  emitterRangeX = 0;
  emitterRangeY = 0;
  /** They begin on the outline, not within. */
  borderEmission = false;

  /** They fly away from the middle; else in `direction`. */
  alongCenter = true;
  direction = 0;
  /** How wide their directions spread. */
  angle = 0;

  /** Particles a second. */
  rate = 10;
  /** The length of a cycle, and the pause after it. */
  duration = 1;
  waitTime = 0;
  looping = true;
  /** So many at once in each cycle, `burstsTime` after its start. */
  bursts = 0;
  burstsTime = 0;

  /** Downwards, px/s². */
  gravity = 0;
  /** Towards the middle, px/s². */
  centralForce = 0;
  damp = 0;

  parLife = 3;
  parLifeMax?: number;
  parMoveSpeed = 100;
  parMoveSpeedMax?: number;
  parRotation = 0;
  parRotationMax?: number;
  /** Degrees a second. */
  parRotationSpeed = 0;
  parRotationSpeedMax?: number;
  /** The picture's upper side points to where it flies. */
  parRotationToMoveDir = false;
  /** 0.3: each particle is up to 30 % larger or smaller. */
  parScaleOffsetRange = 0;
  scaleArray: Curve = [{ key: 0, value: 1 }];
  alphaArray: Curve = [{ key: 0, value: 1 }];

  constructor(settings: Partial<UIParticleData> = {}) {
    Object.assign(this, settings);
  }

  getLife(): number {
    return UIEffectMotion.rondom(this.parLife, this.parLifeMax);
  }

  getSpeed(): number {
    return UIEffectMotion.rondom(this.parMoveSpeed, this.parMoveSpeedMax);
  }

  getRotation(): number {
    return UIEffectMotion.rondom(this.parRotation, this.parRotationMax);
  }

  getRotationSpeed(): number {
    return UIEffectMotion.rondom(this.parRotationSpeed, this.parRotationSpeedMax);
  }

  getScaleDivisor(): number {
    return 1 + (2 * Math.random() - 1) * this.parScaleOffsetRange;
  }

  /** Where a particle begins, in the layer. */
  getPos(follow: Control | null, layer: Control): Point {
    if (isAlive(follow) && isAlive(layer)) {
      const { x, y } = layer.toLocalPoint(follow.toStagePoint({ x: follow.pivotX, y: follow.pivotY }));
      this.emitterX = x;
      this.emitterY = y;
    }
    const [across, upright] = this.emitterType === EmitterType.Circle ? this.placeInCircle() : this.placeInRect();
    return { x: this.emitterX + across * this.emitterRangeX, y: this.emitterY + upright * this.emitterRangeY };
  }

  /** Degrees, for a particle that begins here. */
  getDirection({ x, y }: Point): number {
    const turn = this.direction + this.angle * (Math.random() - 0.5);
    if (!this.alongCenter) return turn;
    const [dx, dy] = [x - this.emitterX, y - this.emitterY];
    return dx === 0 && dy === 0 ? UIEffectMotion.rondom(0, 360) : UIEffectMotion.getHeading(dx, dy) + turn;
  }

  /** In a square from -0.5 to 0.5. */
  private placeInRect(): [number, number] {
    const place: [number, number] = [Math.random() - 0.5, Math.random() - 0.5];
    if (this.borderEmission) place[Math.random() < 0.5 ? 0 : 1] = Math.random() < 0.5 ? -0.5 : 0.5;
    return place;
  }

  /** In a circle of diameter 1: across evenly, then evenly along the upright chord there. */
  private placeInCircle(): [number, number] {
    const across = Math.random() - 0.5;
    const chord = Math.sqrt(0.25 - across * across);
    const along = 2 * Math.random() - 1;
    return [across, chord * (this.borderEmission ? Math.sign(along) : along)];
  }
}
