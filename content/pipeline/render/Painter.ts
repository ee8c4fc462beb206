/*
 * A software renderer: it projects posed meshes, fills their triangles through `Raster` and blends
 * the shaded pixels into one buffer of linear colour, which `develop` shrinks to the picture. The
 * constructor fixes the sun and builds the shadow map; `paint` then aims the camera, which must
 * come first because every projection reads `toClip`, `frame` and `pixelsPerUnit`. Solid meshes
 * fill the depth buffer that clear meshes and particles are tested against. Neither depth nor
 * colour is ever reset, so a painter is good for one picture.
 */
import { Color, Matrix4, MeshLambertMaterial, PerspectiveCamera, Vector3, Vector4 } from 'three';
import type { ParticleEmitter } from '../../../src/engine/space/ParticleEmitter';
import { develop } from './develop';
import { boundsOf, type Pixels, type PosedMesh } from './ModelView';
import { particleCover } from './particleCover';
import { type Corner, PLACE, Raster } from './Raster';
import type { RenderOptions } from './renderGlb';
import { ShadowMap } from './ShadowMap';

/** Over the left shoulder of whoever looks at +z's front, as in the game's scenes. */
const SUN = new Vector3(-0.5, 0.72, 0.55).normalize();
/**
 * Least clip w that may be projected. For this camera w is the distance in front of the eye, and
 * dividing by one near zero or below would throw corners across the picture.
 */
const NEAR = 0.05;
const SUN_COLOR = new Color(1, 0.95, 0.86);
const AMBIENT = new Color(0.62, 0.64, 0.74);

/** Draws posed meshes and particles into a picture. */
export class Painter {
  private readonly raster: Raster;
  /** Each pixel is the mean of so many spots both ways. */
  private readonly samples: number;
  /**
   * Unit vector that points towards the sun, so a positive dot product with a normal means lit.
   */
  private readonly sun: Vector3;
  private readonly shadows: ShadowMap;
  /** Linear colour, already multiplied by its alpha. */
  private readonly colors: Float32Array;
  private readonly toClip = new Matrix4();
  private readonly toEye = new Matrix4();
  private readonly eye = new Vector3();
  /** Moves and widens the picture so that the model fills it. */
  private frame = { x: 0, y: 0, scale: 1 };
  /**
   * Raster pixels that one world unit covers at w = 1; divide by w for other distances.
   */
  private pixelsPerUnit = 1;

  constructor(
    private readonly meshes: readonly PosedMesh[],
    private readonly emitters: readonly ParticleEmitter[],
    private readonly width: number,
    private readonly height: number,
    private readonly options: RenderOptions,
  ) {
    // 256 x 256 is 65,536 pixels and gets 3 x 3 samples, a raster of 768 x 768. 640 x 480 is
    // 307,200 and gets 2 x 2.
    this.samples = width * height > 300_000 ? 2 : 3;
    this.raster = new Raster(width * this.samples, height * this.samples);
    // A model alone is lit from over the viewer's shoulder, whichever side is looked at.
    const yaw = options.camera ? 0 : Math.PI - ((options.view?.yaw ?? 32) * Math.PI) / 180;
    // At view yaw 0 the camera stands on the -z side, and the half turn brings the sun from +z to
    // that side too. With a camera of its own the scene keeps `SUN` unturned.
    this.sun = SUN.clone().applyAxisAngle(new Vector3(0, 1, 0), yaw);
    // Clear and unlit meshes cast no shadow, though clear ones that are lit still receive it.
    this.shadows = new ShadowMap(
      this.sun,
      meshes.filter(({ material }) => !material.transparent && isLit(material)),
      Math.min(1024, this.raster.width),
    );
    this.colors = new Float32Array(this.raster.width * this.raster.height * 4);
  }

  paint(): Pixels {
    this.aim();
    const solid = this.meshes.filter(({ material }) => !material.transparent);
    const clear = this.meshes.filter(({ material }) => material.transparent);
    for (const mesh of solid) this.drawMesh(mesh);
    // Each clear mesh is laid over what is there, so the farthest has to come first. `filter` made
    // a new array, so sorting leaves `meshes` in its order.
    for (const mesh of clear.sort((a, b) => this.distance(b) - this.distance(a))) this.drawMesh(mesh);
    for (const emitter of this.emitters) this.drawParticles(emitter);
    return develop(this.colors, this.width, this.height, this.samples, this.options.background);
  }

  // ---- camera

