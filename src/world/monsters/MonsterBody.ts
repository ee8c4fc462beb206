import { MathUtil } from '../../base/MathUtil';
import { Color, type MeshRenderer, type Node3D, Quaternion, Tween, Vector3 } from '../../engine';
import { Spring } from '../player/Spring';

/** The red of a hit, and how much of it is left a frame later. */
const RED = new Color(1, 0.06, 0.03);
const COOLING = 0.86;
const COLD = 0.05;
/** Units a second that a hit throws it back with, and the degrees that it leans for a unit. */
const PUSH = { speed: 4.5, lean: 70 };
/** A landing presses it down. */
const WEIGHT = 3;
/** It grows from this part of its size, in so many ms. */
const SEED = 0.05;
const GROWTH = 350;

const ACROSS = new Vector3(1, 0, 0);
const lean = new Quaternion();

/** A monster's body gives way to what it meets, whatever its clip shows. */
export class MonsterBody {
  private readonly skin: MeshRenderer | undefined;
  private readonly turned: Quaternion;
  private readonly size: number;
  private readonly back = new Spring(260, 20);
  private readonly low = new Spring(300, 16);
  private heat = 0;
  private readonly glow = new Color();

  constructor(private readonly figure: Node3D) {
    this.skin = figure.find('body01')?.renderers[0];
    this.turned = figure.quaternion.clone();
    this.size = figure.scale.y;
  }

  hide() {
    this.figure.active = false;
  }

  /** Lets the body grow out of nothing. */
  grow() {
    const { figure, size } = this;
    figure.active = true;
    figure.scale.setScalar(size * SEED);
    Tween.to(figure.scale, { x: size, y: size, z: size }, GROWTH, { ease: 'backOut' });
  }

  /** A hit from the front. */
  flinch() {
    this.heat = 1;
    this.back.push(PUSH.speed);
  }

  land() {
    this.low.push(WEIGHT);
  }

  onUpdate() {
    const { figure, back, low, size } = this;
    if (back.swing()) {
      figure.position.z = back.offset;
      lean.setFromAxisAngle(ACROSS, MathUtil.AngleToRadian(back.offset * PUSH.lean));
      figure.quaternion.copy(this.turned).premultiply(lean);
    }
    if (low.swing())
      figure.scale.set(size * (1 + low.offset / 2), size * (1 - low.offset), size * (1 + low.offset / 2));
    this.cool();
  }

  private cool() {
    const { skin, heat } = this;
    if (!skin || heat === 0) return;
    this.heat = heat > COLD ? heat * COOLING : 0;
    skin.glow = this.heat > 0 ? this.glow.copy(RED).multiplyScalar(heat) : null;
  }
}
