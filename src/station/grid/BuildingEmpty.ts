import type { MVec3 } from '../../base/MVec3';
import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import { type Node3D, timer } from '../../engine';
import { paintModel } from '../paintModel';
import { GridUtil } from './GridUtil';

const GHOST = 'Kuang2';
/** They breathe: between these opacities, once in so many ms. */
const BREATH = { least: 0.4, most: 0.95, ms: 1400 };

/** Translucent blocks where the guide wants the player to build. */
export class BuildingEmpty {
  private SpriteArray: Node3D[] = [];

  /** The ghost to be built on next. */
  get first(): Node3D | undefined {
    return this.SpriteArray[0];
  }

  /** Puts a ghost on each of the cells, and takes all others away. */
  CreateEmptyArray(cells: readonly MVec3[]) {
    this.removeAll();
    for (const { x, y, z } of cells) {
      const ghost = ObjectPool.Ins.GetLoaderRes(GHOST);
      if (!ghost || !GameRoot.Ins.mSceneadd(ghost)) continue;
      ghost.position.set(x, y, z);
      paintModel(ghost, null, BREATH.least);
      this.SpriteArray.push(ghost);
    }
  }

  onUpdate() {
    const { least, most, ms } = BREATH;
    const share = (1 - Math.cos((2 * Math.PI * timer.now) / ms)) / 2;
    for (const ghost of this.SpriteArray) paintModel(ghost, null, least + share * (most - least));
  }

  removeEmpty(cell: MVec3) {
    this.keep((ghost) => !GridUtil.Equals(GridUtil.PositionInGrid(ghost.position), cell));
  }

  removeAll() {
    this.keep(() => false);
  }

  private keep(stays: (ghost: Node3D) => boolean) {
    for (const ghost of this.SpriteArray) if (!stays(ghost)) ObjectPool.Ins.recover(GHOST, ghost);
    this.SpriteArray = this.SpriteArray.filter(stays);
  }
}
