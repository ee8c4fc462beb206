import { MeshoptDecoder } from 'three/addons/libs/meshopt_decoder.module.js';

/** The parts of a glTF file that the game's content uses. */
export interface GltfNode {
  name?: string;
  children?: number[];
  translation?: number[];
  rotation?: number[];
  scale?: number[];
  mesh?: number;
  skin?: number;
  camera?: number;
  extensions?: { KHR_lights_punctual?: { light: number } };
  extras?: Record<string, unknown>;
}

export interface GltfPrimitive {
  attributes: Record<string, number>;
  indices?: number;
  material?: number;
  extras?: {
    /** Where the triangles begin that only throw shadows. */
    shadowFrom?: number;
    /** It takes the place of the one before it where that one stands far away. */
    isFar?: boolean;
  };
}

export interface GltfMaterial {
  name?: string;
  emissiveFactor?: number[];
  alphaMode?: 'OPAQUE' | 'BLEND';
  doubleSided?: boolean;
  extensions?: { KHR_materials_unlit?: object };
  extras?: Record<string, unknown>;
}

export interface GltfAnimation {
  name?: string;
  channels: { sampler: number; target: { node?: number; path: string } }[];
  samplers: { input: number; output: number; interpolation?: string }[];
  extras?: Record<string, unknown>;
}

export interface GltfScene {
  name?: string;
  nodes?: number[];
  extras?: Record<string, unknown>;
}

interface GltfAccessor {
  bufferView?: number;
  byteOffset?: number;
  componentType: number;
  normalized?: boolean;
  count: number;
  type: string;
}

interface GltfBufferView {
  byteOffset?: number;
  byteLength: number;
  byteStride?: number;
  extensions?: { EXT_meshopt_compression?: PackedView };
}

/** Where the numbers of a view really lie, and how they are packed. */
interface PackedView {
  byteOffset?: number;
  byteLength: number;
  byteStride: number;
  count: number;
  mode: string;
  filter?: string;
}

export interface Gltf {
  scene?: number;
  scenes?: GltfScene[];
  nodes?: GltfNode[];
  meshes?: { primitives: GltfPrimitive[] }[];
  skins?: { joints: number[]; inverseBindMatrices?: number }[];
  materials?: GltfMaterial[];
  animations?: GltfAnimation[];
  cameras?: { perspective?: { yfov: number; znear: number; zfar?: number } }[];
  accessors?: GltfAccessor[];
  bufferViews?: GltfBufferView[];
  extensions?: {
    KHR_lights_punctual?: { lights: { type: string; color?: number[]; intensity?: number }[] };
  };
}

const MAGIC = 0x46546c67;
const JSON_CHUNK = 0x4e4f534a;
const ITEM_SIZES: Record<string, number> = { SCALAR: 1, VEC2: 2, VEC3: 3, VEC4: 4, MAT4: 16 };
const ARRAYS = {
  5120: Int8Array,
  5121: Uint8Array,
  5122: Int16Array,
  5123: Uint16Array,
  5125: Uint32Array,
  5126: Float32Array,
};
export type NumberArray = InstanceType<(typeof ARRAYS)[keyof typeof ARRAYS]>;

const isArrayType = (type: number): type is keyof typeof ARRAYS => type in ARRAYS;

/** A binary glTF file: its description and its numbers. */
export class Glb {
  readonly json: Gltf;
  private readonly binary: ArrayBuffer;
  private readonly unpacked = new Map<number, Uint8Array<ArrayBuffer>>();

  constructor(bytes: ArrayBuffer) {
    const view = new DataView(bytes);
    if (bytes.byteLength < 20 || view.getUint32(0, true) !== MAGIC || view.getUint32(16, true) !== JSON_CHUNK) {
      throw new Error('Not a binary glTF file');
    }
    const jsonLength = view.getUint32(12, true);
    this.json = JSON.parse(new TextDecoder().decode(new Uint8Array(bytes, 20, jsonLength)));
    this.binary = bytes.slice(20 + jsonLength + 8);
  }

  /** Without this, a file with packed numbers can't be read. */
  static readonly ready: Promise<void> = MeshoptDecoder.ready;

  bytes(bufferView: number): Uint8Array<ArrayBuffer> {
    const known = this.unpacked.get(bufferView);
    if (known) return known;
    const { byteOffset = 0, byteLength, extensions } = this.item(this.json.bufferViews, bufferView);
    const packed = extensions?.EXT_meshopt_compression;
    if (!packed) return new Uint8Array(this.binary, byteOffset, byteLength);
    const { count, byteStride, mode, filter } = packed;
    const bytes = new Uint8Array(count * byteStride);
    const source = new Uint8Array(this.binary, packed.byteOffset, packed.byteLength);
    MeshoptDecoder.decodeGltfBuffer(bytes, count, byteStride, source, mode, filter);
    this.unpacked.set(bufferView, bytes);
    return bytes;
  }

  /** Lets go of what was unpacked; it can be unpacked again. */
  rest() {
    this.unpacked.clear();
  }

  /** `aligned` widens each item to a multiple of four bytes, from which graphics cards read best. */
  numbers(accessor: number, aligned = false): { array: NumberArray; itemSize: number; normalized: boolean } {
    const { bufferView, byteOffset = 0, componentType, normalized = false, count, type } = this.accessor(accessor);
    const size = ITEM_SIZES[type];
    if (!size || !isArrayType(componentType)) throw new Error(`Unknown numbers: ${type} ${componentType}`);
    const ArrayType = ARRAYS[componentType];
    const itemBytes = size * ArrayType.BYTES_PER_ELEMENT;
    const width = aligned ? Math.ceil(itemBytes / 4) * 4 : itemBytes;
    const itemSize = width / ArrayType.BYTES_PER_ELEMENT;
    const array = new ArrayType(count * itemSize);
    if (bufferView === undefined) return { array, itemSize, normalized };
    // A colour that becomes wider gets full alpha: all bits set.
    if (width > itemBytes) array.fill(-1);
    const { byteStride: stride = itemBytes } = this.item(this.json.bufferViews, bufferView);
    const target = new Uint8Array(array.buffer);
    const source = this.bytes(bufferView).subarray(byteOffset, byteOffset + stride * (count - 1) + itemBytes);
    if (stride === width && width === itemBytes) target.set(source);
    else {
      for (let i = 0; i < count; i++) {
        for (let byte = 0; byte < itemBytes; byte++) target[i * width + byte] = source[i * stride + byte];
      }
    }
    return { array, itemSize, normalized };
  }

  /** As floats, normalised integers turned into fractions. */
  floats(accessor: number): Float32Array {
    const { array, normalized } = this.numbers(accessor);
    if (array instanceof Float32Array) return array;
    const most = normalized
      ? 2 ** (array.BYTES_PER_ELEMENT * 8 - (array instanceof Int16Array || array instanceof Int8Array ? 1 : 0)) - 1
      : 1;
    return Float32Array.from(array, (value) => Math.max(value / most, -1));
  }

  private accessor(index: number): GltfAccessor {
    return this.item(this.json.accessors, index);
  }

  item<T>(list: readonly T[] | undefined, index: number): T {
    const item = list?.[index];
    if (item === undefined) throw new Error(`The file refers to a missing item ${index}`);
    return item;
  }
}
