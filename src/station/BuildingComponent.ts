import type { ItemData } from '../core/ItemData';
import type { Box3 } from '../engine';
import type { BuildingEntity } from './BuildingEntity';
import type { BuildingIconView } from './BuildingIconView';

export type ComponentData = Record<string, unknown>;

/**
 * What a building does, beside standing there.
 *
 * Nothing is imported here but types: many classes derive from this one, and all of them reach the whole game.
 */
export abstract class BuildingComponent {
  /** The screen that it has opened. */
  UI: { onLeave(): void } | undefined;
  /** The sign over the building, while the player is near and looks that way. */
  Icon: BuildingIconView | undefined;
  isNeedShowIcon = true;
  /** The box, in cells, in which it takes the hits for other buildings. */
  bound: Box3 | undefined;

  constructor(readonly mBuilding: BuildingEntity) {}

  /** Takes up what was saved, or begins anew. */
  Init(data: ComponentData | null) {
    if (data) this.Load(data);
    else this.SetDefaultData();
    this.LoadDataCompeled();
  }

  /** Any key may be missing. */
  abstract Load(data: ComponentData): void;
  abstract Save(data: ComponentData): void;
  SetDefaultData() {}
  LoadDataCompeled() {}

  /** Each frame, once the sign over the building is in its place. */
  Update() {}

  CloUI() {
    this.UI = undefined;
  }

  /** What the player gets back when the building must make room. */
  GetAllItem(): ItemData[] {
    return [];
  }

  /** The building was taken down or destroyed, and not merely left behind. What this answers falls beside it. */
  OnRemoved(): ItemData[] {
    return [];
  }

  Uninit() {
    const { UI } = this;
    this.UI = undefined;
    try {
      UI?.onLeave();
    } catch (fault) {
      console.error(fault);
    }
  }
}
