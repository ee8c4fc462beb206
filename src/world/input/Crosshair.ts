import { timer } from '../../engine';
import type { PlayScene } from '../PlayScene';

/** Frames between two looks. */
const LOOK = 6;
/** It opens by this part, and turns by so many degrees, over a few frames. */
const OPEN = { scale: 0.45, turn: 45, pace: 0.3 };
// biome-ignore format: a matrix row a line
const YELLOW = [
  1, 0, 0, 0, 0,
  0, 0.85, 0, 0, 0,
  0, 0, 0.2, 0, 0,
  0, 0, 0, 1, 0,
];

/** The crosshair answers when what is in the hand would hit or catch something. */
export class Crosshair {
  private isOpen = false;
  /** From 0, closed, to 1. */
  private share = 0;

  constructor(private readonly scene: PlayScene) {}

  onUpdate() {
    const image = this.scene.mLevelUI?.aimImg;
    if (!image) return;
    if (timer.frame % LOOK === 0) {
      const isOpen = this.scene.mPlayerEntity?.hasTarget || this.scene.findEnemiesAhead().length > 0;
      if (isOpen !== this.isOpen) image.colorMatrix = isOpen ? YELLOW : null;
      this.isOpen = isOpen;
    }
    const goal = this.isOpen ? 1 : 0;
    if (this.share === goal) return;
    this.share += (goal - this.share) * OPEN.pace;
    if (Math.abs(goal - this.share) < 0.01) this.share = goal;
    image.scaleX = 1 + OPEN.scale * this.share;
    image.scaleY = image.scaleX;
    image.rotation = OPEN.turn * this.share;
  }
}
