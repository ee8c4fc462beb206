import { EventCenter } from '../../base/EventCenter';
import type { MVec3 } from '../../base/MVec3';
import type { BuildingEntity } from '../BuildingEntity';
import { BuildingGroupNode } from './BuildingGroupNode';
import type { BuildingPile } from './BuildingPile';

/** Half the width of the square that an empty base spans. */
const GROUND_RADIUS = 8;
/** How many columns away a building is still to be seen, and still solid. */
const DISPLAY_RADIUS = 31;
export const COLLIDER_RADIUS = 7;
/** The layer that rests on the ground. */
export const BOTTOM_LAYER = 0;

/** All buildings of a base: in the order in which they were placed, by table id and by cell. */
export class BuildingGroup {
  readonly Buildings: BuildingEntity[] = [];
  /** The box that the base has spanned so far, in world units. */
  readonly BuildingBorder = { xMin: 0, xMax: 0, yMin: 0, yMax: 0, zMin: 0, zMax: 0 };
  BuildingGroupRoot = new BuildingGroupNode(0, 0, 2 * GROUND_RADIUS);
  private readonly counts = new Map<number, number>();
  /** The place in the list of the building to be updated next. */
  private next = 0;

  PushBuilding(building: BuildingEntity) {
    this.Buildings.push(building);
    this.count(building, 1);
    for (const { x, y, z } of building.cells) {
      while (this.BuildingGroupRoot.CheckOutOfRange(x, z)) {
        this.BuildingGroupRoot = this.BuildingGroupRoot.extendRange(x, z);
        EventCenter.Ins.event(EventCenter.kBuildingGroupExtend);
      }
      this.BuildingGroupRoot.PushBuilding(building, x, y, z);
      this.refreshBorder(x, y, z);
    }
  }

  /** False when the building is not one of these. */
  RemoveBuilding(building: BuildingEntity): boolean {
    const index = this.Buildings.indexOf(building);
    if (index < 0) return false;
    this.Buildings.splice(index, 1);
    if (index < this.next) this.next--;
    this.count(building, -1);
    for (const { x, y, z } of building.cells) this.FindPile(x, z)?.RemoveBuilding(building, y);
    return true;
  }

  /** Any building may leave while the others are updated. */
  onUpdate() {
    for (this.next = 0; this.next < this.Buildings.length; ) this.Buildings[this.next++].onUpdate();
  }

  private count({ Config }: BuildingEntity, change: number) {
    this.counts.set(Config.Id, this.getCount(Config.Id) + change);
  }

  getCount(id: number): number {
    return this.counts.get(id) ?? 0;
  }

  private refreshBorder(x: number, y: number, z: number) {
    const border = this.BuildingBorder;
    border.xMin = Math.min(border.xMin, x - 0.5);
    border.xMax = Math.max(border.xMax, x + 0.5);
    border.yMin = Math.min(border.yMin, y);
    border.yMax = Math.max(border.yMax, y + 1);
    border.zMin = Math.min(border.zMin, z - 0.5);
    border.zMax = Math.max(border.zMax, z + 0.5);
  }

  FindPile(x: number, z: number): BuildingPile | undefined {
    const root = this.BuildingGroupRoot;
    return root.CheckOutOfRange(x, z) ? undefined : root.FindPile(x, z);
  }

  FindBuilding({ x, y, z }: MVec3): BuildingEntity | undefined {
    return this.FindPile(x, z)?.FindBuilding(y);
  }

  /** A building on the ground, right beside the cell. */
  FindAroundBottomBuilding({ x, y, z }: MVec3): BuildingEntity | undefined {
    if (y !== BOTTOM_LAYER) return undefined;
    return (
      this.FindBuilding({ x: x - 1, y, z }) ??
      this.FindBuilding({ x: x + 1, y, z }) ??
      this.FindBuilding({ x, y, z: z - 1 }) ??
      this.FindBuilding({ x, y, z: z + 1 })
    );
  }

  /** Shows the buildings around a cell and makes the near ones solid; all others disappear. */
  showAround({ x, z }: MVec3, solidRadius = COLLIDER_RADIUS) {
    const root = this.BuildingGroupRoot;
    root.pass('models', {
      x0: x - DISPLAY_RADIUS,
      z0: z - DISPLAY_RADIUS,
      x1: x + DISPLAY_RADIUS,
      z1: z + DISPLAY_RADIUS,
    });
    root.pass('colliders', {
      x0: x - solidRadius,
      z0: z - solidRadius,
      x1: x + solidRadius - 1,
      z1: z + solidRadius - 1,
    });
  }

  /** Shows a building that was just placed, however far away. */
  show(building: BuildingEntity) {
    for (const { x, z } of building.cells) {
      this.BuildingGroupRoot.switchOn('models', x, z);
      this.BuildingGroupRoot.switchOn('colliders', x, z);
    }
    building.EnableDisplay();
    building.EnableCollider();
  }

  SaveData() {
    for (const building of this.Buildings) building.Save();
  }

  onUninit() {
    for (const building of this.Buildings) building.onUninit();
    this.Buildings.length = 0;
  }
}
