/*
 * Builds the basic solids of the models as a list of points and a list of faces that name points
 * by index, both handed to Shape.of with a crease number. Faces run counter-clockwise as seen from
 * outside. Turned bodies, rings, hoses and plates get that order from how their points are laid
 * out, while boxes, soft boxes and balls write faces either way round and let bulging() turn them.
 * Cylinders and capsules are only profiles for lathe().
 */
import { CatmullRomCurve3, MathUtils, ShapeUtils, Vector2, Vector3 } from 'three';
import { bevelled } from './bevels';
import { Shape, type Triple } from './Shape';

// All shapes stand centred around the origin; what is long points up.

/** A box with cut edges that catch the light. 44 triangles, 12 without a bevel. */
export function box(
  width: number,
  height: number,
  depth: number,
  bevel = Math.min(width, height, depth) * 0.12,
): Shape {
  const half = [width / 2, height / 2, depth / 2];
  // With a cut of 0 the three points of a corner fall together, so the edge strips and corner
  // triangles have no area.
  const cut = bevelled(bevel);
  // Each corner has a point in each of the three faces that meet there.
  const points: Triple[] = [];
  // Bits 0, 1 and 2 of a corner number say whether it lies on the plus side in x, y and z: corner
  // 5 is (+, -, +) and owns points 15, 16 and 17.
  const pointAt = (corner: number, face: number) => corner * 3 + face;
  for (let corner = 0; corner < 8; corner++) {
    for (let face = 0; face < 3; face++) {
      // Only the axis of the point's own face keeps the full half size. In a box of size 1 with a
      // cut of 0.1, corner 7 has (0.5, 0.4, 0.4) in its x face.
      const [x, y, z] = half.map((size, axis) => (corner & (1 << axis) ? 1 : -1) * (axis === face ? size : size - cut));
      points.push([x, y, z]);
    }
  }
  const faces: number[][] = [];
  for (let axis = 0; axis < 3; axis++) {
    // The corner bits of the two axes that span this side. Taking none, one, both, other walks
    // round the square instead of crossing it.
    const [one, other] = [1 << ((axis + 1) % 3), 1 << ((axis + 2) % 3)];
    for (const side of [0, 1 << axis]) {
      faces.push([side, side | one, side | one | other, side | other].map((corner) => pointAt(corner, axis)));
    }
    // Four edges run along each axis. A strip joins the points of the two faces that meet there,
    // from the corner without this axis' bit to the one with it.
    for (const edge of [0, one, other, one | other]) {
      const [a, b] = [(axis + 1) % 3, (axis + 2) % 3];
      const end = edge | (1 << axis);
      faces.push([pointAt(edge, a), pointAt(edge, b), pointAt(end, b), pointAt(end, a)]);
    }
  }
  for (let corner = 0; corner < 8; corner++) faces.push([0, 1, 2].map((face) => pointAt(corner, face)));
  return bulging(points, faces, 60);
}

/** A soft box: `round` is the radius of its edges, at most half the smallest side. */
export function pillow(width: number, height: number, depth: number, round: number, steps = 2): Shape {
  const half = new Vector3(width / 2, height / 2, depth / 2);
  // A larger radius would push the centres of the roundings past the middle and fold the body over
  // itself.
  const radius = Math.min(round, half.x, half.y, half.z);
  // For 2 steps the leans are -1, -0.41, 0 on the minus side and 0, 0.41, 1 on the plus side; the
  // flat stretch lies between the two zeros. Steps must be at least 1, since it divides.
  const line = Array.from({ length: steps * 2 + 2 }, (_, i) => ({
    side: i <= steps ? -1 : 1,
    lean: Math.tan(((i <= steps ? i - steps : i - steps - 1) / steps) * (Math.PI / 4)),
  }));
  const points: Triple[] = [];
  const faces: number[][] = [];
  for (let axis = 0; axis < 3; axis++) {
    for (const side of [-1, 1]) {
      const first = points.length;
      for (const a of line) {
        for (const b of line) {
          const way = new Vector3().setComponent(axis, side);
          way.setComponent((axis + 1) % 3, a.lean).setComponent((axis + 2) % 3, b.lean);
          const corner = new Vector3().setComponent(axis, side);
          corner.setComponent((axis + 1) % 3, a.side).setComponent((axis + 2) % 3, b.side);
          // The centre of this corner's rounding; the point lies one radius away from it along
          // way. At a lean of 1 the neighbouring side reaches the same spot, so the patches meet
          // without a gap.
          const inner = half.clone().subScalar(radius).multiply(corner);
          const { x, y, z } = inner.addScaledVector(way.normalize(), radius);
          points.push([x, y, z]);
        }
      }
      faces.push(...grid(line.length - 1, line.length - 1, first));
    }
  }
  return bulging(points, faces, 80);
}

