import {
  Bone,
  BoxGeometry,
  BufferAttribute,
  Color,
  InstancedMesh,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshLambertMaterial,
  Skeleton,
  SkinnedMesh,
} from 'three';

/**
 * A mesh of every kind that a scene will show sooner or later: faded, bent, glowing. Drawn once
 * at the start, too small to be seen, they have their shaders built before the first of them appears in the game.
 */
export function rareMeshes(): Mesh[] {
  const geometry = new BoxGeometry(0, 0, 0);
  const count = geometry.getAttribute('position').count;
  geometry.setAttribute('color', new BufferAttribute(new Uint8Array(count * 4), 4, true));
  geometry.setAttribute('skinIndex', new BufferAttribute(new Uint8Array(count * 4), 4));
  geometry.setAttribute('skinWeight', new BufferAttribute(new Float32Array(count * 4), 4));
  const joint = (material: Material) => {
    const mesh = new InstancedMesh(geometry, material, 1);
    mesh.setColorAt(0, new Color());
    return mesh;
  };
  const bent = (material: Material) => {
    const mesh = new SkinnedMesh(geometry, material);
    mesh.skeleton = new Skeleton([new Bone()]);
    return mesh;
  };
  const meshes = [true, false].flatMap((transparent) => {
    const look = { vertexColors: true, transparent };
    const materials = () => [new MeshLambertMaterial(look), new MeshBasicMaterial(look)];
    return [
      ...materials().map(joint),
      ...materials().map(bent),
      ...(transparent ? materials().map((material) => new Mesh(geometry, material)) : []),
    ];
  });
  for (const mesh of meshes) Object.assign(mesh, { castShadow: true, frustumCulled: false });
  return meshes;
}
