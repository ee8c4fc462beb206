import type { Vector3 } from '../engine';

/** Whatever lives as long as its scene. */
export interface ScenePart {
  /** Each frame, told where the player stands. */
  onUpdate?(feet: Vector3): void;
  onUninit?(): void;
}

/** Whose turn it is in a frame. */
export enum Turn {
  Camera,
  Press,
  Player,
  Monsters,
  Bullets,
  Bombs,
  Buildings,
  Drops,
  /** Shots that reach the player. */
  Hits,
  Hud,
  Items,
  Falls,
  LongPress,
  /** Parts on which no other part depends. */
  Last,
}

/** All that a scene is made of: it lives through each frame by turns, and ends the other way round. */
export class SceneParts {
  private parts: { part: ScenePart; turn: Turn }[] = [];

  add(part: ScenePart, turn: Turn) {
    // In a new list: a frame under way goes on with the old one.
    this.parts = [...this.parts, { part, turn }].sort((a, b) => a.turn - b.turn);
  }

  onUpdate(feet: Vector3) {
    for (const { part } of this.parts) {
      part.onUpdate?.(feet);
      // It may have ended the scene.
      if (this.parts.length === 0) return;
    }
  }

  /** A fault in one of them doesn't keep the others from ending. */
  onUninit() {
    const ending = this.parts.reverse();
    this.parts = [];
    for (const { part } of ending) {
      try {
        part.onUninit?.();
      } catch (fault) {
        console.error(fault);
      }
    }
  }
}
