import { Vector3 } from '../engine';

/** Vector operations that answer new vectors and leave theirs alone. */
export class Vector3Util {
  static Add(a: Vector3, b: Vector3): Vector3 {
    return a.clone().add(b);
  }

  static Sub(a: Vector3, b: Vector3): Vector3 {
    return a.clone().sub(b);
  }

  static MulValue(v: Vector3, k: number): Vector3 {
    return new Vector3(v.x * k, v.y * k, v.z * k);
  }
}
