import type { Material, WebGLProgramParametersWithUniforms } from 'three';
import type { MeshRenderer } from './MeshRenderer';

const variants = new WeakMap<Material, Map<string, Material>>();
const PLACE = '#include <project_vertex>';

/** Makes a mesh cover all others in the picture, but for those that are pulled forward like it and really nearer. */
export function pullForward(shader: WebGLProgramParametersWithUniforms) {
  const pull = `${PLACE}\ngl_Position.z = mix(-gl_Position.w, gl_Position.z, 0.1);`;
  shader.vertexShader = shader.vertexShader.replace(PLACE, pull);
}

/** A material of the mesh's own. */
export function ownMaterial({ material, node }: MeshRenderer): Material {
  const own = material.clone();
  if (node.isInFront) own.onBeforeCompile = pullForward;
  return own;
}

/**
 * The material as all meshes that are drawn alike share it: in front of everything or not, bent or not. One for both
 * would look for its shader anew at each change between them. It goes when the mesh's material goes.
 */
export function materialFor(renderer: MeshRenderer): Material {
  const { material, node, skin } = renderer;
  if (!node.isInFront && !skin) return material;
  const key = `${node.isInFront} ${skin !== null}`;
  const known = variants.get(material);
  const variant = known?.get(key) ?? ownMaterial(renderer);
  if (known) known.set(key, variant);
  else {
    const all = new Map([[key, variant]]);
    variants.set(material, all);
    material.addEventListener('dispose', () => {
      variants.delete(material);
      for (const one of all.values()) one.dispose();
    });
  }
  return variant;
}
