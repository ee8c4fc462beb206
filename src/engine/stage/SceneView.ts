import { RenderContainer } from 'pixi.js';
import type { Scene3D } from '../space';
import { Control } from './Control';
import { stageRenderer } from './stageRenderer';

/** Shows a 3D scene in the middle of the flat order: above what lies before it, below what comes after. */
export class SceneView extends Control {
  scene: Scene3D | null = null;

  constructor() {
    super();
    this.addOwnNode(new RenderContainer(() => this.draw()));
  }

  private draw() {
    const { scene } = this;
    if (!scene || scene.destroyed) return;
    const { x, y } = this.toStagePoint({ x: 0, y: 0 });
    const end = this.toStagePoint({ x: this.width, y: this.height });
    stageRenderer.drawBetween(() => stageRenderer.drawSceneView?.(scene, x, y, end.x - x, end.y - y));
  }
}
