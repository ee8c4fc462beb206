import { type BLEND_MODES, Container, type Effect } from 'pixi.js';

interface Pair {
  x: number;
  y: number;
  set(x: number, y?: number): void;
}

/**
 * What a control takes from Pixi's container as it stands.
 * Place, size, turn, order, masks and touches are the control's own.
 */
export interface DisplayNode {
  readonly destroyed: boolean;
  visible: boolean;
  alpha: number;
  blendMode: BLEND_MODES;
  /** Written by the layout: use x, scaleX, pivotX and rotation. */
  readonly position: Pair;
  readonly scale: Pair;
  readonly pivot: Pair;
  readonly skew: Pair;
  addChildAt(node: object, index: number): object;
  removeChild(node: object): object;
  addEffect(effect: Effect): void;
  removeEffect(effect: Effect): void;
  destroy(): void;
}

export const DisplayNode: new () => DisplayNode = Container;

/** A control as Pixi sees it. */
export function asContainer(node: DisplayNode): Container {
  if (node instanceof Container) return node;
  throw new TypeError('Not a display node');
}
