/*
 * Turns trees of model nodes into the bytes of one binary glTF file. Records for nodes, meshes,
 * skins, materials and clips gather in a JSON object, while their numbers go as byte chunks into a
 * single buffer that accessors point into. Nodes are numbered before anything is written, so
 * children, joints and clip targets can be referred to ahead of their own records. The buffer's
 * length and the JSON text are taken last, when nothing more will be appended. All of this state
 * only grows, so a writer serves for one write.
 */
import type { Gltf, GltfAnimation, GltfMaterial, GltfNode, GltfPrimitive } from '../../../src/engine/space/Glb';
import type { Clip, ModelNode } from './ModelNode';
import type { Material, Surface } from './Surface';

const FLOAT = 5126;
const UNSIGNED_BYTE = 5121;
const SHORT = 5122;
const UNSIGNED_SHORT = 5123;
const UNSIGNED_INT = 5125;
const SIZES = { SCALAR: 1, VEC3: 3, VEC4: 4, MAT4: 16 };
/**
 * Brackets, dots, colons, slashes and blanks have a meaning of their own in the track paths of
 * three.js. A slash also parts animator and clip in the names of animations.
 */
const FORBIDDEN = /[[\].:/\s]/;

/** A binary glTF file with these nodes at its top; `extras` belong to the scene. */
export function writeGlb(roots: readonly ModelNode[], extras?: Record<string, unknown>): Uint8Array {
  return new GlbWriter(roots, extras).write();
}

class GlbWriter {
  private readonly nodes: ModelNode[];
  private readonly numberOf: Map<ModelNode, number>;
  private readonly chunks: Uint8Array[] = [];
  /**
   * Bytes in the chunks so far, gaps included: the place where the next view may begin.
   */
  private length = 0;
  private readonly materials = new Map<string, number>();
  private readonly json = {
    asset: { version: '2.0' },
    extensionsUsed: [] as string[],
    scene: 0,
    scenes: [] as NonNullable<Gltf['scenes']>,
    nodes: [] as GltfNode[],
    meshes: [] as { primitives: GltfPrimitive[] }[],
    skins: [] as { joints: number[]; inverseBindMatrices: number }[],
    materials: [] as GltfMaterial[],
    animations: [] as GltfAnimation[],
    cameras: [] as { type: string; perspective: { yfov: number; znear: number; zfar: number } }[],
    accessors: [] as object[],
    bufferViews: [] as object[],
    buffers: [] as { byteLength: number }[],
    extensions: {} as { KHR_lights_punctual?: { lights: { type: string; color: number[]; intensity: number }[] } },
  };

  constructor(
    private readonly roots: readonly ModelNode[],
    private readonly extras?: Record<string, unknown>,
  ) {
    // A node's number is its place in this list, so write has to push the records in the same
    // order.
    this.nodes = roots.flatMap((root) => root.branch());
    this.numberOf = new Map(this.nodes.map((node, i) => [node, i]));
  }

  write(): Uint8Array {
    const { json } = this;
    for (const node of this.nodes) json.nodes.push(this.nodeRecord(node));
    for (const node of this.nodes) for (const clip of node.clips) json.animations.push(this.animation(node, clip));
    json.scenes.push({ nodes: this.roots.map((root) => this.index(root)), extras: this.extras });
    // Has to follow the nodes and clips, since both still add bytes to the buffer.
    json.buffers.push({ byteLength: this.length });
    // glTF allows no empty lists, so a model without cameras or skins must not name them at all.
    // Only the top level is sifted; deeper records leave out their own empty parts.
    const kept = Object.entries(json).filter(([, value]) => !isEmpty(value));
    return this.pack(JSON.stringify(Object.fromEntries(kept)));
  }

