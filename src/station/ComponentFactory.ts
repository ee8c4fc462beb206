import type { BuildingComponent } from './BuildingComponent';
import type { BuildingEntity } from './BuildingEntity';
import { DefenseConfig } from './DefenseConfig';
import { BuildingType } from './tables/BuildingType';
import type { DefenseInfo, DefenseType } from './tables/DefenseTable';

type ComponentClass = new (building: BuildingEntity) => BuildingComponent;
type DefenseClass = new (building: BuildingEntity, config: DefenseInfo) => BuildingComponent;

/** The classes that make buildings act, by what the buildings are for. Plain blocks do nothing. */
export interface ComponentTable {
  byType: Record<Exclude<BuildingType, BuildingType.Base | BuildingType.Defense>, ComponentClass>;
  byDefense: Record<DefenseType, DefenseClass>;
}

export class ComponentFactory {
  /** Given at the start of the game: the classes need all of it, and all of it needs buildings. */
  static Table: { [kind in keyof ComponentTable]: Partial<ComponentTable[kind]> } = { byType: {}, byDefense: {} };

  static create(building: BuildingEntity): BuildingComponent | undefined {
    const { byType, byDefense } = ComponentFactory.Table;
    const { BuildType, Id } = building.Config;
    if (BuildType === undefined || BuildType === BuildingType.Base) return undefined;
    if (BuildType === BuildingType.Defense) {
      const config = DefenseConfig.getCfg(Id);
      const DefenseComponent = config && byDefense[config.type];
      return DefenseComponent && new DefenseComponent(building, config);
    }
    const Component = byType[BuildType];
    return Component && new Component(building);
  }
}
