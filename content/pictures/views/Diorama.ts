import { Euler, MathUtils, Quaternion } from 'three';
import { ModelNode } from '../../pipeline/gltf/ModelNode';

type Triple = readonly [x: number, y: number, z: number];

/** Angles in degrees. */
export const tilt = (...angles: Triple): Quaternion => {
  const [x, y, z] = angles.map(MathUtils.degToRad);
  return new Quaternion().setFromEuler(new Euler(x, y, z));
};

/** The game's models set up together to be photographed. */
export class Diorama {
  readonly root = new ModelNode('Diorama');

  private readonly made = new Map<string, ModelNode>();

  constructor(private readonly models: Record<string, () => ModelNode>) {}

  /** `turn` in degrees: 0 looks at the camera, as far as a model has a face. */
  put(name: string, [x, y, z]: Triple, turn = 0, size = 1): ModelNode {
    const model = this.make(name);
    model.position.set(x, y, z);
    model.rotation.copy(tilt(0, turn + 180, 0));
    model.scale.setScalar(size);
    this.root.add(model);
    return model;
  }

  hold(figure: ModelNode, name: string) {
    const thing = this.make(name);
    thing.position.set(0, -0.03, 0.05);
    thing.rotation.copy(tilt(80, 0, 0));
    figure.find('Hand_R').add(thing);
  }

  /** Shadows take long to bake: what stands several times is made once. */
  private make(name: string): ModelNode {
    const known = this.made.get(name);
    if (known) return copyOf(known);
    const make = this.models[name];
    if (!make) throw new Error(`There is no model ${name}`);
    const model = make();
    const isJointed = model.branch().some(({ joints }) => joints.length > 0);
    if (!isJointed) this.made.set(name, copyOf(model));
    return model;
  }

  /** Blocks by letters, seen from above, the middle of the drawing at x 0 and z 0. */
  floor(rows: readonly string[], blocks: Record<string, string>, y = -1) {
    const depth = rows.length;
    const width = Math.max(...rows.map((row) => row.length));
    rows.forEach((row, z) => {
      [...row].forEach((letter, x) => {
        const name = blocks[letter];
        if (name) this.put(name, [x - Math.floor(width / 2), y, z - Math.floor(depth / 2)]);
      });
    });
  }
}

/** Turns joints, in degrees. */
export function bend(figure: ModelNode, joints: Record<string, Triple>): ModelNode {
  for (const [name, angles] of Object.entries(joints)) figure.find(name).rotation.copy(tilt(...angles));
  return figure;
}

function copyOf(node: ModelNode): ModelNode {
  const copy = new ModelNode(node.name);
  copy.position.copy(node.position);
  copy.rotation.copy(node.rotation);
  copy.scale.copy(node.scale);
  copy.surfaces = node.surfaces;
  return copy.add(...node.children.map(copyOf));
}