  private aim() {
    const { view = {}, camera, margin = 0.04 } = this.options;
    const lens = new PerspectiveCamera(camera?.lens ?? 24, this.width / this.height, 0.05, 4000);
    const box = boundsOf(this.meshes);
    // Live particles widen the box by their centres only, not by their size.
    for (const { alive } of this.emitters) for (const { position } of alive) box.expandByPoint(position);
    if (camera) {
      lens.position.set(...camera.from);
      lens.lookAt(...camera.to);
    } else {
      const center = box.getCenter(new Vector3());
      // The lower limit keeps the camera off the centre when the model is a single point or there
      // is nothing to show.
      const radius = Math.max(0.01, box.getSize(new Vector3()).length() / 2);
      const yaw = ((view.yaw ?? 32) * Math.PI) / 180;
      const pitch = ((view.pitch ?? 24) * Math.PI) / 180;
      const away = new Vector3(Math.sin(yaw) * Math.cos(pitch), Math.sin(pitch), -Math.cos(yaw) * Math.cos(pitch));
      // At this distance the sphere around the box just touches the upper and lower edge of the
      // view. With a lens of 24 degrees and radius 1 that is 1 / sin(12°), about 4.81.
      lens.position.copy(center).addScaledVector(away, radius / Math.sin((lens.fov * Math.PI) / 360));
      lens.near = radius * 0.05;
      lens.updateProjectionMatrix();
      lens.lookAt(center);
    }
    // Also renews `matrixWorldInverse`, so it has to follow the last change of position and
    // direction and precede the copies below.
    lens.updateMatrixWorld();
    this.eye.copy(lens.position);
    this.toEye.copy(lens.matrixWorldInverse);
    this.toClip.multiplyMatrices(lens.projectionMatrix, this.toEye);
    // Fitting looks at mesh vertices alone, so it is left out when particles are to be seen.
    // Without meshes its edges would keep their starting values.
    if (!camera && this.meshes.length > 0 && this.emitters.length === 0) this.fit(margin);
    // Element 5 is 1 / tan of half the lens angle: 4.705 for 24 degrees. With 768 rows and scale 1
    // that gives about 1807 pixels at w = 1, or 376 at a distance of 4.81.
    this.pixelsPerUnit = (lens.projectionMatrix.elements[5] * this.frame.scale * this.raster.height) / 2;
  }

  private fit(margin: number) {
    const edge = { left: 1e9, right: -1e9, bottom: 1e9, top: -1e9 };
    const point = new Vector3();
    for (const { positions } of this.meshes) {
      for (let i = 0; i < positions.length; i += 3) {
        point.fromArray(positions, i).applyMatrix4(this.toClip);
        edge.left = Math.min(edge.left, point.x);
        edge.right = Math.max(edge.right, point.x);
        edge.bottom = Math.min(edge.bottom, point.y);
        edge.top = Math.max(edge.top, point.y);
      }
    }
    // The picture is 2 units wide here, and a margin of 0.04 takes 0.08 from each side, leaving
    // 1.84. The larger extent decides for both directions, which keeps the proportions: an extent
    // of 1.2 gives a scale of 1.53.
    const scale = (2 - 4 * margin) / Math.max(0.001, edge.right - edge.left, edge.top - edge.bottom);
    this.frame = { x: (edge.left + edge.right) / 2, y: (edge.top + edge.bottom) / 2, scale };
  }

  private distance({ positions }: PosedMesh): number {
    // The camera looks along -z, hence the minus. The first vertex stands for the whole mesh.
    return positions.length < 3 ? 0 : -new Vector3().fromArray(positions).applyMatrix4(this.toEye).z;
  }

  // ---- meshes

