import type { BuildingEntity } from '../BuildingEntity';
import type { RepairMaterials } from '../RepairMaterials';

/** A building that stands broken until it has got its materials. */
export interface Repairable {
  readonly mBuilding: BuildingEntity;
  readonly materials: RepairMaterials;
  Repair(): void;
}
