import type { BuildingEntity } from '../BuildingEntity';

/** One column of the grid: what stands on each of its layers. */
export class BuildingPile {
  /** By layer; blocks can hang below the ground, too. */
  private readonly Buildings = new Map<number, BuildingEntity>();

  /** Whether anything of it is to be seen. */
  get isDisplay(): boolean {
    for (const building of this.Buildings.values()) if (building.isShow) return true;
    return false;
  }

  get topBuilding(): BuildingEntity | undefined {
    return this.Buildings.get(Math.max(...this.Buildings.keys()));
  }

  PushBuilding(building: BuildingEntity, y: number) {
    this.Buildings.set(y, building);
  }

  RemoveBuilding(building: BuildingEntity, y: number) {
    if (this.Buildings.get(y) === building) this.Buildings.delete(y);
  }

  FindBuilding(y: number): BuildingEntity | undefined {
    return this.Buildings.get(y);
  }

  ShowBuildingMesh() {
    for (const building of this.Buildings.values()) building.EnableDisplay();
  }

  HideBuidlingMesh() {
    for (const building of this.Buildings.values()) building.DisableDisplay();
  }

  ForceEnableCollider() {
    this.ShowBuildingMesh();
    for (const building of this.Buildings.values()) building.EnableCollider();
  }

  DisableCollider() {
    for (const building of this.Buildings.values()) building.DisableCollider();
  }
}
