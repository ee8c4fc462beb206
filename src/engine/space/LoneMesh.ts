/*
 * Puts a single mesh into the scene for one renderer, sharing the matrices of its node and joints
 * instead of copying them. It begins with the material from `materialFor` and changes to one of
 * its own at the first tint, glow or fade, which it then keeps until `release`. When the node of a
 * bent mesh moves, `follow` has to renew the inverse of its matrix.
 */
import {
  Bone,
  type BufferGeometry,
  DetachedBindMode,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshDepthMaterial,
  MeshLambertMaterial,
  type Scene,
  Skeleton,
  SkinnedMesh,
  Sphere,
} from 'three';
import type { Drawn } from './Drawing';
import type { MeshRenderer, Skin } from './MeshRenderer';
import { materialFor, ownMaterial } from './materialFor';

/** Materials for shadows. Joint meshes have one of their own: a shared one would change its shader in each picture. */
const SHADOW = { bent: new MeshDepthMaterial(), single: new MeshDepthMaterial() };
/** Limbs reach this much farther than the mesh at rest. */
const REACH = 1.8;

/** A mesh that is drawn by itself, because it bends or fades. */
export class LoneMesh implements Drawn {
  private readonly mesh: Mesh;
  private ownMaterial: Material | null = null;

  constructor(
    private readonly root: Scene,
    renderer: MeshRenderer,
  ) {
    const { skin, geometry } = renderer;
    const material = materialFor(renderer);
    this.mesh = skin ? skinnedMesh(geometry, material, skin) : new Mesh(geometry, material);
    this.mesh.matrixWorld = renderer.node.matrixWorld;
    this.mesh.customDepthMaterial = skin ? SHADOW.bent : SHADOW.single;
    this.mesh.castShadow = renderer.castShadow;
    this.mesh.receiveShadow = renderer.receiveShadow;
    this.recolor(renderer);
    root.add(this.mesh);
  }

  /**
   * Bones give points in world space; the inverse takes them back to the mesh's space, so that its
   * own matrix doesn't count twice.
   */
  follow() {
    if (this.mesh instanceof SkinnedMesh) this.mesh.bindMatrixInverse.copy(this.mesh.matrixWorld).invert();
  }

  recolor(renderer: MeshRenderer) {
    const { material, tint, glow, alpha, faded } = renderer;
    // Once there is an own material, go on even without tint, glow or fade, or the old colours
    // would stay.
    if (!tint && !glow && !faded && !this.ownMaterial) return;
    const own = this.ownMaterial ?? ownMaterial(renderer);
    this.ownMaterial = own;
    this.mesh.material = own;
    own.opacity = material.opacity * alpha;
    const transparent = material.transparent || faded;
    // Shaders of solid materials know no alpha.
    if (own.transparent !== transparent) own.needsUpdate = true;
    own.transparent = transparent;
    if (own instanceof MeshLambertMaterial || own instanceof MeshBasicMaterial) {
      // Starting from the renderer's colour keeps tints from piling up: 0.5 under a tint of 1.2
      // gives 0.6 each time.
      if (material instanceof MeshLambertMaterial || material instanceof MeshBasicMaterial)
        own.color.copy(material.color);
      if (tint) own.color.multiply(tint);
    }
    if (own instanceof MeshLambertMaterial && material instanceof MeshLambertMaterial) {
      own.emissive.copy(material.emissive);
      if (glow) own.emissive.add(glow);
    }
  }

  release() {
    this.root.remove(this.mesh);
    // Only what was made for this mesh alone is freed; the geometry may still be in use elsewhere.
    this.ownMaterial?.dispose();
    if (this.mesh instanceof SkinnedMesh) this.mesh.skeleton.dispose();
  }
}

function skinnedMesh(geometry: BufferGeometry, material: Material, skin: Skin): SkinnedMesh {
  const mesh = new SkinnedMesh(geometry, material);
  const bones = skin.joints.map((joint) => {
    const bone = new Bone();
    bone.matrixWorld = joint.matrixWorld;
    return bone;
  });
  mesh.bindMode = DetachedBindMode;
  mesh.skeleton = new Skeleton(bones, skin.inverses);
  if (!geometry.boundingSphere) geometry.computeBoundingSphere();
  // A copy, since the geometry's own ball must keep its size: a radius of 2 becomes 3.6 here
  // alone.
  mesh.boundingSphere = geometry.boundingSphere?.clone() ?? new Sphere();
  mesh.boundingSphere.radius *= REACH;
  return mesh;
}
