import { Quaternion, type Vector3 } from '../engine';
import { MathUtil } from './MathUtil';

/** Rotations; each answer is new. */
export class QuaternionUtil {
  static FromAxisAngle(axis: Vector3, degrees: number): Quaternion {
    return new Quaternion().setFromAxisAngle(axis.clone().normalize(), MathUtil.AngleToRadian(degrees));
  }

  static Mul(a: Quaternion, b: Quaternion): Quaternion {
    return a.clone().multiply(b);
  }

  static MulVector3(q: Quaternion, v: Vector3): Vector3 {
    return v.clone().applyQuaternion(q);
  }
}
