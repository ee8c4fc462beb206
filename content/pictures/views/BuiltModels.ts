/*
 * Loads built GLB models and poses them for a picture. `pose` places an actor's model, turns its
 * joints, shuts its eyes or puts a weapon in its hand, and returns the meshes.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Node3D } from '../../../src/engine/space/Node3D';
import { MODELS } from '../../pipeline/gltf/packSteps';
import { ModelView, type PosedMesh } from '../../pipeline/render/ModelView';
import { type Actor, turned } from './Actor';

/** The prefab whose hands hold every weapon. */
const ARMOURY = 'Character';

/** Models as the build made them, to be posed for pictures. */
export class BuiltModels {
  /**
   * Holds only models whose parts were not moved. Place, rotation and size are set anew at each
   * pose, but a turned joint would stay turned for the next actor.
   */
  private readonly still = new Map<string, ModelView>();

  constructor(private readonly builtDir: string) {}

  read(name: string): Promise<ModelView> {
    return ModelView.read(readFileSync(join(this.builtDir, MODELS, `${name}.glb`)));
  }

  async pose(actor: Actor): Promise<PosedMesh[]> {
    const moves = actor.held !== null || actor.asleep || Object.keys(actor.joints).length > 0;
    const view = (moves ? undefined : this.still.get(actor.name)) ?? (await this.read(actor.name));
    if (!moves) this.still.set(actor.name, view);
    const [root] = view.roots;
    root.position.set(...actor.place);
    root.quaternion.copy(actor.rotation);
    root.scale.setScalar(actor.size);
    for (const [joint, angles] of Object.entries(actor.joints)) part(view, joint).quaternion.copy(turned(...angles));
    if (actor.asleep) part(view, 'Eyes').scale.y = 0.14;
    if (actor.held) {
      const [weapon] = (await this.weapon(actor.held)).roots;
      weapon.position.set(0, -0.03, 0.05);
      weapon.quaternion.copy(turned(80, 0, 0));
      // As a child of the hand, the weapon follows the arm's joints.
      part(view, 'Hand_R').add(weapon);
    }
    return view.meshes();
  }

  /** A weapon alone, out of the hands that hold it. */
  async weapon(name: string): Promise<ModelView> {
    // Read afresh each time, since the steps below take the model apart.
    const view = await this.read(ARMOURY);
    const [root] = view.roots;
    const weapon = part(view, name);
    // The weapon is detached first, so that it survives the removal of the hands. The list is
    // copied because it may shrink during the loop.
    for (const node of [weapon, ...root.nodes]) node.removeFromParent();
    root.add(weapon);
    for (const node of [root, weapon]) {
      node.position.set(0, 0, 0);
      node.quaternion.identity();
      node.scale.setScalar(1);
    }
    return view;
  }
}

/**
 * Throws on a misspelt joint or weapon instead of leaving the pose silently wrong.
 */
function part(view: ModelView, name: string): Node3D {
  const found = view.nodes.find((node) => node.name === name);
  if (!found) throw new Error(`${view.roots[0].name} has no part ${name}`);
  return found;
}
