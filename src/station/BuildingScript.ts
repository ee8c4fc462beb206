import { Script } from '../engine';
import type { BuildingEntity } from './BuildingEntity';

/** Leads from a model, and so from the collider that a ray has met, to its building. */
export class BuildingScript extends Script {
  Building: BuildingEntity | undefined;
}
