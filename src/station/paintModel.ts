import type { Color, Node3D } from '../engine';

/** Colours a whole model. */
export function paintModel(model: Node3D | undefined, color: Color | null, alpha = 1) {
  for (const renderer of model?.allRenderers() ?? []) {
    renderer.tint = color;
    renderer.alpha = alpha;
  }
}