  private drawMesh(mesh: PosedMesh) {
    const { material, index } = mesh;
    const corners = this.cornersOf(mesh);
    const seen = corners.map((corner) => (corner[3] >= NEAR ? this.onScreen(corner) : null));
    const triangles: [Corner, Corner, Corner][] = [];
    const add = (p: Corner, q: Corner, r: Corner) => {
      // Rows count downwards, so a triangle that runs counter-clockwise to the viewer has a
      // negative area: (0,10), (10,10), (0,0) gives -100.
      const front = (q[0] - p[0]) * (r[1] - p[1]) - (q[1] - p[1]) * (r[0] - p[0]) < 0;
      // Side 0 is three's `FrontSide`; with other values both windings are drawn.
      if (front || material.side !== 0) triangles.push([p, q, r]);
    };
    for (let i = 0; i < index.length; i += 3) {
      const [p, q, r] = [seen[index[i]], seen[index[i + 1]], seen[index[i + 2]]];
      if (p && q && r) add(p, q, r);
      else if (p || q || r) {
        // Cutting uses the undivided clip places, since values run linearly along an edge only
        // before the division by w.
        const cut = cutNear([corners[index[i]], corners[index[i + 1]], corners[index[i + 2]]]);
        for (const [a, b, c] of cut) add(this.onScreen(a), this.onScreen(b), this.onScreen(c));
      }
    }
    // Nearest first: what they hide is never painted.
    const depth = ([p, q, r]: [Corner, Corner, Corner]) => p[2] + q[2] + r[2];
    // The order only saves shading, as the depth test still decides pixel by pixel. Clear
    // triangles keep the order of the index.
    if (!material.transparent) triangles.sort((a, b) => depth(a) - depth(b));
    const paint = (pixel: number, values: Float64Array) => this.paintPixel(mesh, pixel, values);
    for (const [p, q, r] of triangles) this.raster.triangle(p, q, r, !material.transparent, paint);
  }

  /** Clip place, then: colour in shadow (3), added colour in the sun (3), alpha, place in the shadow map (3). */
  private cornersOf({ positions, normals, colors, material }: PosedMesh): Corner[] {
    const { ambient = 1 } = this.options;
    const lit = isLit(material);
    const glow = material instanceof MeshLambertMaterial ? material.emissive.clone() : new Color(0, 0, 0);
    const clip = new Vector4();
    const shadow = new Vector3();
    const normal = new Vector3();
    return Array.from({ length: positions.length / 3 }, (_, i) => {
      // `Raster` spreads whatever follows `PLACE`, and its buffer holds at most 16 values.
      // `paintPixel` reads these ten by the same offsets, so both must change together.
      const corner = new Float64Array(PLACE + 10);
      clip.set(positions[i * 3], positions[i * 3 + 1], positions[i * 3 + 2], 1).applyMatrix4(this.toClip);
      clip.toArray(corner);
      normal.fromArray(normals, i * 3);
      const facing = lit ? Math.max(0, normal.dot(this.sun)) : 0;
      // Light from all sides is stronger from above: 1.08 for a normal straight up, 0.9 sideways,
      // 0.72 straight down, each times `ambient`.
      const around = lit ? ambient * (0.9 + 0.18 * normal.y) : 1;
      for (const [c, channel] of (['r', 'g', 'b'] as const).entries()) {
        const own = colors ? colors[i * 4 + c] : 1;
        // Sunlight is kept apart from the rest so that the shadow can be looked up for each pixel
        // rather than each corner.
        corner[PLACE + c] = own * (lit ? AMBIENT[channel] * around : 1) + glow[channel];
        corner[PLACE + 3 + c] = own * SUN_COLOR[channel] * facing;
      }
      corner[PLACE + 6] = colors ? colors[i * 4 + 3] : 1;
      shadow
        .fromArray(positions, i * 3)
        .applyMatrix4(this.shadows.matrix)
        .toArray(corner, PLACE + 7);
      return corner;
    });
  }

  private onScreen(corner: Corner): Corner {
    const { x, y, scale } = this.frame;
    // Works on a copy, because `cutNear` still needs the clip place of the same corner.
    const at = corner.slice();
    const w = corner[3];
    at[0] = (((corner[0] / w - x) * scale + 1) / 2) * this.raster.width;
    at[1] = ((1 - (corner[1] / w - y) * scale) / 2) * this.raster.height;
    at[2] = corner[2] / w;
    // `Raster` needs 1/w to spread the values in true perspective.
    at[3] = 1 / w;
    return at;
  }

  private paintPixel({ material }: PosedMesh, pixel: number, values: Float64Array): boolean {
    const sun = isLit(material) ? this.shadows.lit(values[7], values[8], values[9]) : 0;
    const r = values[0] + values[3] * sun;
    const g = values[1] + values[4] * sun;
    const b = values[2] + values[5] * sun;
    const a = values[6];
    // Returning false also keeps the depth unwritten, so whatever lies behind an invisible spot
    // can still be drawn.
    if (a <= 0) return false;
    this.mix(pixel, r, g, b, material.transparent ? a : 1, material.blending === 2);
    return true;
  }

