import { ModelFile } from './ModelFile';
import { movedNodes } from './movedNodes';
import { Scene3D } from './Scene3D';

/** What the 3D layer holds at this moment, to find out what isn't let go. */
export function countResources() {
  const counts = { scenes: 0, nodes: 0, drawings: 0, colliders: 0, updated: 0, modelFiles: 0, waiting: 0 };
  counts.modelFiles = ModelFile.open.size;
  counts.waiting = movedNodes.length;
  for (const scene of Scene3D.all) {
    counts.scenes++;
    counts.nodes += scene.branch().length - 1;
    counts.drawings += scene.drawing.root.children.length;
    counts.colliders += scene.physics.colliderCount;
    counts.updated += scene.scripts.size + scene.animators.size + scene.emitters.size;
  }
  return counts;
}
