import type { BufferGeometry, Material, Texture } from 'three';
import type { Node3D } from './Node3D';
import { pictureFiles } from './pictures';

export interface SceneExtras {
  ambient?: number[];
  sky?: string;
  fog?: number[];
}

/**
 * A model file as loaded: what its copies share. After a release the shared shapes and pictures are freed
 * as soon as the last copy is gone.
 */
export class ModelFile {
  static readonly open = new Set<ModelFile>();

  readonly roots: Node3D[] = [];
  readonly geometries: BufferGeometry[] = [];
  readonly materials: Material[] = [];
  readonly textures: Texture[] = [];
  extras: SceneExtras = {};
  private users = 0;
  private released = false;

  constructor() {
    ModelFile.open.add(this);
  }

  retain() {
    this.users++;
  }

  letGo() {
    this.users--;
    if (this.released && this.users <= 0) this.free();
  }

  release() {
    if (this.released) return;
    this.released = true;
    for (const root of this.roots) root.destroy();
    if (this.users <= 0) this.free();
  }

  private free() {
    for (const one of [...this.geometries, ...this.materials, ...this.textures]) one.dispose();
    for (const { image } of this.textures) pictureFiles.letGo(image);
    ModelFile.open.delete(this);
  }
}