/** A ball, or an egg with three radii. `steps` 4 takes 192 triangles, 3 takes 108, 2 takes 48. */
export function ball(x: number, y = x, z = x, steps = 4): Shape {
  const points: Triple[] = [];
  const faces: number[][] = [];
  for (let axis = 0; axis < 3; axis++) {
    for (const side of [-1, 1]) {
      // Has to come before the points are pushed, while points.length is still the index of this
      // patch's first point.
      faces.push(...grid(steps, steps, points.length));
      for (let i = 0; i < (steps + 1) ** 2; i++) {
        // Tangents of even angles from -45 to 45 degrees. Even steps on the cube itself would
        // crowd the points near its corners once they are normalised.
        const lean = [Math.floor(i / (steps + 1)), i % (steps + 1)].map((at) =>
          Math.tan((at / steps - 0.5) * (Math.PI / 2)),
        );
        const way = new Vector3().setComponent(axis, side);
        way
          .setComponent((axis + 1) % 3, lean[0])
          .setComponent((axis + 2) % 3, lean[1])
          .normalize();
        points.push([way.x * x, way.y * y, way.z * z]);
      }
    }
  }
  return bulging(points, faces, 80);
}

/** Turns a side view, a list of [radius, height] from bottom to top, around the y axis. */
export function lathe(profile: readonly (readonly [number, number])[], sides = 12, crease = 40): Shape {
  const points: Triple[] = [];
  for (const [radius, height] of profile) {
    for (let i = 0; i < sides; i++) {
      const angle = (i / sides) * Math.PI * 2;
      points.push([Math.sin(angle) * radius, height, Math.cos(angle) * radius]);
    }
  }
  const faces: number[][] = [];
  for (let ring = 0; ring + 1 < profile.length; ring++) {
    for (let i = 0; i < sides; i++) {
      const next = (i + 1) % sides;
      // Looks outwards as long as the profile climbs. Where it comes down again the faces look at
      // the axis, which gives a hollow body its inner wall.
      faces.push([ring * sides + i, ring * sides + next, (ring + 1) * sides + next, (ring + 1) * sides + i]);
    }
  }
  const ends = [0, profile.length - 1].map((ring) => Array.from({ length: sides }, (_, i) => ring * sides + i));
  // A ring of radius 0 is already a point and needs no lid. Ring order looks up, so the lower lid
  // is reversed to look down.
  if (profile[0][0] > 0) faces.push(ends[0].reverse());
  if (profile[profile.length - 1][0] > 0) faces.push(ends[1]);
  return Shape.of(points, faces, crease);
}

/** A can with cut edges; with `top` it narrows or widens. */
export function cylinder(
  radius: number,
  height: number,
  { top = radius, sides = 12, bevel = Math.min(radius, height) * 0.12 } = {},
): Shape {
  const half = height / 2;
  if (bevelled(bevel) <= 0)
    return lathe(
      [
        [radius, -half],
        [top, half],
      ],
      sides,
    );
  return lathe(
    [
      [radius - bevel, -half],
      [radius, -half + bevel],
      [top, half - bevel],
      [Math.max(0, top - bevel), half],
    ],
    sides,
    60,
  );
}

