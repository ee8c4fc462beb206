import { NodePart } from './NodePart';
import type { Scene3D } from './Scene3D';

/** Behaviour of a node, run in each logic frame while the node is active in a scene. */
export abstract class Script extends NodePart {
  onStart?(): void;
  onUpdate?(): void;
  onDestroy?(): void;

  private started = false;

  override enter(scene: Scene3D) {
    if (this.onUpdate || (this.onStart && !this.started)) scene.scripts.add(this);
  }

  override leave(scene: Scene3D) {
    scene.scripts.delete(this);
  }

  run(scene: Scene3D) {
    if (!this.started) {
      this.started = true;
      this.onStart?.();
      if (!this.onUpdate) scene.scripts.delete(this);
    }
    if (this.node.livesIn === scene) this.onUpdate?.();
  }

  override destroy() {
    this.onDestroy?.();
  }
}
