import { Box3, Euler, MathUtils, Matrix3, Matrix4, Quaternion, Vector3 } from 'three';
import type { Material, Surface } from '../../pipeline/gltf/Surface';
import { creasedNormals } from './creasedNormals';
import { linear, type Paint } from './palette';

export type Triple = readonly [number, number, number];

/** A surface of a shape, and the chain of bones that it follows. */
export interface Patch extends Surface {
  bones: readonly string[];
  /** Half the length over which one bone of the chain gives way to the next. */
  blend: number;
}

const LIT: Material = { kind: 'lit' };

export function turned([x, y, z]: Triple): Quaternion {
  return new Quaternion().setFromEuler(
    new Euler(x * MathUtils.DEG2RAD, y * MathUtils.DEG2RAD, z * MathUtils.DEG2RAD, 'YXZ'),
  );
}

/** The colour of a point, linear, and its cover. */
type Tint = (point: Vector3, normal: Vector3, old: readonly number[]) => readonly number[];

/** Painted triangles that are moved, turned and joined into models. Each call changes the shape and returns it. */
export class Shape {
  constructor(readonly patches: Patch[]) {}

  /** Faces are lists of corners, counter-clockwise from outside. Edges sharper than `crease` degrees stay hard. */
  static of(points: readonly Triple[], faces: readonly (readonly number[])[], crease = 50): Shape {
    const triangles = faces.flatMap((face) => face.slice(2).flatMap((corner, i) => [face[0], face[i + 1], corner]));
    const { positions, normals, indices } = creasedNormals(points.flat(), triangles, crease);
    const colors = positions.flatMap((_, i) => (i % 3 === 0 ? [1, 1, 1, 1] : []));
    return new Shape([{ material: LIT, positions, normals, colors, indices, bones: [], blend: 0 }]);
  }

  copy(): Shape {
    return new Shape(
      this.patches.map((patch) => ({
        ...patch,
        positions: [...patch.positions],
        normals: [...patch.normals],
        colors: [...patch.colors],
        indices: [...patch.indices],
      })),
    );
  }

  get box(): Box3 {
    const box = new Box3();
    this.eachPoint((point) => {
      box.expandByPoint(point);
    });
    return box;
  }

  // ---- place

  at(x: number, y: number, z: number): this {
    return this.apply(new Matrix4().makeTranslation(x, y, z));
  }

  /** In degrees, around the origin: first the roll z, then the pitch x, then the yaw y. */
  turn(x: number, y: number, z: number): this {
    return this.apply(new Matrix4().makeRotationFromQuaternion(turned([x, y, z])));
  }

  scale(x: number, y = x, z = x): this {
    return this.apply(new Matrix4().makeScale(x, y, z));
  }

  /** Puts the lowest point at this height. */
  rest(y = 0): this {
    return this.at(0, y - this.box.min.y, 0);
  }

  /** Lays what points up (+y) along the way from one point to another. */
  along(from: Triple, to: Triple): this {
    const way = new Vector3(...to).sub(new Vector3(...from)).normalize();
    const turn = new Quaternion().setFromUnitVectors(new Vector3(0, 1, 0), way);
    return this.apply(new Matrix4().makeRotationFromQuaternion(turn)).at(...from);
  }

  apply(matrix: Matrix4): this {
    const forNormals = new Matrix3().getNormalMatrix(matrix);
    const flipped = matrix.determinant() < 0;
    const vector = new Vector3();
    for (const { positions, normals, indices } of this.patches) {
      for (let i = 0; i < positions.length; i += 3) {
        vector.fromArray(positions, i).applyMatrix4(matrix).toArray(positions, i);
        vector.fromArray(normals, i).applyMatrix3(forNormals).normalize().toArray(normals, i);
      }
      if (flipped) for (let i = 0; i < indices.length; i += 3) indices.splice(i, 2, indices[i + 1], indices[i]);
    }
    return this;
  }