/** A rod with round ends. */
export function capsule(radius: number, height: number, sides = 8): Shape {
  // The height includes the round ends: radius 0.2 and height 1 leave a straight part from -0.3 to
  // 0.3. Below twice the radius nothing straight is left, and the result is a ball taller than the
  // height asked for.
  const half = Math.max(0, height / 2 - radius);
  const arc = [0, 30, 60, 90].map((angle) => angle * MathUtils.DEG2RAD);
  const lower = arc.map((angle) => [Math.sin(angle) * radius, -half - Math.cos(angle) * radius] as const);
  const upper = [...arc].reverse().map((angle) => [Math.sin(angle) * radius, half + Math.cos(angle) * radius] as const);
  return lathe([...lower, ...upper], sides, 80);
}

/** A ring lying flat. */
export function torus(radius: number, thickness: number, sides = 16, round = 6): Shape {
  const points: Triple[] = [];
  for (let i = 0; i < sides; i++) {
    const way = (i / sides) * Math.PI * 2;
    for (let j = 0; j < round; j++) {
      const angle = (j / round) * Math.PI * 2;
      const out = radius + Math.cos(angle) * thickness;
      points.push([Math.sin(way) * out, Math.sin(angle) * thickness, Math.cos(way) * out]);
    }
  }
  const faces: number[][] = [];
  for (let i = 0; i < sides; i++) {
    for (let j = 0; j < round; j++) {
      // Both indices wrap, so the ring closes along its length and around its thickness and needs
      // no lids.
      const [next, up] = [(i + 1) % sides, (j + 1) % round];
      faces.push([i * round + j, next * round + j, next * round + up, i * round + up]);
    }
  }
  return Shape.of(points, faces, 80);
}

/** A hose through points; `radius` may be a list that is spread over its length. */
export function tube(
  way: readonly Triple[],
  radius: number | readonly number[],
  { sides = 8, steps = (way.length - 1) * 3, flat = 1 } = {},
): Shape {
  const curve = new CatmullRomCurve3(
    way.map((point) => new Vector3(...point)),
    false,
    'centripetal',
  );
  const radii = typeof radius === 'number' ? [radius] : radius;
  // Curve and list are read at the same t, so a list as long as way puts each radius at its own
  // point. Radii 0.13, 0.13, 0.1 and 0.095 give 0.115 at t = 0.5.
  const radiusAt = (t: number) => {
    const at = t * (radii.length - 1);
    const from = Math.floor(at);
    return MathUtils.lerp(radii[from], radii[Math.min(from + 1, radii.length - 1)], at - from);
  };
  const points: Triple[] = [];
  const faces: number[][] = [];
  const forward = curve.getTangent(0);
  // Any start direction works except one nearly parallel to the hose, where the cross product in
  // ring() would shrink to nothing.
  const side = new Vector3(Math.abs(forward.x) > 0.9 ? 0 : 1, 0, Math.abs(forward.x) > 0.9 ? 1 : 0);
  // Reads forward as last set and leaves side turned for the next ring. Carrying side along keeps
  // the hose from twisting, so rings must be made in order from start to end.
  const ring = (center: Vector3, size: number) => {
    const up = new Vector3().crossVectors(forward, side).normalize();
    side.crossVectors(up, forward).normalize();
    for (let i = 0; i < sides; i++) {
      const angle = (i / sides) * Math.PI * 2;
      const { x, y, z } = center
        .clone()
        .addScaledVector(side, Math.cos(angle) * size)
        .addScaledVector(up, Math.sin(angle) * size * flat);
      points.push([x, y, z]);
    }
  };
  // Rounds an end with one smaller ring beyond it: at radius 0.1 and share 1 it is 0.055 wide and
  // 0.05 further out, so a hose is longer than its points.
  const cap = (t: number, sign: number, share: number) => {
    forward.copy(curve.getTangent(t));
    ring(
      curve.getPoint(t).addScaledVector(forward, sign * radiusAt(t) * share * 0.5),
      radiusAt(t) * (1 - share * 0.45),
    );
  };
  cap(0, -1, 1);
  for (let i = 0; i <= steps; i++) {
    forward.copy(curve.getTangent(i / steps));
    ring(curve.getPoint(i / steps), radiusAt(i / steps));
  }
  cap(1, 1, 1);
  const rings = points.length / sides;
  for (let r = 0; r + 1 < rings; r++) {
    for (let i = 0; i < sides; i++) {
      const next = (i + 1) % sides;
      faces.push([r * sides + i, r * sides + next, (r + 1) * sides + next, (r + 1) * sides + i]);
    }
  }
  faces.push(Array.from({ length: sides }, (_, i) => sides - 1 - i));
  faces.push(Array.from({ length: sides }, (_, i) => (rings - 1) * sides + i));
  return Shape.of(points, faces, 80);
}

