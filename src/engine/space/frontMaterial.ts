import type { Material, WebGLProgramParametersWithUniforms } from 'three';

const variants = new WeakMap<Material, Material>();
const PLACE = '#include <project_vertex>';

/** Nearer than all the rest, yet in the right order among themselves. */
function pullForward(shader: WebGLProgramParametersWithUniforms) {
  const pull = `${PLACE}\ngl_Position.z = mix(-gl_Position.w, gl_Position.z, 0.1);`;
  shader.vertexShader = shader.vertexShader.replace(PLACE, pull);
}

export function drawInFront<M extends Material>(material: M): M {
  material.onBeforeCompile = pullForward;
  return material;
}

/** The same material for meshes that nothing may cover; it goes when the material goes. */
export function frontMaterial(material: Material): Material {
  const known = variants.get(material);
  if (known) return known;
  const variant = drawInFront(material.clone());
  variants.set(material, variant);
  material.addEventListener('dispose', () => {
    variants.delete(material);
    variant.dispose();
  });
  return variant;
}
