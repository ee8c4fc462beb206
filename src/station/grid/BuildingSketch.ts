import type { MVec3 } from '../../base/MVec3';
import { GameRoot } from '../../core/GameRoot';
import { ObjectPool } from '../../core/ObjectPool';
import { Color, type Node3D } from '../../engine';
import { paintModel } from '../paintModel';
import type { BuildingConfigInfo } from '../tables/BuildingsCfgList';

const FRAME = 'kuang';
/** Above the floor, or the two would flicker into each other. */
const RAISED = 0.01;
const ALLOWED = new Color(0.3, 1, 0.3);
const REFUSED = new Color(1, 0.3, 0.3);

/** The frame around the cell that the block in hand would go to. */
export class BuildingSketch {
  private Sprite: Node3D | undefined;
  private Config: BuildingConfigInfo | undefined;
  private isAllowed: boolean | undefined;

  updateSketch({ x, y, z }: MVec3, config: BuildingConfigInfo, isAllowed: boolean) {
    if (config !== this.Config) {
      this.removeSketch();
      this.Config = config;
      const frame = ObjectPool.Ins.GetLoaderRes(FRAME);
      if (frame && GameRoot.Ins.mSceneadd(frame)) this.Sprite = frame;
    }
    if (!this.Sprite) return;
    this.Sprite.position.set(x, y + RAISED, z);
    if (isAllowed === this.isAllowed) return;
    this.isAllowed = isAllowed;
    paintModel(this.Sprite, isAllowed ? ALLOWED : REFUSED);
  }

  removeSketch() {
    if (this.Sprite) {
      paintModel(this.Sprite, null);
      ObjectPool.Ins.recover(FRAME, this.Sprite);
    }
    this.Sprite = undefined;
    this.Config = undefined;
    this.isAllowed = undefined;
  }
}