  private nodeRecord(node: ModelNode): GltfNode {
    const { name, position, rotation, scale, children, clips, camera, light } = node;
    if (FORBIDDEN.test(name)) throw new Error(`"${name}" can't be a node's name`);
    // Whatever equals glTF's default is left out below. A rotation counts as none at w = 1 and
    // also at w = -1, as a quaternion and its negative turn alike.
    const extras = { ...node.extras, ...(clips.length > 0 && { animator: true }) };
    return {
      name,
      ...(children.length > 0 && { children: children.map((child) => this.index(child)) }),
      ...(position.lengthSq() > 0 && { translation: position.toArray().map(round) }),
      ...(Math.abs(rotation.w) < 1 && { rotation: rotation.toArray().map(round) }),
      ...(!(scale.x === 1 && scale.y === 1 && scale.z === 1) && { scale: scale.toArray().map(round) }),
      ...(node.surfaces.length > 0 && this.meshOf(node)),
      ...(camera && { camera: this.cameraOf(camera) }),
      ...(light && { extensions: { KHR_lights_punctual: { light: this.lightOf(light) } } }),
      ...(Object.keys(extras).length > 0 && { extras }),
    };
  }

  private index(node: ModelNode): number {
    const index = this.numberOf.get(node);
    // Roots, children and clip targets are in the file by themselves; a joint may point to a node
    // outside the given roots, and ends here.
    if (index === undefined) throw new Error(`${node.name} stands outside the file`);
    return index;
  }

  private cameraOf({ fov, near, far }: NonNullable<ModelNode['camera']>): number {
    // glTF wants the angle in radians: a fov of 60 becomes about 1.047.
    const perspective = { yfov: (fov * Math.PI) / 180, znear: near, zfar: far };
    return this.json.cameras.push({ type: 'perspective', perspective }) - 1;
  }

  private lightOf({ color, intensity }: NonNullable<ModelNode['light']>): number {
    this.use('KHR_lights_punctual');
    this.json.extensions.KHR_lights_punctual ??= { lights: [] };
    return this.json.extensions.KHR_lights_punctual.lights.push({ type: 'directional', color, intensity }) - 1;
  }

  // ---- meshes

  private meshOf({ surfaces, joints }: ModelNode): Pick<GltfNode, 'mesh' | 'skin'> {
    // A far shape becomes a primitive right after its near one, told apart by isFar. The far shape
    // of a far shape is not followed.
    const primitives = surfaces.flatMap((surface) => [
      this.primitive(surface),
      ...(surface.far ? [{ ...this.primitive(surface.far), extras: { isFar: true } }] : []),
    ]);
    const mesh = this.json.meshes.push({ primitives }) - 1;
    return joints.length > 0 ? { mesh, skin: this.skinOf(joints) } : { mesh };
  }

  private primitive(surface: Surface): GltfPrimitive {
    const { positions, normals, colors, joints, weights, indices } = surface;
    const { accessors } = this.json;
    const attributes: Record<string, number> = {
      POSITION: this.numbers(Float32Array.from(positions), 'VEC3', FLOAT),
      NORMAL: this.padded(Int16Array.from(normals, (value) => Math.round(value * 32767))),
      COLOR_0: this.numbers(
        Uint16Array.from(colors, (value) => Math.round(Math.min(1, Math.max(0, value)) * 65535)),
        'VEC4',
        UNSIGNED_SHORT,
        true,
      ),
    };
    // glTF demands the bounds of positions, and they must fit the stored 32-bit floats: 0.1 is
    // kept as about 0.1000000015, so a bound taken from the unrounded number would lie below it. A
    // surface without vertices throws here, as reduce has nothing to start from.
    const edges = [0, 1, 2].map((axis) => positions.filter((_, i) => i % 3 === axis).map(Math.fround));
    Object.assign(accessors[attributes.POSITION], {
      min: edges.map((values) => values.reduce((a, b) => Math.min(a, b))),
      max: edges.map((values) => values.reduce((a, b) => Math.max(a, b))),
    });
    if (joints && weights) {
      // Joint numbers go into single bytes, so they must stay below 256. They count within the
      // node's joints list, not within the file's nodes.
      attributes.JOINTS_0 = this.numbers(Uint8Array.from(joints), 'VEC4', UNSIGNED_BYTE);
      attributes.WEIGHTS_0 = this.numbers(wholeWeights(weights), 'VEC4', UNSIGNED_BYTE, true);
    }
    // Up to 65535 vertices the highest index is 65534, which fits two bytes and keeps clear of
    // 65535, a value glTF reserves.
    const long = positions.length / 3 > 65535;
    const index = long ? Uint32Array.from(indices) : Uint16Array.from(indices);
    return {
      attributes,
      indices: this.numbers(index, 'SCALAR', long ? UNSIGNED_INT : UNSIGNED_SHORT),
      material: this.materialOf(surface.material),
    };
  }

