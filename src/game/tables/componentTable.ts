import type { ComponentTable } from '../../station/ComponentFactory';
import { CmpLocker } from '../../station/components/CmpLocker';
import { BuildingType } from '../../station/tables/BuildingType';

/** The class that makes each kind of building act. Only the start of the game imports it, see `ComponentFactory`. */
export const componentTable: ComponentTable = {
  byType: { [BuildingType.Locker]: CmpLocker },
  byDefense: {},
};
