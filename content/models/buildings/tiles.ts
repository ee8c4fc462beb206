import { bevelled, box, join, linear, type Paint, Shape, type Triple } from '../kit';

/** A raised plate of a block's face: its corners on the face, both from 0 to 1, and its paint. */
export type Tile = readonly [left: number, bottom: number, right: number, top: number, paint: Paint];

interface FaceStyle {
  /** How far tiles stand out of the grooves, and how wide their slanted edges are. */
  height?: number;
  slant?: number;
  gap?: number;
}

/**
 * From afar plates are flat. They stand out just enough to cover what is beneath them, leave a part of their edges' width
 * to the joints between them, and lend those some of their colour.
 */
const FLAT = { height: 0.01, joint: 0.4, shine: 0.2 };

/** Raised plates on a square of one cell that looks along +z, its outermost plane through the origin. */
export function tiles(list: readonly Tile[], { height = 0.035, slant = 0.028, gap = 0.016 }: FaceStyle = {}): Shape {
  return join(
    ...list.map(([left, bottom, right, top, paint]) => {
      const joint = bevelled(slant) ? gap : gap + slant * FLAT.joint;
      const outer = [left + joint, bottom + joint, right - joint, top - joint].map((value) => value - 0.5);
      const inner = [outer[0] + slant, outer[1] + slant, outer[2] - slant, outer[3] - slant];
      const corners = ([x0, y0, x1, y1]: number[], z: number): Triple[] => [
        [x0, y0, z],
        [x1, y0, z],
        [x1, y1, z],
        [x0, y1, z],
      ];
      if (!bevelled(slant)) return Shape.of(corners(outer, 0), [[0, 1, 2, 3]]).paint(paint);
      const edges = [0, 1, 2, 3].map((i) => [i, (i + 1) % 4, ((i + 1) % 4) + 4, i + 4]);
      return Shape.of([...corners(outer, -height), ...corners(inner, 0)], [[4, 5, 6, 7], ...edges], 30).paint(paint);
    }),
  );
}

interface BlockFaces {
  top: readonly Tile[];
  sides: readonly Tile[];
  /** Colour of the grooves between the plates. */
  groove: Paint;
  style?: FaceStyle;
}

/**
 * A full cell clad with plates, standing on the ground. Blocks side by side make an even floor or wall, or a ceiling as
 * light as the walls.
 */
export function cladBlock({ top, sides, groove, style }: BlockFaces): Shape {
  const height = bevelled(style?.height ?? 0.035) || FLAT.height;
  const core = box(1 - height * 2, 1 - height, 1 - height * 2, 0)
    .paint(groove)
    .at(0, -height / 2, 0);
  if (height === FLAT.height) paintJoints(core, top, sides);
  const below = meanOf(sides);
  core.tint((_, { y }, paint) => (y < -0.5 ? below : paint));
  const front = tiles(sides, style).at(0, 0, 0.5);
  const walls = [0, 90, 180, 270].map((yaw) => front.copy().turn(0, yaw, 0));
  const lid = tiles(top, style).turn(-90, 0, 0).at(0, 0.5, 0);
  return join(core, lid, ...walls).at(0, 0.5, 0);
}

function paintJoints(core: Shape, top: readonly Tile[], sides: readonly Tile[]) {
  const [above, beside] = [meanOf(top), meanOf(sides)];
  core.tint((_, { y }, groove) =>
    (y > 0.5 ? above : beside).map((value, c) => value * FLAT.shine + groove[c] * (1 - FLAT.shine)),
  );
}

/** The colour of a face as a whole. */
function meanOf(plates: readonly Tile[]): number[] {
  const paints = plates.map(([left, bottom, right, top, paint]) => ({
    area: (right - left) * (top - bottom),
    color: linear(paint),
  }));
  return [0, 1, 2].map((c) => paints.reduce((sum, { area, color }) => sum + area * color[c], 0));
}