  private skinOf(joints: ModelNode['joints']): number {
    // The matrices follow the order of the joints, for glTF pairs the two lists by place. Both
    // three.js and glTF store them column by column.
    const inverses = joints.flatMap(({ inverse }) => inverse.toArray());
    return (
      this.json.skins.push({
        joints: joints.map(({ node }) => this.index(node)),
        inverseBindMatrices: this.numbers(Float32Array.from(inverses), 'MAT4', FLOAT),
      }) - 1
    );
  }

  private materialOf(material: Material): number {
    const { kind, clear, additive, doubleSided, emissive } = material;
    // Surfaces may hold separate but equal material objects, so they are matched by content.
    // Undefined and missing flags give the same key.
    const key = JSON.stringify([kind, clear, additive, doubleSided, emissive]);
    const known = this.materials.get(key);
    if (known !== undefined) return known;
    if (kind === 'glow') this.use('KHR_materials_unlit');
    const index =
      this.json.materials.push({
        name: `${kind}${this.json.materials.length}`,
        ...(kind === 'glow' && { extensions: { KHR_materials_unlit: {} } }),
        ...((clear || additive) && { alphaMode: 'BLEND' }),
        ...(doubleSided && { doubleSided }),
        ...(emissive && { emissiveFactor: emissive }),
        ...(additive && { extras: { additive } }),
      }) - 1;
    this.materials.set(key, index);
    return index;
  }

  // ---- clips

  private animation(animator: ModelNode, { name, loop, tracks }: Clip): GltfAnimation {
    const below = animator.branch();
    const samplers: GltfAnimation['samplers'] = [];
    const channels = tracks.map(({ node: target, property, times, values }) => {
      // Names need to be unique only among the animator and what is below it; elsewhere in the
      // file they may repeat. A missing or doubled target throws, since the channel could not tell
      // which node to move.
      const found = below.filter((node) => node.name === target);
      if (found.length !== 1)
        throw new Error(`${animator.name}/${name} moves "${target}", found ${found.length} times`);
      const output = this.numbers(Float32Array.from(values), property === 'rotation' ? 'VEC4' : 'VEC3', FLOAT);
      const sampler = samplers.push({ input: this.timesOf(times), output, interpolation: 'LINEAR' }) - 1;
      return { sampler, target: { node: this.index(found[0]), path: property } };
    });
    return { name: `${animator.name}/${name}`, channels, samplers, ...(loop && { extras: { loop } }) };
  }

  private readonly knownTimes = new Map<string, number>();

  private timesOf(times: readonly number[]): number {
    const key = times.join();
    const known = this.knownTimes.get(key);
    if (known !== undefined) return known;
    const index = this.numbers(Float32Array.from(times), 'SCALAR', FLOAT);
    // The first and last times stand for the least and greatest, so the times of a track must
    // ascend. Tracks with equal times share one accessor through knownTimes.
    Object.assign(this.json.accessors[index], { min: [times[0]], max: [times[times.length - 1]] });
    this.knownTimes.set(key, index);
    return index;
  }

  // ---- numbers

  private numbers(
    array: Float32Array | Uint8Array | Uint16Array | Uint32Array,
    type: keyof typeof SIZES,
    componentType: number,
    normalized?: boolean,
  ): number {
    const bufferView = this.view(new Uint8Array(array.buffer, array.byteOffset, array.byteLength));
    const count = array.length / SIZES[type];
    return this.json.accessors.push({ bufferView, componentType, ...(normalized && { normalized }), count, type }) - 1;
  }

