import {
  Bone,
  BoxGeometry,
  BufferAttribute,
  Color,
  DirectionalLight,
  DoubleSide,
  FrontSide,
  Group,
  HemisphereLight,
  InstancedMesh,
  type Material,
  Mesh,
  MeshBasicMaterial,
  MeshLambertMaterial,
  Scene,
  Skeleton,
  SkinnedMesh,
} from 'three';
import { pullForward } from './materialFor';

type Way = 'joint' | 'bent' | 'alone';

/** How something is drawn, and what it is like. */
interface Look {
  way: Way;
  clear?: boolean;
  isThin?: boolean;
  inFront?: boolean;
}

/** What a space shows sooner or later. */
const IN_SPACE: Look[] = [
  { way: 'joint' },
  { way: 'joint', clear: true },
  { way: 'joint', isThin: true },
  { way: 'joint', clear: true, isThin: true },
  // In the player's hand.
  { way: 'joint', inFront: true },
  { way: 'joint', clear: true, inFront: true },
  { way: 'bent' },
  { way: 'bent', clear: true },
  { way: 'bent', inFront: true },
  // Faded.
  { way: 'alone', clear: true },
  { way: 'alone', clear: true, isThin: true },
];
/** What a screen shows, a figure. */
const ON_SCREEN: Look[] = [{ way: 'bent' }, { way: 'bent', clear: true }];

/**
 * Meshes too small to be seen, one of every kind, lit and glowing. Drawn behind the loading screen, they have their
 * shaders built before the first of their kind appears in the game. They have to be kept: with its last material, a
 * shader goes.
 */
export const rareMeshes = () => new Group().add(...IN_SPACE.flatMap(meshesOf));

/** The same for screens: there are no shadows there, which makes other shaders. */
export const rareScreen = () =>
  new Scene().add(new HemisphereLight(), new DirectionalLight(), ...ON_SCREEN.flatMap(meshesOf));

function meshesOf({ way, clear = false, isThin = false, inFront = false }: Look): Mesh[] {
  const geometry = new BoxGeometry(0, 0, 0);
  const count = geometry.getAttribute('position').count;
  geometry.setAttribute('color', new BufferAttribute(new Uint8Array(count * 4), 4, true));
  geometry.setAttribute('skinIndex', new BufferAttribute(new Uint8Array(count * 4), 4));
  geometry.setAttribute('skinWeight', new BufferAttribute(new Float32Array(count * 4), 4));
  const make: Record<Way, (material: Material) => Mesh> = {
    joint(material) {
      const mesh = new InstancedMesh(geometry, material, 1);
      mesh.setColorAt(0, new Color());
      return mesh;
    },
    bent(material) {
      const mesh = new SkinnedMesh(geometry, material);
      mesh.skeleton = new Skeleton([new Bone()]);
      return mesh;
    },
    alone: (material) => new Mesh(geometry, material),
  };
  const look = { vertexColors: true, transparent: clear, side: isThin ? DoubleSide : FrontSide, forceSinglePass: true };
  return [new MeshLambertMaterial(look), new MeshBasicMaterial(look)].map((material) => {
    if (inFront) material.onBeforeCompile = pullForward;
    return Object.assign(make[way](material), { castShadow: true, frustumCulled: false });
  });
}