/** A flat outline in x and y (counter-clockwise), as thick as `depth`, with cut edges on both faces. */
export function plate(outline: readonly (readonly [number, number])[], depth: number, bevel = depth * 0.2): Shape {
  const line = outline.map(([x, y]) => new Vector2(x, y));
  // The inward directions and the face order below count on a counter-clockwise outline. line is a
  // copy, so the caller's list keeps its order.
  if (ShapeUtils.area(line) < 0) line.reverse();
  const inner = line.map((point, i) => {
    const before = line[(i + line.length - 1) % line.length];
    const after = line[(i + 1) % line.length];
    const a = new Vector2().subVectors(point, before).normalize();
    const b = new Vector2().subVectors(after, point).normalize();
    const inward = new Vector2(-a.y - b.y, a.x + b.x).normalize();
    // Moving along the bisector needs more than the bevel to shift both edges by it: 1.41 times at
    // a right angle. The 0.35 stops sharp tips at about 2.86 times.
    const stretch = 1 / Math.max(0.35, inward.dot(new Vector2(-a.y, a.x)));
    return point.clone().addScaledVector(inward, bevel * stretch);
  });
  const half = depth / 2;
  const layers: [Vector2[], number][] =
    bevel > 0
      ? [
          [inner, -half],
          [line, -half + bevel],
          [line, half - bevel],
          [inner, half],
        ]
      : [
          [line, -half],
          [line, half],
        ];
  const points = layers.flatMap(([ring, z]) => ring.map(({ x, y }): Triple => [x, y, z]));
  const count = line.length;
  const faces: number[][] = [];
  for (let layer = 0; layer + 1 < layers.length; layer++) {
    for (let i = 0; i < count; i++) {
      const next = (i + 1) % count;
      faces.push([layer * count + i, layer * count + next, (layer + 1) * count + next, (layer + 1) * count + i]);
    }
  }
  const top = (layers.length - 1) * count;
  // The first and last layer have the same outline, so one triangulation serves both, reversed for
  // the back.
  for (const [a, b, c] of ShapeUtils.triangulateShape(layers[0][0], [])) {
    faces.push([c, b, a], [top + a, top + b, top + c]);
  }
  return Shape.of(points, faces, 50);
}

/**
 * Expects the points column by column, rows + 1 in each. With 2 columns, 2 rows and first 0, the
 * last square is 4, 5, 8, 7.
 */
function grid(columns: number, rows: number, first: number): number[][] {
  return Array.from({ length: columns * rows }, (_, i) => {
    const at = first + Math.floor(i / rows) * (rows + 1) + (i % rows);
    return [at, at + 1, at + rows + 2, at + rows + 1];
  });
}

/** Faces of a body that bulges around the origin, each turned outwards. */
function bulging(points: readonly Triple[], faces: readonly number[][], crease: number): Shape {
  const [a, b, c] = [new Vector3(), new Vector3(), new Vector3()];
  const outward = faces.map((face) => {
    const middle = face.reduce((sum, corner) => sum.add(a.set(...points[corner])), new Vector3());
    const normal = new Vector3();
    for (let i = 2; i < face.length; i++) {
      a.set(...points[face[0]]);
      b.set(...points[face[i - 1]]).sub(a);
      c.set(...points[face[i]]).sub(a);
      normal.add(b.cross(c));
    }
    // Right only for a body with the origin inside and each face visible from there, so shapes are
    // built around the origin and moved later. The sum in middle can stand for the average, as
    // only the sign counts.
    return normal.dot(middle) < 0 ? [...face].reverse() : face;
  });
  return Shape.of(points, outward, crease);
}