  /** Three short numbers and a gap each, since vertices begin at multiples of four bytes. */
  private padded(array: Int16Array): number {
    // Plain glTF takes normals as floats only; this extension permits short ones.
    this.use('KHR_mesh_quantization');
    const count = array.length / 3;
    // Two normals of six numbers fill eight shorts: the second begins at short 4, byte 8, as the
    // stride of 8 tells the reader. The fourth short stays zero.
    const wide = new Int16Array(count * 4);
    for (let i = 0; i < count; i++) wide.set(array.subarray(i * 3, i * 3 + 3), i * 4);
    const bufferView = this.view(new Uint8Array(wide.buffer), 8);
    return this.json.accessors.push({ bufferView, componentType: SHORT, normalized: true, count, type: 'VEC3' }) - 1;
  }

  private view(bytes: Uint8Array, byteStride?: number): number {
    // Views begin at multiples of four, which suits the widest numbers used here. At length 10 the
    // gap is 2 and the view begins at 12; at 12 the outer remainder turns a gap of 4 into 0.
    const gap = (4 - (this.length % 4)) % 4;
    if (gap > 0) this.chunks.push(new Uint8Array(gap));
    const byteOffset = this.length + gap;
    this.chunks.push(bytes);
    this.length = byteOffset + bytes.length;
    const view = { buffer: 0, byteOffset, byteLength: bytes.length, ...(byteStride && { byteStride }) };
    return this.json.bufferViews.push(view) - 1;
  }

  private use(extension: string) {
    if (!this.json.extensionsUsed.includes(extension)) this.json.extensionsUsed.push(extension);
  }

  private pack(text: string): Uint8Array {
    // Measured in bytes after encoding, since a letter outside ASCII takes more than one.
    const json = Buffer.from(text);
    const jsonLength = Math.ceil(json.length / 4) * 4;
    const binaryLength = Math.ceil(this.length / 4) * 4;
    // The 28 bytes are the file's header of 12 and two chunk headers of 8. With 50 bytes of JSON
    // and 10 of numbers, the parts grow to 52 and 12 and the file to 92. JSON is filled up with
    // blanks, the binary part with the zeros that alloc leaves.
    const file = Buffer.alloc(28 + jsonLength + binaryLength);
    file.write('glTF');
    file.writeUInt32LE(2, 4);
    file.writeUInt32LE(file.length, 8);
    file.writeUInt32LE(jsonLength, 12);
    file.write('JSON', 16);
    file.fill(' ', 20, 20 + jsonLength);
    json.copy(file, 20);
    file.writeUInt32LE(binaryLength, 20 + jsonLength);
    file.write('BIN\0', 24 + jsonLength, 'latin1');
    let at = 28 + jsonLength;
    for (const chunk of this.chunks) {
      file.set(chunk, at);
      at += chunk.length;
    }
    return file;
  }
}

function round(value: number): number {
  return Math.round(value * 1e6) / 1e6;
}

function isEmpty(value: unknown): boolean {
  // Numbers are never empty, so the scene number 0 stays.
  return typeof value === 'object' && value !== null && Object.keys(value).length === 0;
}

/** In 255 parts a vertex, none lost by rounding. */
function wholeWeights(weights: readonly number[]): Uint8Array {
  // Weights 0.5, 0.5, 0, 0 round to 128, 128, 0, 0, one too many; the first of the largest takes
  // the difference and becomes 127. The four are a view into the whole array, so the change lands
  // there.
  const whole = Uint8Array.from(weights, (weight) => Math.round(weight * 255));
  for (let i = 0; i < whole.length; i += 4) {
    const four = whole.subarray(i, i + 4);
    const most = four.indexOf(Math.max(...four));
    four[most] += 255 - four.reduce((sum, part) => sum + part, 0);
  }
  return whole;
}