  private mix(pixel: number, r: number, g: number, b: number, a: number, additive: boolean) {
    const { colors } = this;
    const at = pixel * 4;
    // Red 0.4 at alpha 0.5 over a stored 0.8 gives 0.8 * 0.5 + 0.2 = 0.6; additive, it gives 0.8 +
    // 0.2 = 1.
    const rest = additive ? 1 : 1 - a;
    colors[at] = colors[at] * rest + r * a;
    colors[at + 1] = colors[at + 1] * rest + g * a;
    colors[at + 2] = colors[at + 2] * rest + b * a;
    // On a clear ground even light has to cover a little, or it would not be seen.
    const cover = additive ? Math.min(1, Math.max(r, g, b) * a) : a;
    colors[at + 3] = colors[at + 3] + cover * (1 - colors[at + 3]);
  }

  // ---- particles

  private drawParticles({ alive, colors, options }: ParticleEmitter) {
    const eye = new Vector3();
    for (const { position, velocity, age, life, scale } of alive) {
      const clip = new Vector4(position.x, position.y, position.z, 1).applyMatrix4(this.toClip);
      if (clip.w < 0.05) continue;
      const [x, y, z] = this.onScreen(Float64Array.of(clip.x, clip.y, clip.z, clip.w));
      const t = age / life;
      // With three colours and t = 0.75 this is 1.5, halfway between the second and the third.
      const at = t * (colors.length - 1);
      const [from, to] = [colors[Math.floor(at)], colors[Math.ceil(at)]];
      const [r, g, b, a] = from.map((value, i) => value + (to[i] - value) * (at % 1));
      const size = ((options.size[0] + (options.size[1] - options.size[0]) * t) * scale) / 2;
      // `size` is half the particle's width in the world, so this is its radius in raster pixels.
      const radius = (size * this.pixelsPerUnit) / clip.w;
      eye.copy(velocity).transformDirection(this.toEye);
      // `transformDirection` returns unit length, so the true speed is multiplied back in. Motion
      // towards or away from the eye does not count.
      const speed = Math.hypot(eye.x, eye.y) * velocity.length();
      // Stretch 0.1, speed 4 and half width 0.2 give 1 + 0.4 / 0.4, twice as long.
      const long = options.stretch > 0 ? 1 + (options.stretch * speed) / (size * 2) : 1;
      const angle = options.stretch > 0 ? Math.atan2(-eye.y, eye.x) : 0;
      const reach = Math.ceil(radius * long);
      for (let dy = -reach; dy <= reach; dy++) {
        for (let dx = -reach; dx <= reach; dx++) {
          const [column, row] = [Math.round(x + dx), Math.round(y + dy)];
          if (column < 0 || row < 0 || column >= this.raster.width || row >= this.raster.height) continue;
          // Turns the offset back into the particle's own axes, where its edge lies at -1 and 1.
          const along = (dx * Math.cos(angle) + dy * Math.sin(angle)) / (radius * long);
          const across = (dy * Math.cos(angle) - dx * Math.sin(angle)) / radius;
          const cover = particleCover(options.shape, along, across);
          const pixel = row * this.raster.width + column;
          // Particles are hidden by solid meshes but write no depth, so they never hide one
          // another.
          if (cover > 0 && z < this.raster.depth[pixel]) this.mix(pixel, r, g, b, a * cover, options.blend === 'add');
        }
      }
    }
  }
}

/** What is left of a triangle that reaches behind the camera. */
function cutNear(triangle: readonly Corner[]): Corner[][] {
  // Walks round the edges, keeping corners in front and adding a point where an edge crosses
  // `NEAR`. Three or four corners remain when the triangle straddles it.
  const kept: Corner[] = [];
  for (const [i, from] of triangle.entries()) {
    const to = triangle[(i + 1) % 3];
    if (from[3] >= NEAR) kept.push(from);
    if (from[3] >= NEAR !== to[3] >= NEAR) {
      // From w 0.25 to w -0.15 this is -0.2 / -0.4 = 0.5. The ends lie on different sides, so the
      // divisor is not zero.
      const t = (NEAR - from[3]) / (to[3] - from[3]);
      kept.push(from.map((value, j) => value + (to[j] - value) * t));
    }
  }
  // A fan from the first corner, which keeps the winding: four corners give 0-1-2 and 0-2-3.
  return kept.slice(2).map((corner, i) => [kept[0], kept[i + 1], corner]);
}

function isLit(material: PosedMesh['material']): boolean {
  return material instanceof MeshLambertMaterial;
}
