/** How a surface is drawn. Surfaces with equal materials share one in the file. */
export interface Material {
  /** 'lit' takes light and shadow, 'glow' shows its own colour as it is. */
  kind: 'lit' | 'glow';
  /** Covers only partly; the vertex colours' fourth value tells how much. */
  clear?: boolean;
  /** Adds its light to what lies behind. */
  additive?: boolean;
  doubleSided?: boolean;
  /** Light of its own on a lit surface, linear. */
  emissive?: [number, number, number];
}

/** Triangles of one material. Colours are linear with a fourth value for cover; joints and weights come in fours. */
export interface Surface {
  material: Material;
  positions: number[];
  normals: number[];
  colors: number[];
  indices: number[];
  joints?: number[];
  weights?: number[];
  /** The same with fewer triangles, for when it stands far away. */
  far?: Surface;
}
