import { Vector3 } from '../../engine';
import type { AttackerType } from '../AttackerType';
import type { BuildingEntity } from '../BuildingEntity';

const cell = new Vector3();

/** The shields of a base, which take the hits for what stands in their boxes. */
export class BuildingShieldData {
  private readonly mBuildings: BuildingEntity[] = [];

  /** Takes note of the building if it is a shield. */
  CheckPushBuilding(building: BuildingEntity) {
    if (building.mComponent?.bound) this.mBuildings.push(building);
  }

  RemoveShield(building: BuildingEntity) {
    const index = this.mBuildings.indexOf(building);
    if (index >= 0) this.mBuildings.splice(index, 1);
  }

  /** The newest of the shields around a building. */
  getBuildingInShield({ Info }: BuildingEntity): BuildingEntity | undefined {
    const { x, y, z } = Info.Grid;
    cell.set(x, y, z);
    return this.mBuildings.findLast(({ mComponent }) => mComponent?.bound?.containsPoint(cell));
  }

  onBuildingHit(building: BuildingEntity, damage: number, attacker: AttackerType) {
    const isShield = this.mBuildings.includes(building);
    const shield = isShield ? building : this.getBuildingInShield(building);
    (shield ?? building)._hit(damage, attacker);
  }

  onUninit() {
    this.mBuildings.length = 0;
  }
}
