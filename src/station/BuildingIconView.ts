import { MathUtil } from '../base/MathUtil';
import { LevelScene } from '../core/LevelScene';
import { Box, Button, type StagePoint, stage, timer, Vector3 } from '../engine';
import type { BuildingEntity } from './BuildingEntity';
import { Bystanders } from './Bystanders';
import { BuildingIconUI } from './ui/BuildingIconUI';

/** Up to this distance an icon has its full size; it shrinks by a fifth a unit, and not below this. */
const FULL_SIZE_DISTANCE = 2;
const SHRINK = 0.2;
const SMALLEST = 0.4;
/** How much of the fill shows at the start of some work, and how much more until its end. */
const FILL = { least: 7, rise: 114 };

/** A finger that comes this near to a sign's middle, on the stage, means the sign, however small it is. */
const FINGER = 40;

/** What a sign keeps of itself under a button of the HUD and during a fight, and how fast it fades. */
const FADED = { covered: 0.15, fight: 0.35, pace: 0.2 };
/** Frames from one look for buttons over it to the next. */
const LOOK = 15;
/** Where a sign is asked for buttons over it, as parts of its radius. */
const POINTS = [
  [0, 0],
  [0.8, 0],
  [-0.8, 0],
  [0, 0.8],
  [0, -0.8],
] as const;

const above = new Vector3();
const point: StagePoint = { x: 0, y: 0, z: 0, w: 0 };

/** The round sign that floats over a building. */
export class BuildingIconView extends BuildingIconUI {
  private static readonly mPool: BuildingIconView[] = [];
  private static layer: Box | undefined;

  /** Holds all icons in use; each HUD lays it under its own controls and takes it out again. */
  static get BuildingIconLayer(): Box {
    if (BuildingIconView.layer && !BuildingIconView.layer.destroyed) return BuildingIconView.layer;
    const layer = new Box();
    Object.assign(layer, { name: 'BuildingIconLayer', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true });
    BuildingIconView.layer = layer;
    return layer;
  }

  /** The building over which the sign floats. */
  building: BuildingEntity | undefined;
  private isCovered = false;
  /** Somebody stands before it. */
  private isHidden = false;

  /** The sign that lies under a point of the stage, or as near to it as `reach`. */
  static at({ x, y }: Pick<StagePoint, 'x' | 'y'>, reach = FINGER): BuildingIconView | undefined {
    const layer = BuildingIconView.BuildingIconLayer;
    for (let i = layer.numChildren - 1; i >= 0; i--) {
      const icon = layer.getChildAt(i);
      if (!(icon instanceof BuildingIconView) || !icon.visible || icon.isHidden) continue;
      if (Math.hypot(icon.x - x, icon.y - y) <= Math.max(reach, (icon.width / 2) * icon.scaleX)) return icon;
    }
    return undefined;
  }

  static createUI(skin: string, building: BuildingEntity): BuildingIconView {
    let icon = BuildingIconView.mPool.pop();
    while (icon?.destroyed) icon = BuildingIconView.mPool.pop();
    icon ??= new BuildingIconView();
    for (const overlay of [icon.imgCompelete, icon.PanelProgress, icon.repairPanel]) overlay.visible = false;
    icon.imgIcon.skin = skin;
    icon.building = building;
    BuildingIconView.BuildingIconLayer.addChild(icon);
    return icon;
  }

  static removeUI(icon: BuildingIconView | undefined) {
    if (!icon || BuildingIconView.mPool.includes(icon)) return;
    icon.removeSelf();
    icon.building = undefined;
    BuildingIconView.mPool.push(icon);
  }

  /** The part of some work that is done; none hides the fill. */
  showProgress(part?: number) {
    this.PanelProgress.visible = part !== undefined;
    if (part !== undefined) this.PanelProgress.height = FILL.least + FILL.rise * part;
  }

  /** Floats over a point of the world. */
  updatePos({ x, y, z }: Vector3) {
    const camera = LevelScene.Ins?.mCamera;
    if (!camera) return;
    camera.worldToStage(above.set(x, y + 1, z), point);
    this.x = point.x;
    this.y = point.y;
    const shrunk = MathUtil.Clamp(SHRINK * (point.w - FULL_SIZE_DISTANCE), 0, 1 - SMALLEST);
    this.scaleX = 1 - shrunk;
    this.scaleY = 1 - shrunk;
    this.isHidden = Bystanders.hide(point, (this.width / 2) * this.scaleX, camera);
    this.stepBack();
  }

  /** Both would be hard to read where the HUD's glass lies over a sign. */
  private stepBack() {
    if (timer.frame % LOOK === 0) {
      const hud = stage.windowOf(this);
      const radius = (this.width / 2) * this.scaleX;
      this.isCovered = POINTS.some(
        ([x, y]) => hud?.hit({ x: this.x + x * radius, y: this.y + y * radius }) instanceof Button,
      );
    }
    this.alpha += (this.strength - this.alpha) * FADED.pace;
  }

  private get strength(): number {
    if (this.isHidden) return 0;
    if (this.isCovered) return FADED.covered;
    return LevelScene.Ins?.EnemyManager?.isFight ? FADED.fight : 1;
  }
}