  /** Moves each point by a rule of one's own; edges sharper than `crease` degrees come out hard. */
  warp(rule: (point: Vector3) => void, crease = 50): this {
    this.eachPoint(rule);
    for (const patch of this.patches) {
      const { positions, indices, colors } = patch;
      const smooth = creasedNormals(positions, indices, crease);
      const { origins } = smooth;
      patch.colors = origins.flatMap((origin) => colors.slice(origin * 4, origin * 4 + 4));
      patch.positions = smooth.positions;
      patch.normals = smooth.normals;
      patch.indices = smooth.indices;
    }
    return this;
  }

  /** The shape and its mirror image on the other side of x = 0; bones ending in _L become _R. */
  mirrored(): Shape {
    const other = this.copy().scale(-1, 1, 1);
    for (const patch of other.patches) {
      patch.bones = patch.bones.map((bone) => bone.replace(/_[LR]$/, (side) => (side === '_L' ? '_R' : '_L')));
    }
    return new Shape([...this.patches, ...other.patches]);
  }

  /** Copies in a ring around the y axis. */
  ring(count: number): Shape {
    return new Shape(Array.from({ length: count }, (_, i) => this.copy().turn(0, (360 / count) * i, 0).patches).flat());
  }

  // ---- look

  paint(paint: Paint): this {
    const color = linear(paint);
    return this.tint(() => color);
  }

  /** From one colour at the bottom to another at the top; `axis` may be 'x' or 'z' instead. */
  fade(bottom: Paint, top: Paint, axis: 'x' | 'y' | 'z' = 'y'): this {
    const { min, max } = this.box;
    const [from, to] = [linear(bottom), linear(top)];
    return this.tint((point) => {
      const t = (point[axis] - min[axis]) / Math.max(1e-6, max[axis] - min[axis]);
      return [0, 1, 2].map((c) => from[c] + (to[c] - from[c]) * t);
    });
  }

  /** Paints only the points that the rule picks; the colour runs out towards the others. */
  paintWhere(paint: Paint, picks: (point: Vector3, normal: Vector3) => boolean): this {
    const color = linear(paint);
    return this.tint((point, normal, old) => (picks(point, normal) ? color : old));
  }

  /** A linear colour for each point; a fourth value covers less where the material is clear. */
  tint(rule: Tint): this {
    const [point, normal] = [new Vector3(), new Vector3()];
    for (const { positions, normals, colors } of this.patches) {
      for (let i = 0; i < positions.length / 3; i++) {
        const old = colors.slice(i * 4, i * 4 + 4);
        const color = rule(point.fromArray(positions, i * 3), normal.fromArray(normals, i * 3), old);
        color.forEach((value, c) => {
          colors[i * 4 + c] = value;
        });
      }
    }
    return this;
  }

  /** Shines by itself and takes no shadow. */
  glow(paint?: Paint): this {
    if (paint) this.paint(paint);
    return this.made({ kind: 'glow' });
  }

  /** Mere light that one sees through: a linear colour and its cover, for all points or for each. */
  haze(light: readonly number[] | Tint): this {
    return this.tint(typeof light === 'function' ? light : () => light).made({ kind: 'glow', clear: true });
  }

  /** See-through; `cover` from 0 to 1. */
  glass(cover = 0.4): this {
    this.tint((_, __, [r, g, b]) => [r, g, b, cover]);
    return this.made({ clear: true });
  }

  made(material: Partial<Material>): this {
    for (const patch of this.patches) patch.material = { ...patch.material, ...material };
    return this;
  }

  /** Follows a bone, or a chain of them that it bends along. */
  bind(bones: string | readonly string[], blend = 0.06): this {
    for (const patch of this.patches) {
      patch.bones = typeof bones === 'string' ? [bones] : bones;
      patch.blend = blend;
    }
    return this;
  }

  get triangles(): number {
    return this.patches.reduce((sum, { indices }) => sum + indices.length / 3, 0);
  }

  /** Visits each point, which may be moved. */
  eachPoint(visit: (point: Vector3) => void) {
    const point = new Vector3();
    for (const { positions } of this.patches) {
      for (let i = 0; i < positions.length; i += 3) {
        visit(point.fromArray(positions, i));
        point.toArray(positions, i);
      }
    }
  }
}

export function join(...shapes: readonly Shape[]): Shape {
  return new Shape(shapes.flatMap(({ patches }) => patches));
}
